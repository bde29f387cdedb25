import { act, renderHook } from '@testing-library/react-native';

import { createScriptedPlayer, type ScriptedPlayer } from '../../test/fakes/filePlayer';

import type { WordId } from '@/ids';

import { feedbackCorrect } from './feedback';
import { type SessionResult, useQuestionSession } from './useQuestionSession';

const mockCreatePlayer = jest.fn<ScriptedPlayer, []>(createScriptedPlayer);
jest.mock('@/platform/audio/filePlayer', () => ({ createFilePlayer: () => mockCreatePlayer() }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const toQuestions = (...words: string[]) => words.map((word) => ({ wordId: word as WordId }));
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

function start(questions: { wordId: WordId }[], autoAdvance = true) {
  const onComplete = jest.fn<void, [SessionResult]>();
  const { result, rerender, unmount } = renderHook(
    (list: { wordId: WordId }[]) =>
      useQuestionSession({ questions: list, onComplete, autoAdvance }),
    { initialProps: questions },
  );
  const answer = (isCorrect: boolean) => act(() => result.current.onAnswer(isCorrect));
  return { result, rerender, unmount, onComplete, answer };
}

// The first test here, as a player that was made stays for good.
test('a sound that failed is tried again with the next answer', () => {
  mockCreatePlayer.mockImplementationOnce(() => {
    throw new Error('no player');
  });
  for (let time = 1; time <= 3; time++) {
    feedbackCorrect();
    pass(100);
  }
  expect(mockCreatePlayer).toHaveBeenCalledTimes(2);
  expect(mockCreatePlayer.mock.results[1]!.value.status().playing).toBe(true);
});

test('counts every answer once, the last one too, and reports once', () => {
  const { result, onComplete, answer } = start(toQuestions('a', 'b', 'b', 'c'));
  for (const isCorrect of [true, false, false, true]) {
    answer(isCorrect);
    answer(!isCorrect);
    pass(1500);
  }
  pass(5000);
  expect(onComplete.mock.calls).toEqual([
    [{ correctCount: 2, totalCount: 4, comboMax: 1, wrongWordIds: ['b'] }],
  ]);
  answer(true);
  expect(result.current.correctCount).toBe(2);
});

test('a new list ends the run before it, also while an answer is shown', () => {
  const { result, rerender, onComplete, answer } = start(toQuestions('a'));
  answer(true);
  pass(1000);
  rerender(toQuestions('b', 'c'));
  expect(result.current).toMatchObject({ currentIndex: 0, phase: 'answering', correctCount: 0 });
  pass(5000);
  expect(onComplete).not.toHaveBeenCalled();
  expect(result.current.currentQuestion).toEqual({ wordId: 'b' });
});

test('reports nothing to a screen that has been left', () => {
  const { unmount, onComplete, answer } = start(toQuestions('a'));
  answer(true);
  unmount();
  pass(5000);
  expect(onComplete).not.toHaveBeenCalled();
});

test('lets the learner step back to what was answered, and no further than that', () => {
  const { result, onComplete, answer } = start(toQuestions('a', 'b'), false);
  expect(result.current.canGoNext).toBe(false);
  answer(false);
  pass(5000);
  expect(result.current).toMatchObject({ currentIndex: 0, canGoNext: true });
  act(() => result.current.goNext());
  act(() => result.current.goPrev());
  act(() => result.current.goPrev());
  expect(result.current).toMatchObject({ currentIndex: 0, phase: 'feedback', isCorrect: false });
  answer(true);
  act(() => result.current.goNext());
  expect(result.current).toMatchObject({ phase: 'answering', hasPrev: true, canGoNext: false });
  answer(true);
  pass(799);
  expect(onComplete).not.toHaveBeenCalled();
  pass(1);
  expect(onComplete).toHaveBeenCalledWith(
    expect.objectContaining({ correctCount: 1, wrongWordIds: ['a'] }),
  );
});
