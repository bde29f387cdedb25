import { toUsualMarks } from '@/toUsualMarks';

/** What two answers must have in common to count as the same: the letters, not capitals, punctuation or spaces. */
export const normalize = (text: string): string =>
  toUsualMarks(text)
    // Between two words a mark without a space parts them, too.
    .replace(/(?<=\p{L})[,!?;:。、](?=\p{L})/gu, ' ')
    .toLowerCase()
    .replace(/[.,!?;:'"。、“”«»《》〈〉「」『』【】·]/g, '')
    .replace(/\s+/g, ' ')
    .trim();

export const isTranslation = (
  text: string,
  answer: string,
  acceptableAnswers: readonly string[] = [],
): boolean => [answer, ...acceptableAnswers].map(normalize).includes(normalize(text));

export interface ComparedWord {
  /** As the sentence writes it. */
  word: string;
  isCorrect: boolean;
}

/** Whether each word of the sentence stands at its place in the learner's text. */
export function compareWords(userText: string, sentence: string): ComparedWord[] {
  const given = toWords(normalize(userText));
  const written = toWords(sentence).filter(normalize);
  return toWords(normalize(sentence)).map((word, at) => ({
    word: written[at] ?? word,
    isCorrect: given[at] === word,
  }));
}

const toWords = (text: string) => text.split(/\s+/).filter(Boolean);
