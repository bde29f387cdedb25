/*
 * Looks up the view for a question's type and draws it inside a scroll area, handing on the
 * answering props unchanged. The renderer holds no answer itself: the view reports through
 * `onAnswer`, or leaves its check in `submitRef` for the host's button. The table is typed by
 * question type, so a new type doesn't compile until it has a view that accepts its body.
 */
import type { FunctionComponent } from 'react';

import type { QuestionBody, QuestionType } from '@/services/quiz';
import { useTheme } from '@/theme';

import { CompleteTranslationView } from './choice/CompleteTranslationView';
import { DictationView } from './sentences/DictationView';
import { FillBlankView } from './choice/FillBlankView';
import { ListenChoiceView } from './choice/ListenChoiceView';
import { ListenRepeatView } from './speaking/ListenRepeatView';
import { MatchingPairsView } from './choice/MatchingPairsView';
import { MeaningChoiceView } from './choice/MeaningChoiceView';
import { PerfectPronunciationView } from './speaking/PerfectPronunciationView';
import { QuestionScroll } from './QuestionScroll';
import { createStyles } from './questionStyles';
import { ReadAloudView } from './speaking/ReadAloudView';
import { ReadRespondView } from './choice/ReadRespondView';
import { SentenceShuffleView } from './sentences/SentenceShuffleView';
import { TranslationView } from './sentences/TranslationView';
import type { CheckedViewProps } from './viewProps';
import { WordPuzzleView } from './spelling/WordPuzzleView';

interface QuestionRendererProps extends Pick<
  CheckedViewProps,
  'isAnswered' | 'onAnswer' | 'submitRef' | 'onSubmitReady'
> {
  /**
   * Only the inner body is read, so a whole `QuizQuestion` with its word fits too.
   */
  question: { question: QuestionBody };
}

/** Which view draws each type of question. */
export const QUESTION_VIEWS: { [Type in QuestionType]: FunctionComponent<CheckedViewProps<Type>> } =
  {
    meaning_choice: MeaningChoiceView,
    listen_choice: ListenChoiceView,
    matching_pairs: MatchingPairsView,
    read_respond: ReadRespondView,
    fill_blank: FillBlankView,
    complete_translation: CompleteTranslationView,
    word_puzzle: WordPuzzleView,
    translation: TranslationView,
    sentence_shuffle: SentenceShuffleView,
    dictation: DictationView,
    read_aloud: ReadAloudView,
    listen_repeat: ListenRepeatView,
    perfect_pronunciation: PerfectPronunciationView,
  };

/** Draws a question with the view of its type; the host places its check button below. */
export function QuestionRenderer({ question, ...answering }: QuestionRendererProps) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { id, type } = question.question;
  // The type says which view fits the body, which the compiler can't follow.
  const QuestionView = QUESTION_VIEWS[type] as FunctionComponent<CheckedViewProps> | undefined;
  // The key makes a new id remount everything below: the view's choices, the scroll position and
  // the `wasAnsweredBefore` of `QuestionScroll` start afresh. Two questions in a row with the same
  // id would share them. A type without a view leaves the area empty instead of throwing.
  return (
    <QuestionScroll key={id} isAnswered={answering.isAnswered} styles={styles}>
      {QuestionView ? (
        <QuestionView question={question.question} {...answering} styles={styles} theme={theme} />
      ) : null}
    </QuestionScroll>
  );
}
