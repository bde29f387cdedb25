/*
 * Runs real quiz questions, one from each generator that finds a fitting word, through the same
 * session and renderer that `@/quiz` offers. The loader makes the questions, `Gallery` plays them
 * as a run, and the row of buttons at the top starts the run at any kind. When the run is complete
 * the loader is asked for new questions, and `Gallery` starts over with them. A button in the
 * header switches the theme for this screen alone.
 */
import { memo, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { useFocusLoader } from '@/components/loaders/useFocusLoader';
import {
  feedbackEnterQuiz,
  preloadQuizSounds,
  ProgressBar,
  QuestionRenderer,
  type QuizQuestion,
  useQuestionSession,
} from '@/quiz';
import { Screen } from '@/components/Screen';
import { getWordsByTag } from '@/database';
import { useI18n } from '@/i18n';
import * as generators from '@/services/quiz/generators';
import { type ThemeMode, ThemeProvider, useTheme } from '@/theme';

const LIBRARY = '初中';
/**
 * The order here is the order in the gallery, after the matching pairs. Twelve generators and the
 * pairs make 13 questions at most.
 */
const FOR_ONE_WORD = [
  generators.generateMeaningChoice,
  generators.generateListenChoice,
  generators.generateReadRespond,
  generators.generateFillBlank,
  generators.generateCompleteTranslation,
  generators.generateWordPuzzle,
  generators.generateSentenceShuffle,
  generators.generateTranslation,
  generators.generateDictation,
  generators.generateReadAloud,
  generators.generateListenRepeat,
  generators.generatePerfectPronunciation,
];

/** Every kind of question about words of the dictionary, to answer rightly and wrongly in both themes. */
export function QuizGalleryScreen() {
  const { effectiveMode } = useTheme();
  // Starts with the theme of the app, as `useTheme` is called outside the provider below. From
  // then on the screen goes its own way: the header button changes this state and never the app's
  // setting.
  const [mode, setMode] = useState<ThemeMode>(effectiveMode);
  // The function stands at module level, so the loader gets the same one at each render.
  const loader = useFocusLoader(makeOneOfEachKind);
  // The empty list of dependencies ties both calls to opening the screen; a switch of theme or new
  // questions don't repeat them.
  useEffect(() => {
    preloadQuizSounds();
    feedbackEnterQuiz();
  }, []);
  return (
    <ThemeProvider control={{ setting: mode, effectiveMode: mode, setTheme: () => {} }}>
      <Screen
        title="QuizGallery"
        right={
          <Button
            look="quiet"
            size="small"
            label={mode}
            onPress={() => setMode(mode === 'light' ? 'dark' : 'light')}
          />
        }
        loader={loader}
        empty={null}
      >
        {(questions) => <Gallery questions={questions} onComplete={() => void loader.reload()} />}
      </Screen>
    </ThemeProvider>
  );
}

interface GalleryProps {
  questions: readonly QuizQuestion[];
  onComplete(): void;
}

function Gallery({ questions, onComplete }: GalleryProps) {
  const { t } = useI18n();
  // Remembers which question the run began with, mainly to notice when it is no longer among
  // `questions`. The `!` holds because `makeOneOfEachKind` puts the matching pairs in before
  // anything else, so the list has at least one entry.
  const [first, setFirst] = useState(questions[0]!);
  // The same questions as the prop, but turned so that the chosen one comes first.
  const [run, setRun] = useState(questions);
  // With `autoAdvance` off, the feedback stays until the continue button calls `goNext`, which
  // leaves time to look at it.
  const session = useQuestionSession({ questions: run, onComplete, autoAdvance: false });
  const { currentQuestion, currentIndex, totalCount, phase, canSubmit, submitRef } = session;
  const startWith = (question: QuizQuestion) => {
    // Found by identity, so the question has to be an object out of `questions`. With a, b, c, d
    // and a choice of c, `at` is 2 and the run becomes c, d, a, b: the kinds before the chosen one
    // still get their turn.
    const at = questions.indexOf(question);
    setFirst(question);
    setRun([...questions.slice(at), ...questions.slice(0, at)]);
  };
  // Sets state while rendering, which React answers by rendering again before it goes on to the
  // children, so no stale question is shown. The condition keeps this from looping: after the call
  // `first` is in the list again.
  if (!questions.includes(first)) startWith(questions[0]!); // new words have come
  return (
    <View style={styles.page}>
      <Kinds questions={questions} current={currentQuestion} onChoose={startWith} />
      <ProgressBar progress={currentIndex / totalCount} />
      {currentQuestion ? (
        <QuestionRenderer
          question={currentQuestion}
          isAnswered={phase === 'feedback'}
          onAnswer={session.onAnswer}
          submitRef={submitRef}
          onSubmitReady={session.onSubmitReady}
        />
      ) : null}
      <View style={styles.footer}>
        {phase === 'answering' && canSubmit ? (
          <Button label={t('exercise.checkAnswer')} onPress={() => submitRef.current?.()} />
        ) : null}
        {phase === 'feedback' ? (
          <Button label={t('exercise.continue')} onPress={session.goNext} />
        ) : null}
      </View>
    </View>
  );
}

interface KindsProps {
  questions: readonly QuizQuestion[];
  /**
   * Compared by identity with each question; while it is undefined no button is marked.
   */
  current: QuizQuestion | undefined;
  onChoose(question: QuizQuestion): void;
}

/**
 * The type of a question serves as the key, which relies on there being one question of each type.
 */
const Kinds = ({ questions, current, onChoose }: KindsProps) => (
  <ScrollView horizontal style={styles.kinds} showsHorizontalScrollIndicator={false}>
    {questions.map((question) => (
      <Kind
        key={question.type}
        question={question}
        isCurrent={question === current}
        onChoose={onChoose}
      />
    ))}
  </ScrollView>
);

interface KindProps extends Pick<KindsProps, 'onChoose'> {
  question: QuizQuestion;
  isCurrent: boolean;
}

const Kind = memo(function Kind({ question, isCurrent, onChoose }: KindProps) {
  return (
    <Button
      look={isCurrent ? 'primary' : 'quiet'}
      size="small"
      label={question.type}
      onPress={() => onChoose(question)}
    />
  );
});

/** Draws words until each kind has found one that it can ask about. */
async function makeOneOfEachKind(): Promise<QuizQuestion[]> {
  // The number in the middle is a random whole one from 0 to 999, so a reload seldom repeats the
  // same request.
  const words = await getWordsByTag(LIBRARY, Math.floor(Math.random() * 1000), 40);
  const questions = [generators.generateMatchingPairs(words)];
  for (const generate of FOR_ONE_WORD) {
    // Starts one word further on for each question already made, so that the kinds don't all ask
    // about the first word. With 4 questions made, the search begins at the fifth word. A word can
    // still come up twice, when an earlier kind had to search further ahead. A kind that no word
    // suits is left out without an error.
    for (const word of words.slice(questions.length)) {
      // Awaited one word at a time, so the search for a kind ends at the first word that fits.
      const question = await generate(word);
      if (!question) continue;
      questions.push(question);
      break;
    }
  }
  return questions;
}

/**
 * The least height of the footer keeps its place while it has no button, so the question doesn't
 * jump when one appears. `flexGrow: 0` stops the horizontal list from taking up free height, which
 * a `ScrollView` does by default.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: 16, paddingHorizontal: 20, paddingBottom: 16 },
  kinds: { flexGrow: 0 },
  footer: { minHeight: 52 },
});
