/*
 * Checks the way from a chapter's paragraphs to pages: expandToFrames makes the frames,
 * estimateFrameHeight sizes them, paginate fills pages, and the two find functions look places up
 * again. Heights are worked out from text lengths alone, so en and zh make texts of an exact
 * length and nothing has to be drawn.
 */
import type { ClassicsParagraph } from '@/api/classics';

import {
  estimateFrameHeight,
  expandToFrames,
  findPageIndexForPara,
  findPageIndexForSentence,
  paginate,
} from './pagination';

const en = (length: number) => 'e'.repeat(length);
const zh = (length: number) => '中'.repeat(length);
const WIDTH = 327; // 38 English or 20 Chinese characters a line

it('takes sentences where there are any, and whole paragraphs elsewhere', () => {
  // The cases are a translation list that is too short, an empty sentence list, a string where a
  // list belongs, and no translations at all. A sentence without a translation gets null, while a
  // whole paragraph keeps translationZh as it is, even undefined.
  const frames = expandToFrames([
    { index: 3, text: 'A. B.', englishSentences: ['A.', 'B.'], sentenceTranslations: ['甲。'] },
    { index: 7, text: 'C.', translationZh: '丙。', englishSentences: [] },
    { index: 9, text: 'D.', englishSentences: 'D.' as unknown as string[] },
    { index: 12, text: 'E.', englishSentences: ['E.'] },
  ]);
  expect(
    frames.map((frame) => [
      frame.paraArrayIdx,
      frame.paraDbIndex,
      frame.kind === 'sentence' ? frame.sentIdx : frame.kind,
      frame.zhText,
    ]),
  ).toEqual([
    [0, 3, 0, '甲。'],
    [0, 3, 1, null],
    [1, 7, 'paragraph', '丙。'],
    [2, 9, 'paragraph', undefined],
    [3, 12, 0, null],
  ]);
});

it.each([
  ['original', [106, 90, 106]],
  ['chinese', [46, 60, 46]],
  ['bilingual', [146, 136, 146]],
] as const)('estimates heights: %s', (readMode, heights) => {
  // 100 English characters take 3 lines: 3 * 30 = 90, and 16 more where a paragraph ends. A
  // missing translation still counts as one line, hence 30 + 16 = 46.
  const sentences = [en(100), en(100)];
  const [paragraph, first, last] = expandToFrames([
    { index: 1, text: en(100) },
    { index: 2, text: '', englishSentences: sentences, sentenceTranslations: [zh(30)] },
  ]);
  expect(
    [paragraph, first, last].map((frame) => estimateFrameHeight(frame!, readMode, WIDTH)),
  ).toEqual(heights);
  const translated = { ...last!, zhText: zh(30) };
  // 3 * 28 + 2 * 22 + 8 + 32 = 168.
  expect(estimateFrameHeight(translated, 'bilingual', WIDTH)).toBe(168);
  // Width 9 would give one character a line, but 20 is the least: 40 characters make 2 lines, 60 +
  // 16 = 76.
  expect(estimateFrameHeight({ ...paragraph!, enText: en(40) }, 'original', 9)).toBe(76);
});

it('fills the pages in order, with room for the heading on the first', () => {
  /** A whole paragraph of this height in "original". */
  const ofHeight = (height: number, i: number): ClassicsParagraph => ({
    index: i + 1,
    text: en(((height - 16) / 30) * 38),
  });
  // 196, 196, 106 and 286 high.
  const frames = expandToFrames([196, 196, 106, 286].map(ofHeight));
  // The second page has 302 - 196 = 106 left, which the third paragraph fills exactly; an equal
  // height still fits.
  const pages = paginate(frames, 'original', 302, WIDTH);
  expect(pages.map((page) => page.frames.map(({ paraDbIndex }) => paraDbIndex))).toEqual([
    [1],
    [2, 3],
    [4],
  ]);
  expect(pages[1]).toMatchObject({ pageIndex: 1, startParaArrayIdx: 1, endParaArrayIdx: 2 });
  expect([0, 1, 2, 3, 9].map((place) => findPageIndexForPara(pages, place))).toEqual([
    ...[0, 1, 1, 2, 2],
  ]);
  // A frame higher than the page isn't cut or dropped but gets a page of its own.
  expect(paginate(frames, 'original', 50, WIDTH)).toHaveLength(4);
  expect(paginate([], 'original', 400, WIDTH)).toEqual([]);
  expect(findPageIndexForPara([], 3)).toBe(0);
});

it('lets a paragraph go on over the page', () => {
  const frames = expandToFrames([{ index: 1, text: '', englishSentences: ['A.', 'B.', 'C.'] }]);
  // The heading takes all 80 of the first page, yet a page gets its first frame regardless. The
  // second page holds 30 + 46 = 76.
  const pages = paginate(frames, 'original', 80, WIDTH);
  expect(pages.map((page) => page.frames.length)).toEqual([1, 2]);
  expect(findPageIndexForPara(pages, 0)).toBe(0);
  expect(findPageIndexForSentence(pages, 0, 2)).toBe(1);
  // Sentence 7 is on no page, so the first page of its paragraph is given.
  expect(findPageIndexForSentence(pages, 0, 7)).toBe(0);
});
