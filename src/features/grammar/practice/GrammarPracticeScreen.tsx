/*
 * Renders a practice run from the object that useGrammarPractice returns: the notice for an
 * unknown point, the result, or the current question between header and footer. RunPause is a
 * sibling of the page, so it stays mounted while the page switches between these.
 */
import { Button } from '@/components/Button';
import { HeaderCount } from '@/components/HeaderCount';
import { RunHeader } from '@/quiz';
import { Screen } from '@/components/Screen';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { QuestionView } from '../run/QuestionView';
import { hasRunButton, RunButton, RunPause } from '../run/RunButton';
import { createStyles } from '../styles';
import { UnknownPoint } from '../UnknownPoint';
import { PracticeResult } from './PracticeResult';
import { useGrammarPractice } from './useGrammarPractice';

/** A few questions on one grammar point, up to their score. */
export function GrammarPracticeScreen() {
  const practice = useGrammarPractice();
  return (
    <>
      <PracticePage practice={practice} />
      <RunPause run={practice} />
    </>
  );
}

/**
 * The point is checked first, then the result, which takes the place of the whole screen with its
 * header.
 */
function PracticePage({ practice }: { practice: ReturnType<typeof useGrammarPractice> }) {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { result, currentStep, totalSteps } = practice;
  if (!practice.point) return <UnknownPoint />;
  if (result)
    return (
      <PracticeResult
        result={result}
        isUnsaved={practice.isUnsaved}
        onRetry={practice.handleRetry}
        onDone={practice.handleDone}
      />
    );
  // With no steps the header shows 0 and no count, which avoids dividing by zero; step 3 of 10
  // gives 0.3 and 3/10. The run button needs loaded data, which the hook withholds during a
  // reload, so it is gone while new questions are on their way.
  return (
    <Screen
      top={
        <RunHeader
          progress={totalSteps ? currentStep / totalSteps : 0}
          onClose={practice.handleDone}
        >
          {totalSteps ? <HeaderCount text={`${currentStep}/${totalSteps}`} /> : null}
        </RunHeader>
      }
      loader={practice.loader}
      empty={{
        icon: 'error-outline',
        title: t('learn.loadFailed'),
        action: <Button label={t('learn.backToGrammar')} onPress={practice.handleDone} />,
      }}
      footer={practice.loader.data && hasRunButton(practice) ? <RunButton run={practice} /> : null}
    >
      {() => <QuestionView run={practice} styles={styles} theme={theme} />}
    </Screen>
  );
}
