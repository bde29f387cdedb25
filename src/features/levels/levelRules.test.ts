import type { UserLevelProgress, WordLevel } from '@/database';
import type { WordId } from '@/ids';
import type { LevelResult } from '@/navigation/records';

import { calcBossXP, calcStars, calcXP } from './levelRules';
import {
  findKnownLevels,
  getNextLevelIndex,
  getReachedLevelIndex,
  toLevelNodes,
} from './map/levelNodes';

test.each([
  [0, 0, 0],
  [0, 5, 1],
  [6, 9, 1],
  [7, 10, 2],
  [8, 9, 2],
  [9, 10, 3],
])('%i of %i right answers earn %i stars', (correct, total, stars) => {
  expect(calcStars(correct, total)).toBe(stars);
});

const result = (comboMax: number, learnedCount = 10) =>
  ({ learnedCount, stage2Correct: 9, stage3Correct: 6, comboMax }) as LevelResult;

test('the first clear pays for words, answers and a long row; later ones a little', () => {
  const bonuses = [2, 3, 4, 5, 7, 8].map((combo) => calcXP(result(combo), true) - 51);
  expect(bonuses).toEqual([0, 5, 5, 10, 10, 15]);
  expect(calcBossXP(result(6), true)).toBe(122);
  expect([calcXP(result(8, 0), true), calcBossXP(result(8, 0), true)]).toEqual([0, 0]);
  expect([calcXP(result(8, 0), false), calcBossXP(result(8), false)]).toEqual([5, 10]);
});

const levels = Array.from(
  { length: 12 },
  (_, levelIndex) =>
    ({ levelIndex, isBoss: (levelIndex + 1) % 5 === 0, wordIds: [`w${levelIndex}`] }) as WordLevel,
);

/** "3" to "0" are the stars of a level's record, "." has none, "k": all its words were known, "w": they are by now. */
const readRecords = (text: string) =>
  [...text].flatMap((sign, levelIndex): UserLevelProgress[] => {
    if (sign === '.' || sign === 'w') return [];
    const challengeTotal = sign === 'k' ? 0 : 18;
    const flashCorrect = sign === 'k' ? 0 : 10;
    const stars = Number(sign) || 0;
    return [
      { levelIndex, stars, flashTotal: 10, flashCorrect, challengeTotal } as UserLevelProgress,
    ];
  });

test.each([
  ['nothing played', '', 'cLLLLLLLLLLL', 0],
  ['a level left out', '3.2', 'XcXcLLLLLLLL', 3],
  ['a boss with one star', '33331', 'XXXXXLLLLLLL', 4],
  ['a boss with two', '33332', 'XXXXXcLLLLLL', 5],
  ['a boss beaten badly after all', '333311', 'XXXXXLcLLLLL', 6],
  ['every word known from the start', 'kk', 'cccLLLLLLLLL', 2],
  ['words learned on another device, a boss among them', 'wwwwww', 'cccccccLLLLL', 6],
])('the map after %s', (_, records, statuses, next) => {
  const rows = readRecords(records);
  const progress = new Map(rows.map((row) => [row.levelIndex, row]));
  const starred = Math.max(0, ...rows.map((row) => (row.stars ? row.levelIndex + 1 : 0)));
  const words = [...records].flatMap((sign, index) =>
    sign === 'w' ? [`w${index}` as WordId] : [],
  );
  const known = findKnownLevels(levels, new Set(words));
  const current = getReachedLevelIndex(starred, rows, known);
  const signs = { completed: 'X', current: 'c', locked: 'L' };
  const nodes = toLevelNodes(levels, progress, current, known);
  expect(nodes.map(({ status }) => signs[status]).join('')).toBe(statuses);
  expect(getNextLevelIndex(levels, progress, current, known)).toBe(next);
});
