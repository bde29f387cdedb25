/*
 * Checks that contractions lead to the entry of their first word, with straight or curly
 * apostrophes, and that plain words get no remark.
 */
import { lookUp } from './lookUp';

it.each([
  ["she'll", 'she', 'she will 的缩写'],
  ['Won’t', 'will', 'will not 的缩写'],
  ["isn't", 'is', 'is not 的缩写'],
  ["I'm", 'I', 'I am 的缩写'],
  ['shell', 'shell', null],
])('finds what stands in a text: %s', (text, lemma, notes) => {
  expect(lookUp(text)).toMatchObject({ found: true, lemma, notes });
});

it('finds no words that do not exist', () => {
  expect(lookUp("zorp'll").found).toBe(false);
  expect(lookUp("'ll").found).toBe(false);
});
