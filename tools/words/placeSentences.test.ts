import { placeSentences } from './placeSentences';

const meanings = ['书；书籍', '预订；预约'].map((cn) => ({
  pos: '',
  cn,
  en: null,
  register: null,
}));
const reading = { en: 'She reads a book every week.', cn: '她每周读一本书。' };
const booking = { en: 'Did you book a table?', cn: '你预订餐桌了吗？' };
const free = { en: 'Please book early.', cn: '请早点订位。' };

test.each([
  [
    [booking, reading],
    [reading, booking],
  ],
  [[booking], [null, booking]],
  [[free], [free, null]],
  [[], [null, null]],
])('each meaning gets the sentence that shows it %#', (sentences, placed) => {
  const result = placeSentences({ meanings, sentences });
  expect(result.map(({ sentence }) => sentence)).toEqual(placed);
});
