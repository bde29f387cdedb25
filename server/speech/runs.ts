import { wordChinese } from './wording/chinese';
import { wordEnglish } from './wording/english';

export interface Run {
  text: string;
  language: 'zh' | 'en';
}

const CHINESE_OR_OTHER = /[^A-Za-z]*\p{Script=Han}[^A-Za-z]*|[^\p{Script=Han}]+/gu;
const SENTENCE_END = /(?<=[。！？；\n])|(?<=[.!?]["”’)]?)\s+/;
/** Everybody waits while one run is made: about ten seconds of speech at most. */
const LONGEST = 160;
const PAUSE = /(?<=[,;:，、：])/;

/**
 * What is spoken in one go: one sentence, or a part of a long one, and of it one script, as no voice can
 * read the other's. Numbers and abbreviations are written out first: their full stops end no sentence.
 */
export const splitIntoRuns = (text: string): Run[] =>
  (wordChinese(text).match(CHINESE_OR_OTHER) ?? []).flatMap((part) => {
    const language = /\p{Script=Han}/u.test(part) ? 'zh' : 'en';
    return (language === 'en' ? wordEnglish(part) : part)
      .split(SENTENCE_END)
      .flatMap((sentence) => cut(sentence, LONGEST))
      .filter((run) => /[\p{L}\p{N}]/u.test(run))
      .map((run): Run => ({ text: run.trim(), language }));
  });

/** At commas where there are some, else between words, else anywhere. */
function cut(text: string, longest: number): string[] {
  const parts: string[] = [''];
  for (const phrase of text.split(PAUSE))
    for (const piece of phrase.length > longest ? pieces(phrase, longest) : [phrase])
      if (parts.at(-1)!.length + piece.length <= longest) parts[parts.length - 1] += piece;
      else parts.push(piece);
  return parts;
}

const pieces = (text: string, longest: number) =>
  text.match(new RegExp(String.raw`.{1,${longest}}(?=\s|$)|.{1,${longest}}`, 'gsu')) ?? [];
