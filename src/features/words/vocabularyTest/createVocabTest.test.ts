/*
 * Runs the vocabulary test's store against a test database and the real engine, with the screen's
 * animations replaced by stubs and the clock under control. Each case starts a test, answers
 * through `pass`, which moves the clock past the feedback, and then inspects the store, the save
 * mock or the toast.
 */
import { createTestDatabase } from '@/database/testing/createTestDatabase';
import * as engine from '@/services/vocabularyTest';
import { useToastStore } from '@/stores/toastStore';

import { createVocabTest } from './createVocabTest';

/**
 * Few enough that a case can answer them all and reach the result by running out of words.
 */
const WORDS = ['apple', 'pear', 'plum'].map((word) => ({ word, band: 4 }));

async function startTest(save = jest.fn(async (_result: engine.CATResult) => {})) {
  // The words must be in place before `start`, which draws the first question.
  await createTestDatabase(WORDS);
  const test = createVocabTest({ hideWord: async () => {}, showWord() {}, save });
  const running = () => {
    const state = test.store.getState().test;
    // Fails with the actual state if the test has ended, and narrows the type so that the cases
    // can read the session and question directly.
    if (state.state !== 'testing') throw new Error(`The test is at "${state.state}"`);
    return state;
  };
  await test.start();
  return { ...test, running, save, stateOf: () => test.store.getState().test.state };
}

const bottomToast = () => useToastStore.getState().current.bottom?.message;

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  // `Date` and `setTimeout` are faked, which makes response times exact. The three exceptions stay
  // real so that asynchronous work can finish without the clock being moved.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
});
afterEach(() => {
  // The toast store is shared between the cases, so a toast left over would satisfy or break the
  // next one's check.
  useToastStore.getState().reset();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/** Lets the feedback pass. */
async function pass(answered: Promise<void>) {
  await jest.advanceTimersByTimeAsync(600);
  await answered;
}

it('takes the first of two quick taps, with the time until that tap', async () => {
  const test = await startTest();
  const { question } = test.running();
  await jest.advanceTimersByTimeAsync(1500);
  const first = test.answer('SKIP');
  // Returns at once, because the first tap has already set `selectedOption`.
  void test.answer(question.correctOptionId);
  expect(test.running()).toMatchObject({ question, selectedOption: 'SKIP' });
  await pass(first);
  const { session, selectedOption, question: next } = test.running();
  expect(session.responses).toMatchObject([
    { questionId: question.id, selectedOptionId: 'SKIP', isCorrect: false, responseTime: 1500 },
  ]);
  expect(selectedOption).toBeNull();
  expect(next.id).not.toBe(question.id);
});

it('saves what was answered when the words run out, and keeps showing it when that fails', async () => {
  const test = await startTest(jest.fn().mockRejectedValue(new Error('disk full')));
  // The running question is read anew in each round, since every answer replaces it. Three right
  // answers out of three give the accuracy of 1.
  for (let i = 0; i < WORDS.length; i++)
    await pass(test.answer(test.running().question.correctOptionId));
  const { test: state } = test.store.getState();
  expect(state).toMatchObject({ state: 'result', result: { totalQuestions: 3, accuracy: 1 } });
  expect(test.save).toHaveBeenCalledTimes(1);
  expect(bottomToast()).toBeDefined();
  test.retry();
  expect(test.stateOf()).toBe('intro');
});

it('asks again when the next question fails to come, and never counts the answer twice', async () => {
  const test = await startTest();
  const next = jest.spyOn(engine, 'getNextQuestion');
  // Rejects a single call; the repeated request then reaches the real engine, so the test goes on
  // without a toast.
  next.mockRejectedValueOnce(new Error('locked'));
  await pass(test.answer('A'));
  expect(test.running().session.responses).toHaveLength(1);
  expect(bottomToast()).toBeUndefined();

  // From here both the request and its repeat fail, which sends the test back to the intro.
  next.mockRejectedValue(new Error('locked'));
  await pass(test.answer('A'));
  expect(test.stateOf()).toBe('intro');
  expect(bottomToast()).toBeDefined();
  expect(test.save).not.toHaveBeenCalled();
});

it('drops an answer whose screen has closed', async () => {
  const test = await startTest();
  // Taken before closing. The engine records answers in this same object, so a late one would show
  // up in it.
  const { session } = test.running();
  const answered = test.answer('A');
  test.close();
  await pass(answered);
  expect(session.responses).toEqual([]);
});
