/*
 * Shows the buttons below a question: one that checks before the answer, and up to two in the
 * feedback after it.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { useI18n } from '@/i18n';

import type { ExerciseStyles } from '../exerciseStyles';
import type { ExerciseSession } from './useExerciseSession';

interface SessionBarProps {
  session: ExerciseSession;
  styles: ExerciseStyles;
}

/** Checks the answer where that waits for a button, then explains it and leads on. */
export function SessionBar({ session, styles }: SessionBarProps) {
  const { t } = useI18n();
  const { phase, explanation, isExplaining } = session;
  // The button that asks why is disabled while the explanation loads and disappears once there is
  // one; going on stays possible throughout.
  if (phase === 'feedback')
    return (
      <View style={styles.bar}>
        {explanation ? null : (
          <Button
            look="secondary"
            label={t(isExplaining ? 'exercise.explaining' : 'exercise.why')}
            isDisabled={isExplaining}
            onPress={session.handleExplain}
          />
        )}
        <Button label={t('exercise.continue')} onPress={session.handleNext} style={styles.goOn} />
      </View>
    );
  // The check itself belongs to the question's view, which is reached through `submitRef`. As long
  // as the ref is empty a tap does nothing.
  return (
    <Button
      label={t('exercise.checkAnswer')}
      isDisabled={!session.canSubmit}
      onPress={() => session.submitRef.current?.()}
    />
  );
}
