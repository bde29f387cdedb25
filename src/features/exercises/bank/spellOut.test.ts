/*
 * Tests how patterns unfold, and that the translation items hold no leftovers of a pattern.
 */
import { EXERCISE_BANK } from './index';
import { spellOut } from './spellOut';

test('a pattern stands for every combination of its wordings', () => {
  expect(spellOut('{The/A} cat {sleeps/is asleep}.')).toEqual([
    'The cat sleeps.',
    'The cat is asleep.',
    'A cat sleeps.',
    'A cat is asleep.',
  ]);
  // The braces of the JSON itself stand beside quotes and brackets, so a brace or slash that
  // touches a letter comes from a pattern.
  expect(JSON.stringify(EXERCISE_BANK.translation)).not.toMatch(/\w[{}/]|[{}/]\w/);
});
