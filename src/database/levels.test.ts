/*
 * Checks how a library is cut into levels and how several runs of one level merge, using the real
 * queries on a database that is created for each case. Generated libraries have words whose
 * alphabetical order equals their number, so expected ids can be worked out from level indexes.
 * The cases about results write through one helper with default values and state just what
 * differs, and all their times are counted from one fixed midnight.
 */
import type { UserId, WordId } from '@/ids';

import {
  getCurrentLevelIndex,
  getTodayCompletedLevels,
  getTotalStarsForTag,
  getUserLevelProgress,
  saveUserLevelProgress,
  type UserLevelProgress,
} from './levelProgress';
import {
  generateLevelsForTag,
  getBossLevelWordIds,
  getLevelByIndex,
  getLevelsForTag,
  getWordsByIds,
} from './levels';
import { createTestDatabase, type TestWord, wordId } from './testing/createTestDatabase';
import * as wordDetails from './wordDetails';
import { updateWordProgress } from './wordProgress';

const USER = 'u1' as UserId;

/**
 * The padding keeps text order equal to number order: without it, a10 would sort before a2.
 */
const createLibrary = (tag: string, size: number): TestWord[] =>
  Array.from({ length: size }, (_, i) => ({
    word: `${tag}${String(i).padStart(3, '0')}`,
    tags: [tag],
  }));

// Some cases replace Date.now or ensureWordDetails, which would otherwise stay replaced for the
// cases after them.
afterEach(() => jest.restoreAllMocks());

// Two words are below the minimum of three. Of 22, the last two are dropped, while of 23 the last
// three are just enough for a short level.
test.each([
  [2, []],
  [22, [10, 10]],
  [23, [10, 10, 3]],
])('cuts %i words into levels', async (size, levels) => {
  await createTestDatabase(createLibrary('a', size));
  expect(await generateLevelsForTag('a')).toBe(levels.length);
  // The second call finds the stored levels and must report the same number. With no levels stored
  // it cuts again and comes to 0 again.
  expect(await generateLevelsForTag('a')).toBe(levels.length);
  expect((await getLevelsForTag('a')).map(({ wordIds }) => wordIds.length)).toEqual(levels);
});

test('orders headwords by band, then from A to Z, with a boss every five levels', async () => {
  await createTestDatabase([
    { word: 'pear', band: 2, tags: ['a'] },
    { word: 'apple', band: 2, tags: ['a'] },
    { word: 'Zoo', band: 2, tags: ['a'] },
    { word: 'rare', band: 9, tags: ['a'] },
    { word: 'unknown', band: null, tags: ['a'] },
    { word: 'apples', isHeadword: false, tags: ['a'] },
    ...createLibrary('b', 120),
  ]);
  // Both calls can find the table empty and both insert, yet there must be one set of levels in
  // the end.
  await Promise.all([generateLevelsForTag('a'), generateLevelsForTag('a')]);
  // A null band sorts first in SQLite. Zoo comes after pear because case is ignored, and apples is
  // left out as it is no headword.
  expect(await getLevelsForTag('a')).toMatchObject([
    { wordIds: ['unknown', 'apple', 'pear', 'zoo', 'rare'] },
  ]);

  await generateLevelsForTag('b');
  const bosses = (await getLevelsForTag('b')).filter(({ isBoss }) => isBoss);
  // 120 words make levels 0 to 11, so the fifth and the tenth are bosses and index 12 is one past
  // the end.
  expect(bosses.map(({ levelIndex }) => levelIndex)).toEqual([4, 9]);
  expect(await getLevelByIndex('b', 10)).toMatchObject({ id: 'level_b_10', chapterIndex: 1 });
  expect(await getLevelByIndex('b', 12)).toBeNull();
  // The range for level 2 is -2 to 2, of which levels 0 to 2 exist: words 0 to 29.
  expect((await getBossLevelWordIds('b', 2)).at(-1)).toBe('b029');
  // Levels 5 to 9 hold words 50 to 99. Level 4, the boss before, is not included.
  const boss = await getBossLevelWordIds('b', 9);
  expect([boss.length, boss[0], boss.at(-1)]).toEqual([50, 'b050', 'b099']);
});

test('cuts a library that was empty before the import', async () => {
  await createTestDatabase();
  // A result of 0 must not be remembered for the tag, since the same tag is cut again after the
  // import.
  expect(await generateLevelsForTag('a')).toBe(0);
  await createTestDatabase(createLibrary('a', 10));
  expect(await generateLevelsForTag('a')).toBe(1);
});

test('gives the words of a level in order, with progress', async () => {
  await createTestDatabase([{ word: 'apple' }, { word: 'pear' }]);
  jest.spyOn(wordDetails, 'ensureWordDetails').mockResolvedValue();
  await updateWordProgress(USER, wordId('pear'), { status: 'learned' }, null);
  // An unknown id is skipped, and an id asked for twice comes back twice.
  const words = await getWordsByIds(['pear', 'gone', 'apple', 'pear'].map(wordId), USER);
  expect(words.map(({ id, progress }) => [id, progress?.status])).toEqual([
    ['pear', 'learned'],
    ['apple', undefined],
    ['pear', 'learned'],
  ]);
});

describe('the result of a level', () => {
  // 16:00 UTC is 00:00 on 11 March at UTC+8.
  const midnight = Date.parse('2026-03-10T16:00:00Z'); // in China
  const run = (changes: Partial<UserLevelProgress>) =>
    saveUserLevelProgress({
      userId: USER,
      tag: 'a',
      levelIndex: 0,
      stars: 1,
      flashCorrect: 9,
      flashTotal: 10,
      challengeCorrect: 7,
      challengeTotal: 10,
      comboMax: 4,
      score: 100,
      xpEarned: 10,
      weakWordIds: [],
      completedAt: midnight,
      updatedAt: midnight,
      ...changes,
    });

  beforeEach(() => createTestDatabase());

  test('keeps the best and the first completion, and takes the rest from the last run', async () => {
    const weakWordIds = ['pear' as WordId];
    await run({ stars: 2, xpEarned: 20, comboMax: 8, score: 300 });
    // Fewer stars than before, so this adds 5 XP and not 15. Together with the runs around it: 20
    // + 5 + 30 = 55.
    await run({ stars: 1, xpEarned: 15, completedAt: midnight + 1 });
    await run({ stars: 3, xpEarned: 30, flashCorrect: 5, weakWordIds, updatedAt: midnight + 2 });
    expect(await getUserLevelProgress(USER, 'a', 0)).toEqual({
      id: 'ulp_u1_a_0',
      userId: USER,
      tag: 'a',
      levelIndex: 0,
      stars: 3,
      flashCorrect: 5,
      flashTotal: 10,
      challengeCorrect: 7,
      challengeTotal: 10,
      comboMax: 8,
      score: 300,
      xpEarned: 55,
      weakWordIds,
      completedAt: midnight,
      updatedAt: midnight + 2,
    });
  });

  test('tells where the user stands', async () => {
    // One second into the new day, so that midnight itself is the start of today.
    jest.spyOn(Date, 'now').mockReturnValue(midnight + 1000);
    expect(await getCurrentLevelIndex(USER, 'a')).toBe(0);
    // A millisecond before midnight belongs to yesterday, so this is the one level missing from
    // today's count. The other three count, even the one without stars and the one of another tag.
    await run({ stars: 3, completedAt: midnight - 1 });
    await run({ levelIndex: 3 });
    // Without a star this level doesn't move the user on: the answer stays 3 + 1 = 4.
    await run({ levelIndex: 7, stars: 0 });
    await run({ tag: 'b', levelIndex: 9 });
    expect(await getCurrentLevelIndex(USER, 'a')).toBe(4);
    expect(await getTotalStarsForTag(USER, 'a')).toBe(4);
    expect(await getTodayCompletedLevels(USER)).toBe(3);
  });
});
