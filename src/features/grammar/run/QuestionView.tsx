/*
 * Picks the view for the type of the run's current question and connects it with the run: the
 * chosen answer and the verdict go down, choices and touches come back through the run's handlers.
 */
import type { ComponentType } from 'react';

import type { GrammarQuestion } from '@/api/grammar';
import type { Theme } from '@/theme';

import {
  ChoiceQuiz,
  DualBlankQuiz,
  ErrorCorrectionQuiz,
  ErrorJudgmentQuiz,
  FillBlankQuiz,
  type GrammarQuizProps,
  SentenceReorderQuiz,
  TableFillQuiz,
  WordAssemblyQuiz,
} from '../questions';
import type { GrammarStyles } from '../styles';
import { RunPage } from './RunPage';
import type { GrammarRunView } from './useGrammarRun';

/**
 * Partial, so a question type without a view still compiles and is drawn by the fallback below.
 */
const VIEWS: Partial<Record<GrammarQuestion['type'], ComponentType<GrammarQuizProps>>> = {
  choice: ChoiceQuiz,
  fill_blank: FillBlankQuiz,
  error_judgment: ErrorJudgmentQuiz,
  error_correction: ErrorCorrectionQuiz,
  dual_blank: DualBlankQuiz,
  table_fill: TableFillQuiz,
  sentence_reorder: SentenceReorderQuiz,
  word_assembly: WordAssemblyQuiz,
};

interface QuestionViewProps {
  run: GrammarRunView;
  styles: GrammarStyles;
  theme: Theme;
}

/** The current question of a run, with the view of its type. */
export function QuestionView({ run, styles, theme }: QuestionViewProps) {
  const { currentQuestion, isAnswered } = run;
  if (!currentQuestion) return null;
  // A newer server may know types that this version doesn't.
  const Quiz = VIEWS[currentQuestion.type] ?? ChoiceQuiz;
  // The key, `1.2` for attempt 1 and index 2, makes React mount page and view anew. Without it two
  // table questions in a row would share their placed words and active blank.
  return (
    <RunPage key={`${run.attempt}.${run.currentQuestionIdx}`} followsEnd={isAnswered}>
      <Quiz
        question={currentQuestion}
        selectedAnswer={run.selectedAnswer}
        isAnswered={isAnswered}
        isCorrect={run.isCorrect}
        onSelect={run.handleSelectOption}
        onTouch={run.handleTouch}
        styles={styles}
        theme={theme}
      />
    </RunPage>
  );
}
