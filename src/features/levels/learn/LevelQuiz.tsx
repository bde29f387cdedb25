import { View } from 'react-native';

import { Button } from '@/components/Button';
import { HeaderCount } from '@/components/HeaderCount';
import { QuestionRenderer } from '@/quiz';
import { Screen } from '@/components/Screen';
import { LoadingView } from '@/components/states/LoadingView';
import { useI18n } from '@/i18n';

import { PhaseSteps } from './PhaseSteps';
import type { LearnPartProps } from './types';

const STAGES = {
  understanding: { title: 'levelLearn.phaseUnderstanding', step: 1 },
  application: { title: 'levelLearn.phaseApplication', step: 2 },
} as const;

interface LevelQuizProps extends LearnPartProps {
  phase: keyof typeof STAGES;
}

/** The questions of the second and the third part. */
export function LevelQuiz({ learn, phase, styles }: LevelQuizProps) {
  const { t } = useI18n();
  const { title, step } = STAGES[phase];
  const session = phase === 'understanding' ? learn.stage2Session : learn.stage3Session;
  const { currentQuestion, currentIndex, totalCount, combo } = session;
  const place = currentIndex + 1;
  return (
    <Screen
      title={t(title)}
      right={<HeaderCount text={`${place}/${totalCount}`} />}
      onBack={learn.handleClose}
      top={
        <View style={[styles.top, styles.topOfQuiz]}>
          <PhaseSteps
            step={step}
            progress={place / totalCount}
            count={combo > 1 ? `🔥 x${combo}` : ''}
            styles={styles}
          />
        </View>
      }
      footer={
        session.canSubmit && session.phase === 'answering' ? (
          <Button label={t('levelLearn.confirm')} onPress={() => session.submitRef.current?.()} />
        ) : null
      }
    >
      {currentQuestion ? (
        <View style={styles.question}>
          <QuestionRenderer
            question={currentQuestion}
            isAnswered={session.phase === 'feedback'}
            onAnswer={session.onAnswer}
            submitRef={session.submitRef}
            onSubmitReady={session.onSubmitReady}
          />
        </View>
      ) : (
        <LoadingView />
      )}
    </Screen>
  );
}
