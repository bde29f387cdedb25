/*
 * Calls the reading hook once, above the steps, and hands its one result to whichever step is
 * current, so what the hook holds outlives a change of step. A missing article id is dealt with
 * first, then a missing article; only after that is the step looked at. Beside the steps stands
 * TapPause, which gets a string that sums up what is on screen.
 */
import { TapPause } from '@/components/overlays/TapPause';
import { Screen } from '@/components/Screen';
import { ErrorView } from '@/components/states/ErrorView';
import { LoadingView } from '@/components/states/LoadingView';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { CompletionStep } from './CompletionStep';
import { QuizStep } from './QuizStep';
import { ReadingStep } from './ReadingStep';
import { createStyles } from './styles';
import { type IntensiveReading, STEPS, useIntensiveReading } from './useIntensiveReading';

/** One article a day: read with sound, then answered, then done. */
export function IntensiveReadingScreen() {
  const reading = useIntensiveReading();
  const { currentStep, quiz, audio } = reading;
  // Only whether a sound has an id counts, not which one, so going straight from the article to
  // its explanation leaves the string below unchanged. ReadingStep uses the same test to swap the
  // start button for the player; keep the two alike.
  const isPlayerShown = Boolean(audio.ttsState.currentMessageId);
  return (
    <>
      <ReadingSteps reading={reading} />
      <TapPause
        shown={[currentStep, isPlayerShown, quiz.currentQuizIndex, quiz.isAnswerChecked].join('.')}
      />
    </>
  );
}

function ReadingSteps({ reading }: { reading: IntensiveReading }) {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { article, currentStep, quiz } = reading;
  const frame = { title: t('intensiveReading.title'), onBack: reading.goBack };
  // Without an id there is no article to ask for, so the retry button goes back instead.
  if (!reading.articleId)
    return (
      <Screen {...frame}>
        <ErrorView message={t('intensiveReading.loadError')} onRetry={reading.goBack} />
      </Screen>
    );
  return (
    <Screen {...frame} loader={reading.loader} empty={null}>
      {() => {
        // It is only there to be read, and another screen is about to show it.
        if (!article) return <LoadingView />;
        if (currentStep === STEPS.reading)
          return <ReadingStep article={article} reading={reading} styles={styles} theme={theme} />;
        if (currentStep === STEPS.quiz)
          return quiz.currentQuestion ? (
            <QuizStep
              question={quiz.currentQuestion}
              totalCount={reading.quizQuestions.length}
              quiz={quiz}
              styles={styles}
              theme={theme}
            />
          ) : null;
        // Reached by every step that is neither reading nor quiz; a missing vocabulary list counts
        // as 0 words.
        return (
          <CompletionStep
            quizScore={quiz.quizScore}
            readTime={reading.readTime}
            vocabCount={article.keyVocabulary?.length ?? 0}
            onGoHome={reading.goHome}
            onGoArticles={reading.goToArticles}
            styles={styles}
            theme={theme}
          />
        );
      }}
    </Screen>
  );
}
