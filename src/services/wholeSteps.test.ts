/*
 * Checks that a learning action writes all its rows or none, wherever it is cut off. Each action
 * first runs undisturbed, which counts its statements, and then once per statement with the
 * database failing from that one on. The tables are read before and after, and after a cut they
 * must be equal. A new action that writes belongs in the list of cases, and a new table in
 * readAll.
 */
import { readRows } from '@/database/query';
import { createTestDatabase } from '@/database/testing/createTestDatabase';
import type { UserId, WordId } from '@/ids';
import type { Execute } from '@/platform/sqlite/types';

import * as services from './index';

const ANNA = 'anna' as UserId;
const WORD = 'word' as WordId;
const OTHER = 'other' as WordId;

/**
 * The type follows the service's own parameter, so a change there shows up here when types are
 * checked.
 */
const TEST_RESULT: Parameters<typeof services.saveVocabularyTestResult>[1] = {
  estimatedVocabulary: 8200,
  theta: 0,
  standardError: 0.2,
  confidenceInterval: { lower: 7000, upper: 9000 },
  totalQuestions: 65,
  totalCorrect: 40,
  accuracy: 0.6,
  vocabularyLevel: 'B2',
  levelDescription: '',
  testDuration: 1000,
  responseHistory: [],
};

/** Everything that an action may write, but for times and ids. */
const readAll = () =>
  Promise.all(
    [
      'SELECT status, is_skipped FROM word_progress',
      'SELECT word_id FROM favorite_words',
      'SELECT wrong_count, correct_count FROM difficult_words',
      'SELECT level FROM vocabulary_test_results',
      'SELECT event_type FROM learning_events',
      'SELECT learned_count, mastered_count, phoneme_practiced_count FROM daily_stats',
      `SELECT op_type FROM sync_outbox
       UNION ALL SELECT practice_count FROM phoneme_progress WHERE synced_at IS NULL`,
    ].map(async (sql) => JSON.stringify(await readRows(sql))),
  );

/** Runs an action on a word that is a favourite and a difficult one; the nth statement and all later ones fail. */
async function run(act: () => Promise<unknown>, failing: number) {
  // A fresh database for each run, so a cut run can't influence the next.
  const connection = await createTestDatabase();
  await services.addFavorite(ANNA, WORD);
  await services.recordWrongAnswer(ANNA, WORD);
  // Read after the preparation, whose own rows and outbox entries thus belong to the state to be
  // kept.
  const before = await readAll();

  const { execute, transaction } = connection;
  let statements = 0;
  // Both wrapped functions share one counter, so statements count in order inside and outside
  // transactions. With failing = 3 the first two pass and the rest throw, as if the application
  // had died: no later statement can repair anything.
  const failLater =
    (next: Execute): Execute =>
    (sql, params) => {
      if (++statements >= failing) throw new Error('killed');
      return next(sql, params);
    };
  // Wrapped only now, so the preparation is neither counted nor disturbed.
  connection.execute = failLater(execute);
  connection.transaction = (work) => transaction((inner) => work(failLater(inner)));
  // Whether the action rejects doesn't matter here, only what it leaves in the tables.
  await act().catch(() => undefined);
  // The real functions must be back before the last read, which would otherwise fail as well.
  Object.assign(connection, { execute, transaction });
  return { before, after: await readAll(), statements };
}

test.each<[string, () => Promise<unknown>]>([
  ['learning', () => services.learnWord(ANNA, WORD)],
  ['mastering', () => services.masterWord(ANNA, WORD)],
  ['skipping', () => services.skipWords(ANNA, [WORD, OTHER])],
  ['adding a favourite', () => services.addFavorite(ANNA, OTHER)],
  ['removing a favourite', () => services.removeFavorite(ANNA, WORD)],
  ['a wrong answer', () => services.recordWrongAnswer(ANNA, WORD)],
  ['a right answer', () => services.recordCorrectAnswer(ANNA, WORD)],
  ['dropping a difficult word', () => services.removeDifficultWords(ANNA, [WORD])],
  ['dropping all difficult words', () => services.clearAllDifficultWords(ANNA)],
  ['practising a sound', () => services.savePhonemePractice(ANNA, 'θ', [{ accuracyScore: 90 }])],
  [
    'a grammar lesson',
    () => {
      const result = { score: 90, totalCount: 10, correctCount: 9, starRating: 5 };
      const lesson = { pointId: 'grammar-past', pointCode: 'past', isMastered: true, result };
      return services.saveGrammarResult(ANNA, 'grammar_lesson', lesson);
    },
  ],
  ['a vocabulary test', () => services.saveVocabularyTestResult(ANNA, TEST_RESULT)],
])('%s, cut off at any moment, leaves all that belongs to it or nothing', async (_, act) => {
  // Infinity is never reached, so this run is complete and gives the number of statements to cut
  // at.
  const whole = await run(act, Infinity);
  // The last entry of readAll holds the outbox and the phoneme rows not yet synced; a practised
  // sound may show up as either.
  expect(whole.after.at(-1)).not.toBe(whole.before.at(-1)); // the server will hear of it
  // Includes the last statement: even with only that one missing, nothing may remain.
  for (let moment = 1; moment <= whole.statements; moment++) {
    const { before, after } = await run(act, moment);
    expect(after).toEqual(before);
  }
});
