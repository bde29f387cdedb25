/*
 * Checks the numbers on the word home: the counts against a test database filled by each case,
 * then the percentage label and the recommended libraries as pure functions from input to output.
 */
import { updateWordProgress } from '@/database';
import { createTestDatabase, wordId } from '@/database/testing/createTestDatabase';
import type { UserId } from '@/ids';

import { loadWordHome } from './loadWordHome';
import { masteryShare } from './masteryShare';
import { recommendLibraries } from './recommendLibraries';

jest.mock('@/services/reminders', () => ({}));

it('counts what is left to learn and to review in the current library only', async () => {
  const userId = 'u1' as UserId;
  const names = ['a', 'b', 'c', 'd', 'e', 'f'];
  await createTestDatabase([
    ...names.map((word) => ({ word, tags: ['四级'] })),
    { word: 'other', tags: ['六级'] },
  ]);
  const mark = (word: string, status: 'learned' | 'mastered', isSkipped: 0 | 1 = 0) =>
    updateWordProgress(userId, wordId(word), { status, isSkipped }, null);
  // Of the six words, a and b are learned, c and d mastered, e and f untouched, hence 6 - 2 - 2 =
  // 2 unlearned. The skipped d still counts as mastered, and "other" must not show up anywhere.
  await mark('a', 'learned');
  await mark('b', 'learned');
  await mark('c', 'mastered');
  await mark('d', 'mastered', 1);
  await mark('other', 'learned');
  expect(await loadWordHome(userId, '四级')).toEqual({
    currentLibrary: {
      tag: '四级',
      totalCount: 6,
      learnedCount: 2,
      masteredCount: 2,
      skippedCount: 1,
    },
    cta: { unlearnedCount: 2, practiceCount: 2 },
    favoriteCount: 0,
    difficultCount: 0,
  });
  // Without a library the counts are zero rather than missing.
  expect(await loadWordHome(userId, null)).toMatchObject({
    currentLibrary: null,
    cta: { unlearnedCount: 0, practiceCount: 0 },
  });
});

// 1 of 200 is 0.5 %, which must not look like nothing; 199 of 200 is 99.5 % and rounds up. An
// empty library gives "0", not a division by zero.
it.each([
  [1, 200, '<1'],
  [199, 200, '100'],
  [2, 200, '1'],
  [0, 200, '0'],
  [0, 0, '0'],
])('shows %d of %d mastered words as %s%%', (mastered, total, share) => {
  expect(masteryShare(mastered, total)).toBe(share);
});

it.each([
  ['B1', ['高中', '四级']],
  ['C2', ['GRE', '托福']],
  ['B2+ 高级', ['六级', '考研']],
  ['C2+', ['GRE', '托福']],
  ['B1 进阶', ['高中', '四级']],
  ['', []],
  [undefined, []],
])('recommends for the level %j the libraries %j', (level, tags) => {
  expect(recommendLibraries(level)).toEqual(tags);
});
