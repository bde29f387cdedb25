/*
 * Checks how written text is turned into the words to be spoken, in English and Chinese. The first
 * table compares the texts that splitIntoRuns gives, so it fixes both the wording and where one
 * run ends and the next begins. The second joins such runs again and compares the phones that
 * flite makes of them, and the last test bounds the length of a run.
 */
import { readPhones } from '../flite';
import { splitIntoRuns } from '../runs';

const read = (text: string) => splitIntoRuns(text).map((run) => run.text);

test.each([
  ['Dr. Jones met Mr. Smith.', ['Doctor Jones met Mister Smith.']],
  [
    'He lives in Oxford St. She likes St. Ives.',
    ['He lives in Oxford Street.', 'She likes Saint Ives.'],
  ],
  ['Apples, etc. are good, e.g. pears.', ['Apples, et cetera are good, for example pears.']],
  [
    'At 7 a.m. we left. At 9:05 p.m. He came.',
    ['At seven A M we left.', 'At nine oh five P M.', 'He came.'],
  ],
  ['Jan. 5, 2024', ['January fifth, twenty twenty four']],
  ['on 12 March 2003', ['on the twelfth of March, two thousand and three']],
  ['in the 1990s, 1990-2000', ['in the nineteen nineties, nineteen ninety to two thousand']],
  [
    '£5, $3.50, $1 or €2 million',
    ['five pounds, three dollars and fifty cents, one dollar or two million euros'],
  ],
  [
    '1,500 people ran 5 km at 20°C.',
    ['one thousand five hundred people ran five kilometres at twenty degrees Celsius.'],
  ],
  ['50% of 3.14', ['fifty percent of three point one four']],
  ['Mr. and Mrs. Smith, Ph.D. students', ['Mister and Missis Smith, P H D students']],
  [
    '3 + 4 = 7, but it is -5°C.',
    ['three plus four equals seven, but it is minus five degrees Celsius.'],
  ],
  ['Call 555-1234.', ['Call five five five, one two three four.']],
  ['我的电话是13800138000。', ['我的电话是幺三八零零幺三八零零零。']],
  ['有50%的人在7:30跑了5km。', ['有百分之50的人在7点半跑了5公里。']],
  ['今天气温-3℃，1/2的人在家。', ['今天气温零下3度，2分之1的人在家。']],
  ['他说 I got 50% off 很好', ['他说', 'I got fifty percent off', '很好']],
])('%s', (text, runs) => {
  expect(read(text)).toEqual(runs);
});

test.each([
  ['Dr. Jones', 'd aa k t er jh ow n z'],
  ['7 a.m.', 's eh v ax n ey eh m'],
  ['£5', 'f ay v p aw n d z'],
])('the voice makes the right sounds of %s', async (text, phones) => {
  // An input may give more than one run, so they are joined into one utterance; flite puts its
  // pause, pau, at both ends.
  expect(await readPhones(read(text).join(' '))).toBe(`pau ${phones} pau`);
});

test('a long sentence is spoken in parts that keep every word', () => {
  // 750 characters with commas, then words without any mark, 1749 in all after the trim: the
  // second stretch can only be cut between words.
  const text = `${'one two three four five, '.repeat(30)}${'word '.repeat(200)}`.trim();
  const parts = read(text);
  expect(Math.max(...parts.map(({ length }) => length))).toBeLessThanOrEqual(160);
  expect(parts.join(' ')).toBe(text);
});
