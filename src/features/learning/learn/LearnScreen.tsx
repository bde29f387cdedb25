/*
 * Shows one visit to a library's new words, with useLearn holding the state and this code choosing
 * the view. A finished quiz comes first, then a running one, then the cards, and last a screen for
 * loading, failure or nothing left.
 */
import { Button } from '@/components/Button';
import { TapPause } from '@/components/overlays/TapPause';
import { Screen } from '@/components/Screen';
import { WordCardPager } from '@/wordViews/cards';
import { useI18n } from '@/i18n';

import { MiniQuiz } from './MiniQuiz';
import { QuizPassed } from './QuizPassed';
import { useLearn } from './useLearn';

/** A library's new words as cards; a short quiz marks a word as learned. */
export function LearnScreen() {
  const learn = useLearn();
  const { quiz } = learn;
  // Null without a quiz, otherwise "quiz" or "passed". It stays "quiz" from one question to the
  // next, so it changes only when the view does.
  const shown = quiz && (quiz.phase === 'complete' ? 'passed' : 'quiz');
  return (
    <>
      <LearnPhase learn={learn} />
      <TapPause shown={shown} />
    </>
  );
}

/**
 * The order of the checks matters: a completed quiz is still a quiz object, so it would land in
 * MiniQuiz if that were tested first.
 */
function LearnPhase({ learn }: { learn: ReturnType<typeof useLearn> }) {
  const { t } = useI18n();
  const { quiz, words } = learn;
  if (quiz?.phase === 'complete')
    return <QuizPassed word={quiz.word} onClose={learn.handleCancelPractice} />;
  if (quiz)
    return (
      <MiniQuiz
        quiz={quiz}
        onAnswer={learn.handlePracticeAnswer}
        onRetry={learn.handlePracticeRetry}
        onLeave={learn.handleCancelPractice}
      />
    );
  // The pager is unmounted during a quiz. The index is kept in useLearn, so the cards open again
  // at the word the learner left.
  if (words.length > 0)
    return (
      <Screen>
        <WordCardPager
          words={words}
          initialIndex={learn.currentIndex}
          onIndexChange={learn.setCurrentIndex}
          favoritedIds={learn.favoritedIds}
          practiceLabel={t('words.goPractice')}
          onPractice={learn.handleEnterPractice}
          onSkip={learn.handleSkipWord}
          onFavoriteChange={learn.handleFavoriteChange}
          onClose={learn.handleGoBack}
        />
      </Screen>
    );
  // Reached while no card has been loaded, so the loader decides what is seen. The child renders
  // nothing, as loaded words are shown by the branch above.
  return (
    <Screen
      title={t('home.learnNew')}
      loader={learn.loader}
      empty={{
        icon: 'celebration',
        title: t('words.allLearnedTitle'),
        message: t('words.allLearnedDesc'),
        action: <Button label={t('words.back')} onPress={learn.handleGoBack} />,
      }}
    >
      {() => null}
    </Screen>
  );
}
