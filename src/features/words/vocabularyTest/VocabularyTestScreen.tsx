/*
 * Joins the test's hook to its three views: the hook holds the state and the handlers, and the
 * views get them as props. The intro depends on `testState`, while the question and the result
 * appear when their data is present.
 */
import { Screen } from '@/components/Screen';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { createStyles } from './styles';
import { useVocabTest } from './useVocabTest';
import { VocabTestIntro } from './VocabTestIntro';
import { VocabTestQuestion } from './VocabTestQuestion';
import { VocabTestResult } from './VocabTestResult';

export function VocabularyTestScreen() {
  const { theme } = useTheme();
  const { t } = useI18n();
  // Made once here from the current theme and handed down, so that the views share one table and
  // follow a change of theme together.
  const styles = createStyles(theme);
  const test = useVocabTest();
  // A question needs its progress as well; if either is absent, the question view is not drawn.
  const { testState, currentQuestion, progress, result } = test;
  return (
    <Screen title={t('vocabTest.title')} onBack={test.handleGoBack}>
      {testState === 'intro' ? (
        <VocabTestIntro
          vocabularyTest={test.vocabularyTest}
          isLoading={test.isLoading}
          onStartTest={test.handleStartTest}
          styles={styles}
        />
      ) : null}
      {currentQuestion && progress ? (
        <VocabTestQuestion
          currentQuestion={currentQuestion}
          progress={progress}
          selectedOption={test.selectedOption}
          showFeedback={test.showFeedback}
          fadeAnim={test.fadeAnim}
          slideAnim={test.slideAnim}
          onAnswer={test.handleAnswer}
          styles={styles}
        />
      ) : null}
      {result ? (
        <VocabTestResult
          result={result}
          onRetry={test.handleRetry}
          onGoBack={test.handleGoBack}
          styles={styles}
        />
      ) : null}
    </Screen>
  );
}
