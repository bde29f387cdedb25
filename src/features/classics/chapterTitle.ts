import type { Language } from '@/i18n';

const ROMAN = '[ivxlcdm]+';
const NUMBER = new RegExp(
  `^(?:(?:chapter|stave|book|part|act|scene)\\s+)?(?:${ROMAN}|\\d+)\\.?$`,
  'i',
);

/** Words of the seven letters, such as "Mild", count as numbers too. */
const isNumericOnly = (title: string) => NUMBER.test(title.trim());

/** The English heading of a chapter, whose title may be only a number. */
export function formatChapterTitle(
  title: string,
  chapterNumber: number,
  language: Language = 'en',
): string {
  if (!isNumericOnly(title)) return title;
  return language === 'zh-CN' ? `第 ${chapterNumber} 章` : `Chapter ${chapterNumber}`;
}

/** The Chinese heading; the English title where there is no other. */
export const formatChapterTitleZh = (
  titleZh: string | null | undefined,
  title: string,
  chapterNumber: number,
): string => (titleZh?.trim() ? titleZh : formatChapterTitle(title, chapterNumber, 'zh-CN'));
