import { Button } from '@/components/Button';
import { useI18n } from '@/i18n';

import type { GrammarRunView } from './useGrammarRun';

/** Whether the current question has a button now; some are answered without. */
export const hasRunButton = ({ isAnswered, needsManualSubmit }: GrammarRunView): boolean =>
  isAnswered || needsManualSubmit;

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
