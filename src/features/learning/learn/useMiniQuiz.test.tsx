/*
 * Runs useMiniQuiz with fake timers and checks when a word counts as passed. The sounds and
 * question generators are replaced, so only the phases, the one-second wait and its cancelling are
 * under test.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { WordWithProgress } from '@/database';

import { useMiniQuiz } from './useMiniQuiz';

jest.mock('@/quiz', () => ({
  feedbackCelebration() {},
  feedbackCorrect() {},
  feedbackEnterQuiz() {},
  feedbackWrong() {},
  preloadQuizSounds() {},
}));
// The types matter, as the hook treats a wrong word_puzzle differently. The first generator is
// async because the hook awaits it.
jest.mock('@/services/quiz', () => ({
  generateMeaningChoice: async () => ({ type: 'meaning_choice' }),
  generateWordPuzzle: () => ({ type: 'word_puzzle' }),
}));

/**
 * Built afresh on each call, which is enough because the expectations compare by content and not
 * by identity.
 */
const word = (text: string) => ({ id: text, word: text }) as WordWithProgress;

async function openQuiz() {
  const onPassed = jest.fn();
  const { result, unmount } = renderHook(() => useMiniQuiz(onPassed));
  // Returns the promise of act, so callers have to await it before the quiz is there.
  const enter = (text: string) => act(() => result.current.handleEnterPractice(word(text)));
  const answer = (isCorrect: boolean) => act(() => result.current.handlePracticeAnswer(isCorrect));
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  await enter('first');
  return { result, unmount, enter, answer, pass, onPassed };
}

beforeEach(() => jest.useFakeTimers());

test('a word is learned once both questions are answered rightly', async () => {
  const { result, answer, pass, onPassed } = await openQuiz();
  answer(false);
  // Far longer than the wait after a right answer, to show that a wrong one never moves on by
  // itself.
  pass(5000);
  expect(result.current.quiz).toMatchObject({ index: 0, phase: 'feedback' });
  act(() => result.current.handlePracticeRetry());
  answer(true);
  pass(1000);
  answer(false); // The puzzle stays open.
  expect(result.current.quiz).toMatchObject({ index: 1, phase: 'answering' });
  answer(true);
  // One millisecond short of the wait; the next step completes it at exactly 1000.
  pass(999);
  expect(onPassed).not.toHaveBeenCalled();
  pass(1);
  expect(onPassed.mock.calls).toEqual([[word('first')]]);
  expect(result.current.quiz?.phase).toBe('complete');
});

test('an answer whose quiz was left counts for nothing, not even for the next word', async () => {
  const { result, enter, answer, pass, onPassed, unmount } = await openQuiz();
  answer(true);
  pass(1000);
  answer(true);
  // Leaves during the wait after the last right answer, when the timer for passing is already
  // running.
  act(() => result.current.handleCancelPractice());
  await enter('second');
  pass(2000);
  expect(onPassed).not.toHaveBeenCalled();
  expect(result.current.quiz).toMatchObject({ word: word('second'), index: 0, phase: 'answering' });
  answer(true);
  pass(1000);
  answer(true);
  // The same moment again, but ended by unmounting instead of by cancelling.
  unmount();
  pass(2000);
  expect(onPassed).not.toHaveBeenCalled();
});
