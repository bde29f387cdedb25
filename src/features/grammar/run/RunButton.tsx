import { Button } from '@/components/Button';
import { TapPause } from '@/components/overlays/TapPause';
import { useI18n } from '@/i18n';

import type { GrammarRunView } from './useGrammarRun';

/** Whether the current question has a button now; some are answered without. */
export const hasRunButton = ({ isAnswered, needsManualSubmit }: GrammarRunView): boolean =>
  isAnswered || needsManualSubmit;

/** Gives time to read what has taken the place of the page before: a question, a verdict or the result. */
export const RunPause = ({ run }: { run: GrammarRunView }) => (
  <TapPause
    shown={[run.attempt, run.currentQuestionIdx, run.isAnswered, run.result !== null].join('.')}
  />
);

/** Takes the answer, and leads on once it is judged. */
export function RunButton({ run }: { run: GrammarRunView }) {
  const { t } = useI18n();
  if (!run.isAnswered)
    return (
      <Button
        label={t('learn.submitAnswer')}
        isDisabled={!run.selectedAnswer}
        onPress={run.handleSubmit}
      />
    );
  const isLast = run.currentStep === run.totalSteps;
  return (
    <Button
      label={t(isLast ? 'learn.practiceResult' : 'learn.nextQuestion')}
      onPress={run.handleNext}
    />
  );
}
