/*
 * Checks how placed words are matched with a bank that holds one of its words twice.
 */
import { findUsedChips } from './findUsedChips';

it.each([
  [['the'], [true, false, false]],
  [
    ['the', 'the'],
    [true, false, true],
  ],
  [
    ['cat', 'the'],
    [true, true, false],
  ],
])('with %j in the answer, the earliest equal words of the bank are used', (placed, used) => {
  expect(findUsedChips(['the', 'cat', 'the'], placed)).toEqual(used);
});
