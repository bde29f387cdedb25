export interface Run {
  text: string;
  language: 'zh' | 'en';
}

const SENTENCE_END = /(?<=[。！？；\n])|(?<=[.!?])\s+/;
const CHINESE_OR_OTHER = /[^A-Za-z]*\p{Script=Han}[^A-Za-z]*|[^\p{Script=Han}]+/gu;

/** What is spoken in one go: one sentence, and of it one script, as no voice can read the other's. */
export const splitIntoRuns = (text: string): Run[] =>
  text
    .split(SENTENCE_END)
    .flatMap((sentence) => sentence.match(CHINESE_OR_OTHER) ?? [])
    .filter((run) => /[\p{L}\p{N}]/u.test(run))
    .map((run) => ({ text: run.trim(), language: /\p{Script=Han}/u.test(run) ? 'zh' : 'en' }));
