/*
 * Checks both chapter headings against the same titles.
 */
import { formatChapterTitle, formatChapterTitleZh } from './chapterTitle';

it.each([
  ['XIV.', null, 'Chapter 14', '第 14 章'],
  [' 12 ', '  ', 'Chapter 14', '第 14 章'],
  ['Scene iv', undefined, 'Chapter 14', '第 14 章'],
  ['Mild', '', 'Chapter 14', '第 14 章'],
  ['Stave One', '', 'Stave One', 'Stave One'],
  ['Chapter 2 3', '', 'Chapter 2 3', 'Chapter 2 3'],
  ['The Storm', '暴风雨', 'The Storm', '暴风雨'],
])('heads the 14th chapter, "%s" and "%s"', (title, titleZh, english, chinese) => {
  // The number comes from the argument, not the title, so " 12 " still becomes Chapter 14; "Stave
  // One" holds no numeral and stays.
  expect(formatChapterTitle(title, 14)).toBe(english);
  expect(formatChapterTitleZh(titleZh, title, 14)).toBe(chinese);
});
