/*
 * Pins down the rules of a run: how results become a score, what an empty chapter yields, and
 * which steps wait for an answer. The last test uses a real chapter, so editing its steps or
 * scenes can change the expected values.
 */
import { getChapter } from '../data';
import {
  calculateScore,
  getSceneTransition,
  isDone,
  listSteps,
  type StepResult,
} from './scenarioRun';

// Third row: 2 of 3 right is 67, and the mean of 67, 80 and 85 is 77, two stars. With 60 for
// reading it is 69, just under the limit of 70, so one star.
test.each([
  [3, 85, [100, 80, 85, 88, 2]],
  [3, 60, [100, 80, 60, 80, 2]],
  [2, 85, [67, 80, 85, 77, 2]],
  [2, 60, [67, 80, 60, 69, 1]],
  [0, 60, [0, 80, 60, 47, 1]],
])('%i right answers and %i for reading aloud give %j', (right, read, expected) => {
  const results: StepResult[] = [
    ...[0, 1, 2].map((i) => ({
      stepId: `q${i}`,
      type: i === 0 ? ('listening' as const) : ('choice' as const),
      correct: i < right,
      selectedOptionId: 'a',
    })),
    { stepId: 'talk', type: 'conversation', score: 80 },
    { stepId: 'read', type: 'read_aloud', score: read },
  ];
  const score = calculateScore(Object.fromEntries(results.map((it) => [it.stepId, it])));
  // Object.values follows the order in which calculateScore writes its fields, so reordering them
  // there breaks this.
  expect(Object.values(score)).toEqual(expected);
});

test('a chapter without steps is done, and perfect', () => {
  expect(listSteps(undefined)).toEqual([]);
  expect(isDone(undefined, {})).toBe(true);
  expect(calculateScore({})).toMatchObject({ overall: 100, stars: 3 });
  expect(getSceneTransition([], 0)).toBeUndefined();
});

test('every scene is announced once, and only questions are waited for', () => {
  const steps = listSteps(getChapter('mia_school_ch1'));
  // Steps that begin no scene give an empty array, which flatMap drops.
  const scenes = steps.flatMap((_, i) => getSceneTransition(steps, i)?.id ?? []);
  expect([steps.length, scenes]).toEqual([25, ['ch1_s1', 'ch1_s2', 'ch1_s3', 'ch1_s4']]);
  expect(steps.filter(({ step }) => !isDone(step, {})).map(({ step }) => step.type)).toEqual([
    'choice',
    'listening',
    'conversation',
    'read_aloud',
    'choice',
  ]);
});
