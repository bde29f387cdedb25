/*
 * Tests the root index from its building to the progress a user makes in a root. The words are
 * chosen so that a root can be large enough in the whole dictionary and too small in a library.
 * Each test opens its own database, and since finished builds are remembered by connection, none
 * of them sees the builds of another.
 */
import type { UserId } from '@/ids';

import {
  buildAllRootIndexes,
  buildRootIndex,
  getAllRoots,
  getRootById,
  getRootWords,
  searchRoots,
} from './rootIndex';
import { countRootProgress, getUserRootProgressList, updateUserRootProgress } from './rootProgress';
import {
  addTestWords,
  createTestDatabase,
  type TestWord,
  wordId,
} from './testing/createTestDatabase';
import { updateWordProgress } from './wordProgress';

const USER = 'u1' as UserId;
/**
 * Three spellings of "spect", in the root column or in the etymology, must fall together after
 * trimming and lower-casing. Library "a" has three of its words but only two of "port", one fewer
 * than a root needs.
 */
const WORDS: TestWord[] = [
  { word: 'respect', root: ' Spect ', tags: ['a'] },
  { word: 'inspect', etymology: { root: 'SPECT', rootMeaning: '看' }, tags: ['a'] },
  { word: 'aspect', root: 'spect', etymology: { rootMeaning: '看' }, tags: ['a'] },
  { word: 'spectator', root: 'spect' },
  { word: 'export', root: 'port', etymology: { rootMeaning: '搬' }, tags: ['a'] },
  { word: 'import', root: 'port', tags: ['a'] },
  { word: 'report', root: 'port' },
  { word: 'plain' },
];

test('groups the words of a root once they are three, for all words and for each library', async () => {
  const connection = await createTestDatabase(WORDS);
  // Text that cannot be parsed must not stop the build; with no root column either, the word is
  // just left out.
  await connection.execute("UPDATE words SET etymology = 'no JSON' WHERE word = 'plain'");
  await buildAllRootIndexes();
  expect(await getAllRoots()).toMatchObject([
    {
      root: 'spect',
      rootMeaning: null, // that of the first word
      wordCount: 4,
      wordIds: ['respect', 'inspect', 'aspect', 'spectator'],
    },
    { root: 'port', rootMeaning: '搬', wordCount: 3 },
  ]);
  expect(await getAllRoots('', 1)).toHaveLength(1);
  expect(await getAllRoots('a')).toMatchObject([{ root: 'spect', wordCount: 3 }]);
  // The search text is put in lower case and may stand anywhere in the root, so "OR" finds "port".
  expect((await searchRoots('OR')).map(({ root }) => root)).toEqual(['port']);
  // The percent sign is searched for as a plain character, not as a wildcard.
  expect(await searchRoots('%')).toEqual([]);
  expect(await searchRoots('port', 'a')).toEqual([]);
});

test('shares a running build and builds no index twice', async () => {
  await createTestDatabase(WORDS);
  // No tag and an empty tag name the same index. All three calls wait for one build and get its
  // number of roots; separate builds would store each root more than once.
  expect(await Promise.all([buildRootIndex(), buildRootIndex(''), buildRootIndex()])).toEqual([
    2, 2, 2,
  ]);
  expect(await buildRootIndex()).toBe(0);
  expect(await getAllRoots()).toHaveLength(2);
});

test('builds an index again that met an empty dictionary or failed', async () => {
  const connection = await createTestDatabase();
  // Nothing was found to index, so the build is not remembered as done and can run again once
  // words are there.
  expect(await buildRootIndex()).toBe(0);
  await addTestWords(connection, WORDS);
  // Moving the table away makes the write fail. The failed build must be forgotten, or the next
  // call would get the same rejected promise.
  await connection.execute('ALTER TABLE root_index RENAME TO moved');
  await expect(buildRootIndex()).rejects.toThrow('root_index');
  await connection.execute('ALTER TABLE moved RENAME TO root_index');
  expect(await buildRootIndex()).toBe(2);
});

test('lights a root when all of its words are learned, and puts it out again', async () => {
  await createTestDatabase(WORDS);
  await buildRootIndex();
  const [spect] = await searchRoots('spect');
  const learn = (word: string, status: 'learned' | 'mastered' | 'new') =>
    updateWordProgress(USER, wordId(word), { status }, null);
  await learn('respect', 'learned');
  await learn('inspect', 'mastered');
  await learn('aspect', 'learned');
  const counts = { rootId: spect!.id, totalCount: 4 };
  // Three of four words are known, and "mastered" counts as learned like "learned" itself.
  expect(await updateUserRootProgress(USER, spect!.id)).toMatchObject({
    ...counts,
    id: '',
    learnedCount: 3,
    isLit: false,
  });
  // A root in progress is listed too, not only a lit one.
  expect(await getUserRootProgressList(USER)).toHaveLength(1);
  await learn('spectator', 'learned');
  // Known without a look at the root itself.
  const counted = (await countRootProgress(USER)).get(spect!.id);
  // All four are counted although the stored progress was last updated at three.
  expect(counted).toEqual({ learnedCount: 4, isLit: true });
  await updateUserRootProgress(USER, spect!.id);
  const lit = [expect.objectContaining({ ...counts, learnedCount: 4, isLit: true })];
  expect(await getUserRootProgressList(USER)).toEqual(lit);
  // One word set back to "new" leaves three of four, so the light goes out.
  await learn('respect', 'new');
  expect(await updateUserRootProgress(USER, spect!.id)).toMatchObject({ isLit: false });

  const words = await getRootWords(spect!.id, USER);
  // Sorted by the word, not in the order in which the index holds them.
  expect(words.map(({ word, status }) => `${word} ${status}`)).toEqual([
    'aspect learned',
    'inspect mastered',
    'respect new',
    'spectator learned',
  ]);
  // An unknown root gives null or an empty list, not an error.
  expect(await updateUserRootProgress(USER, 'none')).toBeNull();
  expect([await getRootById('none'), await getRootWords('none', USER)]).toEqual([null, []]);
});
