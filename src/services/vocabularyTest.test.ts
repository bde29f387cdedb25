/*
 * Plays whole vocabulary tests against a small test database and checks what the session and its
 * result hold afterwards. Each test fills the words table it needs, then lets a simulated learner
 * answer through answerAll, or calls the steps one by one where the end of the words or a failing
 * query matters. The last tests need no words, because they ask no question.
 */
import { createTestDatabase, type TestWord } from '@/database/testing/createTestDatabase';

import {
  calculateResult,
  type CATQuestion,
  type CATSession,
  formatDuration,
  getNextQuestion,
  getProgress,
  initVocabTestSession,
  recordResponse,
} from './vocabularyTest';

import { createRandom } from '../../test/createRandom';

/**
 * Bands 1 to 25. The simulated learners take a band as a thousand words, so band 8 ends at 8000.
 */
const BANDS = Array.from({ length: 25 }, (_, i) => i + 1);

const createWords = (bands: readonly number[], perBand: number): TestWord[] =>
  bands.flatMap((band) =>
    Array.from({ length: perBand }, (_, i) => ({ word: `word${band}x${i}`, band })),
  );

/**
 * Answers each question before it asks for the next, since the choice of a word depends on the
 * estimate after the last answer. The loop ends when getNextQuestion gives null.
 */
async function answerAll(
  session: CATSession,
  choose: (question: CATQuestion) => string,
): Promise<void> {
  for (;;) {
    const question = await getNextQuestion(session);
    if (!question) return;
    recordResponse(session, question.id, choose(question), 1000);
  }
}

// Puts back Math.random and console.warn, so a later test doesn't run with a seeded generator or a
// muted warning.
afterEach(() => jest.restoreAllMocks());

test('finds the size of a learner who knows the most frequent words and skips the rest', async () => {
  await createTestDatabase(createWords(BANDS, 30));
  // A seeded generator makes the draws that go through Math.random the same in each run.
  jest.spyOn(Math, 'random').mockImplementation(createRandom(1));
  for (const size of [2000, 8000, 20000]) {
    const estimates: number[] = [];
    for (let run = 0; run < 10; run++) {
      const session = await initVocabTestSession();
      // With size 2000 only bands 1 and 2 are answered right. "SKIP" equals no option's letter, so
      // it counts as wrong.
      await answerAll(session, ({ bncLevel, correctOptionId }) =>
        bncLevel * 1000 <= size ? correctOptionId : 'SKIP',
      );
      estimates.push(calculateResult(session).estimatedVocabulary);
    }
    // One estimate in ten may lie more than 1000 words off, because the words asked differ from
    // run to run.
    const near = estimates.filter((estimate) => Math.abs(estimate - size) <= 1000);
    expect(near.length).toBeGreaterThanOrEqual(9);
  }
});

test('asks four-option questions without asking a word twice, 80 at most', async () => {
  await createTestDatabase(createWords(BANDS, 30));
  const session = await initVocabTestSession();
  // Someone who gives up early: the first answers tell little about the final ability.
  await answerAll(session, ({ options, correctOptionId }) =>
    session.responses.length < 15 ? correctOptionId : options.find((o) => !o.isCorrect)!.id,
  );

  // 15 right and 65 wrong answers make 80, and 15 / 80 gives the accuracy of 0.1875 below.
  expect(session).toMatchObject({ isComplete: true, totalCorrect: 15, totalWrong: 65 });
  expect(new Set(session.questions.map(({ id }) => id)).size).toBe(80);
  for (const { options, correctOptionId, meaningCn } of session.questions) {
    expect(options.map(({ id }) => id)).toEqual(['A', 'B', 'C', 'D']);
    // Equal texts would make two options correct, because an option is marked by comparing its
    // text with the meaning.
    expect(new Set(options.map(({ text }) => text)).size).toBe(4);
    expect(options.filter(({ isCorrect }) => isCorrect)).toEqual([
      { id: correctOptionId, text: meaningCn, isCorrect: true },
    ]);
  }
  expect(calculateResult(session)).toMatchObject({ totalQuestions: 80, accuracy: 0.1875 });
});

test('looks up to five bands away for a word, then ends', async () => {
  await createTestDatabase(createWords([11], 2));
  const session = await initVocabTestSession();
  // Band 11 is seven away from band 4, beyond the widest search of five.
  expect(await getNextQuestion(session)).toBeNull(); // starts around band 4
  expect(session.isComplete).toBe(true);

  const higher = { ...(await initVocabTestSession()), theta: -0.75 }; // band 10
  expect(await getNextQuestion(higher)).toMatchObject({ bncLevel: 11, difficulty: -0.5 });
  // No answer is recorded here: a word is used up as soon as it is asked, so the third call finds
  // none.
  expect(await getNextQuestion(higher)).not.toBeNull();
  expect(await getNextQuestion(higher)).toBeNull();
});

test('keeps the session as it was when a query fails', async () => {
  const connection = await createTestDatabase(createWords([4], 3));
  const session = await initVocabTestSession();
  await connection.execute('ALTER TABLE words RENAME TO moved');
  await expect(getNextQuestion(session)).rejects.toThrow('words');
  // Only the start time may differ from a fresh session; isComplete above all must still be false,
  // or the test would end on a passing error.
  expect(session).toEqual({ ...(await initVocabTestSession()), startTime: session.startTime });
  await connection.execute('ALTER TABLE moved RENAME TO words');
  expect(await getNextQuestion(session)).not.toBeNull();
});

test('gives a result at any time and ignores an answer to a question never asked', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const session = await initVocabTestSession();
  recordResponse(session, 'unknown', 'A', 5);
  expect(warn).toHaveBeenCalledWith('[VocabularyTestService] 题目未找到:', 'unknown');
  // Without answers the standard error is infinite, so the interval spans the whole scale, and the
  // accuracy is 0 instead of 0 / 0.
  expect(calculateResult(session)).toMatchObject({
    estimatedVocabulary: 4000,
    confidenceInterval: { lower: 100, upper: 25000 },
    accuracy: 0,
    vocabularyLevel: 'B1',
    responseHistory: [],
  });
  expect(getProgress(session)).toMatchObject({ currentQuestion: 0, canFinishEarly: false });
});

// Parts of a second are dropped, and minutes run on past 59 instead of turning into hours.
test.each([
  [125400, '2分05秒'],
  [0, '0分00秒'],
  [3600000, '60分00秒'],
])('writes %i ms as %s', (durationMs, text) => expect(formatDuration(durationMs)).toBe(text));
