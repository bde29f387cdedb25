/*
 * Checks which sentence each of two meanings gets, by translation, by part of speech or as a
 * leftover.
 */
import { placeSentences } from './placeSentences';

const meanings = [['n.', '书；书籍'] as const, ['v.', '预订；预约'] as const].map(([pos, cn]) => ({
  pos,
  cn,
  en: null,
  register: null,
}));
const reading = { en: 'She reads a book every week.', cn: '她每周读一本书。' };
const booking = { en: 'Did you book a table?', cn: '你预订餐桌了吗？' };
/**
 * This translation holds no sense of either meaning, so the sentence falls to the first one,
 * though it shows the verb.
 */
const free = { en: 'Please book early.', cn: '请早点订位。' };
/**
 * With a part of speech the translation no longer matters, and the first meaning stays empty.
 */
const told = { ...free, pos: 'v.' };

test.each([
  [
    [booking, reading],
    [reading, booking],
  ],
  [[booking], [null, booking]],
  [[free], [free, null]],
  [[told], [null, told]],
  [[], [null, null]],
])('each meaning gets the sentence that shows it %#', (sentences, placed) => {
  const result = placeSentences({ meanings, sentences });
  expect(result.map(({ sentence }) => sentence)).toEqual(placed);
});
