/*
 * Pins down what the comparison forgives, such as case and apostrophes, and what it does not.
 */
import { compareSentences } from './compareSentences';

it.each([
  ['Hello,  World! ', 'hello world.', true],
  ['dont', "Don't", true],
  ['well known', 'well-known', false],
  ['the cat sat', 'The cat sat down.', false],
  ['5 apples', 'Five apples.', false],
])('"%s" for "%s": %s', (typed, expected, isRight) => {
  expect(compareSentences(typed, expected)).toBe(isRight);
});
