/*
 * Pins down how forgiving the two judges are: isTranslation accepts or rejects a whole text, while
 * compareWords reports on each word by its place.
 */
import { compareWords, isTranslation } from './judgeSentence';

const PARK = 'I went to the park yesterday.';

// Marks, capitals, widths and extra spaces may differ, but words may not: "dont" passes for
// "don't" since the apostrophe is dropped, while "do not" fails because contractions aren't
// expanded.
test.each([
  ['i went to the park yesterday', PARK, true],
  [' I went to the park, yesterday!! ', PARK, true],
  ['I went  to the park yesterday', PARK, true],
  ['I went to the park yesterday。', PARK, true],
  ['Ｉ　went to the park，yesterday．', PARK, true],
  ['“I went to the park yesterday！”', PARK, true],
  ['I went to park yesterday。', PARK, false],
  ['dont', "don't", true],
  ['don’t', "don't", true],
  ['do not', "don't", false],
])('%j for %j', (text, answer, expected) => {
  expect(isTranslation(text, answer)).toBe(expected);
});

test('accepts the other translations of a sentence', () => {
  expect(isTranslation('Do not!', "Don't!", ['Stop!', 'Do not.'])).toBe(true);
});

// The second column joins the words found right, spelled as in the sentence.
test.each([
  ['the cat is sleeping on the sofa and more', 'The cat is sleeping on the sofa.'],
  ['The cat sleeping on the sofa', 'The cat'],
  ['The  cat is　sleeping，on the sofa。', 'The cat is sleeping on the sofa.'],
  ['', ''],
])('finds in the dictation %j the right words %j', (text, expected) => {
  const compared = compareWords(text, 'The cat is sleeping on the sofa.');
  // One entry for each of the sentence's seven words, however many were given, even none.
  expect(compared).toHaveLength(7);
  const right = compared.filter(({ isCorrect }) => isCorrect);
  expect(right.map(({ word }) => word).join(' ')).toBe(expected);
});
