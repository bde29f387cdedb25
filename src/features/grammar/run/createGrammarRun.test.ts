/*
 * Drives a grammar run through its store and actions, without any view: the order of questions,
 * when new ones are taken, how quick taps count and when a tip shows. `startRun` creates a fresh
 * run at each call, so these tests share no state. The last test calls `toResult` directly.
 */
import type { GrammarQuestion } from '@/api/grammar';

import { createGrammarRun } from './createGrammarRun';
import { toResult } from './result';

// Replaces the feedback by functions that do nothing. Jest's Babel plugin lifts this call above
// the imports, so the run gets these; any other export of the module would be undefined here.
jest.mock('@/quiz', () => ({
  feedbackCelebration: () => undefined,
  feedbackCorrect: () => undefined,
  feedbackWrong: () => undefined,
}));

/**
 * Shared by the questions of `ask`, so two of them have the same rule.
 */
const TIP = { rule: 'Say it.', wrong: '', correct: '', examples: [] };

/**
 * `more` is spread last and so overrides the defaults; unless it does, `yes` is right.
 */
const ask = (question: string, more: Partial<GrammarQuestion> = {}): GrammarQuestion => ({
  type: 'choice',
  question,
  answer: 'yes',
  explanation: '',
  smartTip: TIP,
  ...more,
});

function startRun(...questions: GrammarQuestion[]) {
  const run = createGrammarRun();
  run.offerQuestions(questions);
  const state = run.store.getState;
  return {
    ...run,
    state,
    // Reads the store anew at each call, so it follows the run.
    shown: () => state().allQuestions[state().currentQuestionIdx]?.question,
    answer(text: string) {
      run.selectAnswer(text);
      run.submit();
    },
  };
}

it('asks from recognising to producing, and else in the order of the server', () => {
  // `b` and `e` keep their order; `c`, without a level, comes after them and stays before `d`.
  const run = startRun(
    ask('a', { cognitiveLevel: 'production' }),
    ask('b', { cognitiveLevel: 'recognition' }),
    ask('c'),
    ask('d', { cognitiveLevel: 'understanding' }),
    ask('e', { cognitiveLevel: 'recognition' }),
  );
  expect(
    run
      .state()
      .allQuestions.map(({ question }) => question)
      .join(''),
  ).toBe('becda');
});

it.each<[string, (run: ReturnType<typeof startRun>) => void]>([
  ['an option was chosen', (run) => run.selectAnswer('no')],
  ['a first word was placed', (run) => run.touch()],
  ['an answer was judged', (run) => run.answer('yes')],
])('keeps its questions once %s; the next run has the new ones', (_, begin) => {
  const run = startRun(ask('old'));
  run.offerQuestions([ask('newer')]);
  expect(run.shown()).toBe('newer');
  begin(run);
  run.offerQuestions([ask('newest')]);
  expect(run.shown()).toBe('newer');
  run.restart();
  expect(run.shown()).toBe('newest');
});

it('counts a question once and skips none, however fast the taps', () => {
  // The second `submit` and the second `goNext` change nothing. `no` is wrong for `b` and the
  // `yes` after it comes too late, so 2 of 3 are right: 66.7, rounded to 67.
  const run = startRun(ask('a'), ask('b', { type: 'error_judgment' }), ask('c'));
  run.answer('yes');
  run.submit();
  run.goNext();
  run.goNext();
  expect(run.shown()).toBe('b');
  run.selectAnswer('no'); // judged with the tap
  run.selectAnswer('yes');
  run.goNext();
  run.answer('yes');
  expect(run.goNext()).toMatchObject({ totalCount: 3, correctCount: 2, score: 67, starRating: 3 });
  expect(run.goNext()).toBeNull();
});

it('shows the tip of a rule once in a run', () => {
  const run = startRun(ask('a'), ask('b'));
  run.answer('no');
  expect(run.state().showSmartTip).toBe(true);
  run.closeSmartTip();
  run.goNext();
  run.answer('no');
  expect(run.state().showSmartTip).toBe(false);
  run.restart();
  run.answer('no');
  expect(run.state().showSmartTip).toBe(true);
});

// 9 of 10 and 43 of 48 both show 90 points but differ in stars, as 43 of 48 is 89.6 before
// rounding. No answers at all give 0 points and one star.
it.each([
  [9, 10, 90, 5],
  [43, 48, 90, 4],
  [7, 9, 78, 3],
  [2, 5, 40, 2],
  [1, 3, 33, 1],
  [0, 0, 0, 1],
])('gives %i right of %i answers %i points and %i stars', (right, total, score, starRating) => {
  const answers = Array.from({ length: total }, (_, index) => index < right);
  expect(toResult(answers)).toMatchObject({ score, starRating });
});
