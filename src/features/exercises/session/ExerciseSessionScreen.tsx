/*
 * Lays out a session from the state that its hook returns: a loading view, a message or a
 * question, then the explanation and a bar of buttons. The parts decide nothing about the course
 * of the session; they call the handlers they are given. Trying again after a message is the same
 * step as going on to the next question.
 */
import { View } from 'react-native';

import { Screen } from '@/components/Screen';
import { LoadingView } from '@/components/states/LoadingView';
import { i18n, useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { createStyles } from '../exerciseStyles';
import { findView } from '../views/viewTable';
import { Explanation } from './Explanation';
import { Question } from './Question';
import { SessionBar } from './SessionBar';
import { SessionMessage } from './SessionMessage';
import { useExerciseSession } from './useExerciseSession';

/** One question after another, for as long as the learner stays. */
export function ExerciseSessionScreen() {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const session = useExerciseSession();
  const { exerciseType, phase, question, error, explanation } = session;
  const view = question && findView(question.type);
  // Feedback brings the bar for every type; before that it is there just for views that wait for a
  // check button. While it is absent, the question gets a bottom margin of 80 instead, unless its
  // view follows the end of the content.
  const hasBar = phase === 'feedback' || view?.isChecked;
  return (
    <Screen
      title={i18n.lookup(`exercise.types.${exerciseType}`, exerciseType)}
      isRun
      footer={hasBar ? <SessionBar session={session} styles={styles} /> : null}
    >
      {phase === 'loading' ? <LoadingView message={t('exercise.generating')} /> : null}
      {error ? <SessionMessage message={error} onRetry={session.handleNext} /> : null}
      {question ? (
        <View style={[styles.question, !hasBar && !view?.followsEnd && styles.aboveBar]}>
          <Question session={session} question={question} styles={styles} theme={theme} />
        </View>
      ) : null}
      {explanation ? <Explanation text={explanation} styles={styles} /> : null}
    </Screen>
  );
}
