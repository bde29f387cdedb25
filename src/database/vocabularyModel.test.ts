/*
 * Checks the vocabulary model against values worked out by hand: the ability estimated from
 * answers, its standard error, its conversion into bands and sizes, and the draw of the next band.
 * The level table and the shuffling of lists are tested here as well.
 */
import { shuffleArray } from '@/shuffleArray';

import { getVocabularyLevelInfo } from './vocabularyLevels';
import {
  calculateStandardError,
  difficultyToBncLevel,
  estimateTheta,
  selectOptimalBncLevel,
  thetaToVocabulary,
} from './vocabularyModel';

// The draw test replaces `Math.random`; left in place, its fixed value would give the shuffle test
// the same order each time.
afterEach(() => jest.restoreAllMocks());

// The columns are the sum of difficulties, the answers, the right ones and the expected ability.
// Three wrong of four have a mean difficulty of -1 and odds of 1 to 3, hence -1 - ln 3. Ten right
// of ten would give infinity; the expected ln 19 corresponds to 9.5 of ten.
test.each([
  ['nothing answered', 0, 0, 0, -2.25],
  ['one right answer', -1.5, 1, 1, -1.5],
  ['one wrong answer', -1.5, 1, 0, -1.5],
  ['ten right at difficulty 0', 0, 10, 10, Math.log(19)],
  ['above the scale', 0, 11, 11, 3],
  ['three wrong of four', -4, 4, 1, -1 - Math.log(3)],
  ['below the scale', -30, 10, 0, -3.225],
])('estimates the ability: %s', (_, difficultySum, answered, correct, theta) => {
  expect(estimateTheta(difficultySum, answered, correct)).toBeCloseTo(theta, 10);
});

// An answer tells most when its difficulty equals the ability, and then adds 1/4: 64 of them add
// up to 16, and 1 / √16 is 0.25.
test('needs 65 answers for a standard error below 0.25, at the best', () => {
  expect(calculateStandardError(0, [])).toBe(Infinity);
  expect(calculateStandardError(1, Array<number>(64).fill(1))).toBe(0.25);
  expect(calculateStandardError(1, Array<number>(65).fill(1))).toBeLessThan(0.25);
});

test('turns an ability into a band and a vocabulary size, within the scale', () => {
  expect([0.125, -3.5, 9].map(difficultyToBncLevel)).toEqual([14, 1, 25]);
  const sizes = [-5, -3.225, -2.25, 0, 1.75, 3, 4].map(thetaToVocabulary);
  expect(sizes).toEqual([100, 100, 4000, 13000, 20000, 25000, 25000]);
});

test('draws the next band from the target and its neighbours', () => {
  const random = jest.spyOn(Math, 'random');
  const draw = (theta: number) =>
    [0, 0.34, 0.99].map((value) => {
      // The three values lie in different thirds of the range from 0 to 1, so each picks another
      // of the three candidates.
      random.mockReturnValue(value);
      return selectOptimalBncLevel(theta);
    });
  expect(draw(0)).toEqual([12, 13, 14]);
  // At either end of the scale the neighbour beyond it is replaced by the outermost band, which
  // therefore appears twice.
  expect(draw(3)).toEqual([24, 25, 25]);
  expect(draw(-3.225)).toEqual([1, 1, 2]);
});

test.each([
  [-1, 'A1', 0, 'A2'],
  [0, 'A1', 0, 'A2'],
  [2000, 'A2', 0, 'B1'],
  [2750, 'A2', 0.5, 'B1'],
  [12999, 'C2', 2999 / 3000, 'C2+'],
  [20000, 'C2+', 1, undefined],
  [25000, 'C2+', 1, undefined],
])('places %i words in a level', (size, level, progress, next) => {
  const info = getVocabularyLevelInfo(size);
  expect(info).toMatchObject({ level, progress });
  // On the last level `nextLevel` is null, and the optional chaining turns that into the undefined
  // of the table.
  expect(info.nextLevel?.name).toBe(next);
});

test('shuffles a copy into every order alike', () => {
  const list = [1, 2, 3];
  const counts = new Map<string, number>();
  for (let i = 0; i < 6000; i++) {
    const order = shuffleArray(list).join('');
    counts.set(order, (counts.get(order) ?? 0) + 1);
  }
  expect(list).toEqual([1, 2, 3]);
  expect(counts.size).toBe(6);
  // The bound lies nearly seven standard deviations below the mean, so chance alone will hardly
  // ever fail this test.
  expect(Math.min(...counts.values())).toBeGreaterThan(800); // 1000 each, 29 the standard deviation
});
