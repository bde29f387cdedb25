/*
 * Checks the user's records of words, namely progress, favourites, difficult words and the review
 * lists built on them, against a test database. Most tests follow one path: change a record here,
 * read what waits for upload, change it again or pull from the server, and see which version
 * stands. Time is a variable that the tests move by hand, since order and sync state depend on it.
 * Passing null for `alongside` means that no further write joins the change in its transaction.
 */
import type { UserId } from '@/ids';

import {
  clearAllDifficultWords,
  getDifficultCount,
  getDifficultWordsPaged,
  getUnsyncedDifficultWords,
  importDifficultWords,
  isInDifficultList,
  markDifficultWordsSynced,
  recordCorrectAnswer,
  recordWrongAnswer,
  upsertDifficultFromServer,
} from './difficultWords';
import {
  addFavorite,
  getFavoriteCount,
  getFavoritedWordIds,
  getFavoriteWords,
  getFavoriteWordsPaged,
  getUnsyncedFavorites,
  isFavorited,
  markFavoritesSynced,
  removeFavorite,
  upsertFavoritesFromServer,
} from './favorites';
import type { WordStatus } from './records';
import {
  getDifficultReviewCandidates,
  getReviewCandidates,
  getReviewWordCount,
} from './reviewWords';
import { createTestDatabase, wordId } from './testing/createTestDatabase';
import {
  getLibraryStats,
  getLibraryStatsByTags,
  getUnsyncedProgress,
  getWordProgress,
  getWordProgressBatch,
  getWordProgressLastSyncTime,
  markProgressSynced,
  markWordAsLearned,
  markWordAsMastered,
  updateWordProgress,
  upsertWordProgressFromServer,
} from './wordProgress';

const anna = 'anna' as UserId;
const ben = 'ben' as UserId;
const one = wordId('one');
const two = wordId('two');
const three = wordId('three');

let now = 0;
/**
 * Date.now() is mocked to read `now` at the moment of the call, so a move takes effect at once for
 * the code under test.
 */
const at = (time: number) => (now = time);

beforeEach(async () => {
  // The variable outlives a test, so the clock is set back before the database is made.
  at(1000);
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  await createTestDatabase([
    { word: 'one', tags: ['小学', 'COCA'] },
    { word: 'two', tags: ['小学'] },
    { word: 'three', tags: ['COCA'] },
  ]);
});
afterEach(() => jest.restoreAllMocks());

describe('word progress', () => {
  // The id differs from any made here, which lets a test see whose id a row has kept.
  const fromServer = (id: string, status: WordStatus, updatedAt: number) => ({
    id: `server-${id}`,
    wordId: wordId(id),
    status,
    learnedAt: 5,
    masteredAt: null,
    updatedAt,
  });

  test('a change touches only its own fields', async () => {
    // This change makes the row, and as it names no status, the table's default "new" is expected.
    await updateWordProgress(anna, one, { isSkipped: 1 }, null);
    expect(await getWordProgress(anna, one)).toMatchObject({
      status: 'new',
      isSkipped: 1,
      updatedAt: 1000,
      syncedAt: null,
    });
    at(2000);
    // An undefined field is treated as missing and left alone; null is a value and clears the
    // column, as the next call does with learnedAt.
    await updateWordProgress(
      anna,
      one,
      { status: 'learned', learnedAt: 7, masteredAt: undefined },
      null,
    );
    await updateWordProgress(anna, one, { learnedAt: null }, null);
    expect(await getWordProgress(anna, one)).toMatchObject({
      status: 'learned',
      learnedAt: null,
      isSkipped: 1,
      updatedAt: 2000,
    });
    expect(await getWordProgress(ben, one)).toBeNull();
    // A status outside the known ones makes the write fail rather than being stored.
    await expect(
      updateWordProgress(anna, one, { status: 'lost' as WordStatus }, null),
    ).rejects.toThrow();
  });

  test('learned and mastered are never taken back', async () => {
    expect(await markWordAsLearned(anna, one, null)).toBe(true);
    // The row now meets the condition for being done, so no row is affected and the answer is
    // false.
    expect(await markWordAsLearned(anna, one, null)).toBe(false);
    at(2000);
    expect(await markWordAsMastered(anna, one, null)).toBe(true);
    expect(await markWordAsMastered(anna, one, null)).toBe(false);
    // Mastered with is_skipped at 0 counts as learned too. Had the word only been skipped,
    // learning it would still succeed. Mastering doesn't touch learned_at, so the 1000 of the
    // first step is still there below.
    expect(await markWordAsLearned(anna, one, null)).toBe(false);
    expect(await getWordProgress(anna, one)).toMatchObject({
      status: 'mastered',
      learnedAt: 1000,
      masteredAt: 2000,
    });
  });

  test('a pull takes over every row, whatever the clocks of the devices say', async () => {
    for (const id of [one, two, three])
      await updateWordProgress(anna, id, { status: 'mastered' }, null);
    at(5000);
    // The rows here were changed at 1000, so the server's 999 for "one" is older and is taken all
    // the same. "three" isn't in the pull, and "four" has no row yet, which makes two updates and
    // one insert.
    const taken = await upsertWordProgressFromServer(anna, [
      fromServer('one', 'learned', 999),
      { ...fromServer('two', 'learned', 1000), isSkipped: true },
      fromServer('four', 'learning', 1),
    ]);
    expect(taken).toBe(3);
    // "four" isn't among the test words, yet its progress is kept; "five" has none and is missing
    // from the map.
    const progress = await getWordProgressBatch(anna, [one, two, wordId('four'), wordId('five')]);
    expect([...progress.values()].map(({ wordId, status }) => [wordId, status]).sort()).toEqual([
      ['four', 'learning'],
      ['one', 'learned'],
      ['two', 'learned'],
    ]);
    // syncedAt is the time of the pull on this device, updatedAt the one the server sent.
    expect(progress.get(two)).toMatchObject({ isSkipped: 1, syncedAt: 5000, updatedAt: 1000 });
    // The update on conflict doesn't set the id, so the local one survives.
    expect(progress.get(two)!.id).not.toBe('server-two');
    expect(await getWordProgressLastSyncTime(anna)).toBe(5000);
  });

  test('an item that fits no row keeps the others from nothing', async () => {
    // The middle item has a status the table refuses. The one after it must be stored as well as
    // the one before.
    const taken = await upsertWordProgressFromServer(anna, [
      fromServer('one', 'learned', 1),
      fromServer('two', 'lost' as WordStatus, 1),
      fromServer('three', 'learned', 1),
    ]);
    expect(taken).toBe(2);
    const progress = await getWordProgressBatch(anna, [one, two, three]);
    expect(new Set(progress.keys())).toEqual(new Set([one, three]));
  });

  test('a word changed while it was sent still waits', async () => {
    // The later change is written first, so the expected order can only come from sorting by
    // updated_at, not from the order of writing.
    for (const [id, time] of [
      [two, 2000],
      [one, 1000],
    ] as const) {
      at(time);
      await updateWordProgress(anna, id, { status: 'learned' }, null);
    }
    const sent = await getUnsyncedProgress(anna);
    expect(sent.map((row) => row.wordId)).toEqual([one, two]);
    at(3000);
    // Moves updated_at from 2000 to 3000. The mark looks for the row as it was sent, with 2000,
    // finds none and leaves the word waiting.
    await updateWordProgress(anna, two, { status: 'mastered' }, null);
    await markProgressSynced(sent);
    expect((await getUnsyncedProgress(anna)).map((row) => row.wordId)).toEqual([two]);
  });

  test('the statistics of libraries', async () => {
    // "one" is in both libraries and skipped, so it counts as mastered and as skipped. Ben's
    // progress on "two" must not show in Anna's numbers.
    await updateWordProgress(anna, one, { status: 'mastered', isSkipped: 1 }, null);
    await updateWordProgress(anna, three, { status: 'learned' }, null);
    await updateWordProgress(ben, two, { status: 'learned' }, null);
    expect(await getLibraryStats(anna, '小学')).toEqual({
      total: 2,
      learned: 0,
      mastered: 1,
      skipped: 1,
    });
    // Adding up the two libraries would give a total of 4 and count "one" twice.
    expect(await getLibraryStatsByTags(anna, ['小学', 'COCA'])).toEqual({
      total: 3,
      learned: 1,
      mastered: 1,
      skipped: 1,
    });
    expect(await getLibraryStats(anna, 'none')).toMatchObject({ total: 0, learned: 0 });
  });
});

describe('favourites', () => {
  const texts = async () => (await getFavoriteWords(anna)).map(({ word }) => word);

  test('the latest stands first, also when it was added again', async () => {
    // The times are 1001, 1002 and 1003, so adding "one" again moves it ahead of "two".
    for (const id of [one, two, one]) {
      at(now + 1);
      await addFavorite(id, anna, null);
    }
    expect(await texts()).toEqual(['one', 'two']);
    expect(await getFavoriteWordsPaged(anna, 1, 1)).toMatchObject([{ word: 'two' }]);
    expect(await getFavoritedWordIds([two, three], anna)).toEqual(new Set([two]));
    await removeFavorite(one, anna, null);
    // Removing a favourite that is already gone must not throw.
    await removeFavorite(one, anna, null);
    expect([await isFavorited(one, anna), await isFavorited(two, anna)]).toEqual([false, true]);
    expect(await getFavoriteCount(ben)).toBe(0);
  });

  test('a pull adds only what is missing; a word unknown here counts but is not listed', async () => {
    await addFavorite(one, anna, null);
    const items = [one, two, wordId('unknown')].map((wordId) => ({ wordId, createdAt: 9 }));
    // "one" is here already, so two of the three are added. The unknown word has no row to show,
    // which is why the count is 3 and the list has 2.
    expect(await upsertFavoritesFromServer(anna, items)).toBe(2);
    expect(await getFavoriteCount(anna)).toBe(3);
    expect(await texts()).toEqual(['one', 'two']);
    // Only the favourite made here waits, still with its own time and not the 9 of the server;
    // pulled ones have nothing to send.
    expect(await getUnsyncedFavorites(anna)).toMatchObject([{ wordId: one, createdAt: 1000 }]);
  });

  test('one added again while it was sent still waits', async () => {
    await addFavorite(one, anna, null);
    await addFavorite(two, anna, null);
    const sent = await getUnsyncedFavorites(anna);
    at(2000);
    // The copy in `sent` still has the time 1000, so marking it must not cover the favourite added
    // at 2000.
    await addFavorite(two, anna, null);
    await markFavoritesSynced(sent);
    expect(await getUnsyncedFavorites(anna)).toMatchObject([{ wordId: two }]);
  });
});

describe('difficult words', () => {
  const item = (id: typeof one, wrongCount: number) => ({
    wordId: id,
    wrongCount,
    correctCount: 1,
    lastWrongAt: 50,
    createdAt: 40,
  });

  test('three right answers in a row take a word off the list', async () => {
    // A right answer for a word that isn't on the list counts nothing and doesn't put it there.
    expect(await recordCorrectAnswer(one, anna, null)).toEqual({ removed: false, correctCount: 0 });
    expect(await recordWrongAnswer(one, anna, null)).toMatchObject({
      wrongCount: 1,
      createdAt: 1000,
    });
    // Brings the count to 2. The wrong answer that follows sets it back to 0, so three more right
    // ones are needed, while createdAt keeps the time of the first mistake.
    await Promise.all([recordCorrectAnswer(one, anna, null), recordCorrectAnswer(one, anna, null)]);
    at(2000);
    expect(await recordWrongAnswer(one, anna, null)).toMatchObject({
      wrongCount: 2,
      correctCount: 0,
      createdAt: 1000,
      lastWrongAt: 2000,
    });
    // Started together, without waiting for one another. The results 1, 2 and 3 show that no
    // answer overwrites the count of another.
    const answers = [1, 2, 3].map(() => recordCorrectAnswer(one, anna, null));
    expect(await Promise.all(answers)).toEqual([
      { removed: false, correctCount: 1 },
      { removed: false, correctCount: 2 },
      { removed: true, correctCount: 3 },
    ]);
    expect(await isInDifficultList(one, anna)).toBe(false);
  });

  test('a pull leaves words answered here alone, an import does not', async () => {
    await recordWrongAnswer(one, anna, null);
    // "one" has an answer the server hasn't heard of, so only "two" is taken. The second pull may
    // raise "two" from 8 to 9, because nothing was answered here in between.
    expect(await upsertDifficultFromServer(anna, [item(one, 7), item(two, 8)])).toBe(1);
    expect(await upsertDifficultFromServer(anna, [item(two, 9)])).toBe(1);
    const counts = async () =>
      (await getDifficultWordsPaged(anna, 10, 0, 'alpha')).map((row) => [row.word, row.wrongCount]);
    expect(await counts()).toEqual([
      ['one', 1],
      ['two', 9],
    ]);
    // An import replaces even the unsent count: 1 becomes 7.
    await importDifficultWords([item(one, 7)], anna);
    expect(await counts()).toContainEqual(['one', 7]);
  });

  test('one answered while it was sent still waits', async () => {
    await recordWrongAnswer(one, anna, null);
    await recordWrongAnswer(two, anna, null);
    const sent = await getUnsyncedDifficultWords(anna);
    // The clock stands at 1000 throughout this test, so a time alone couldn't tell this answer
    // from the row that was sent.
    await recordCorrectAnswer(two, anna, null);
    await markDifficultWordsSynced(sent);
    expect(await getUnsyncedDifficultWords(anna)).toMatchObject([{ wordId: two }]);
    await clearAllDifficultWords(anna, null);
    expect(await getDifficultCount(anna)).toBe(0);
  });
});

test('words to review are learned and not mastered, the longest learned first', async () => {
  await updateWordProgress(anna, one, { status: 'learned', learnedAt: 20 }, null);
  // Learned without a known time. SQLite sorts NULL before numbers, which puts "two" ahead of
  // "one" with its 20 in the first list below.
  await updateWordProgress(anna, two, { status: 'learned', learnedAt: null }, null);
  await updateWordProgress(anna, three, { status: 'mastered' }, null);
  for (const id of [three, one, two]) {
    at(now + 1);
    await recordWrongAnswer(id, anna, null);
  }
  // Ben's mistake must neither add a word to Anna's lists nor change their order.
  await recordWrongAnswer(two, ben, null);
  const ids = (words: { id: string }[]) => words.map(({ id }) => id);
  expect(ids(await getReviewCandidates(anna))).toEqual([two, one]);
  // "three" is in this library too but is mastered, so "one" is the only word left.
  expect(await getReviewCandidates(anna, 9, 'COCA')).toEqual([
    { id: 'one', word: 'one', meaningCn: 'one的意思' },
  ]);
  expect(ids(await getDifficultReviewCandidates(anna))).toEqual([one, two]);
  expect([await getReviewWordCount(anna), await getReviewWordCount(anna, 'COCA')]).toEqual([2, 1]);
});
