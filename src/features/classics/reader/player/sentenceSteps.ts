/*
 * Finds the sentence before or after a place, across paragraphs and over those that have none.
 */
import type { ClassicsParagraph } from '@/api/classics';

import type { SentencePlace } from '../chapterPlayer';

type Paragraphs = readonly Pick<ClassicsParagraph, 'englishSentences'>[];

/** None where a paragraph isn't cut into sentences: it can't be heard. */
export const countSentences = (paragraph: Paragraphs[number] | undefined): number =>
  paragraph?.englishSentences?.length ?? 0;

export function findNextSentence(
  paragraphs: Paragraphs,
  { paraIdx, sentIdx }: SentencePlace,
): SentencePlace | null {
  if (sentIdx + 1 < countSentences(paragraphs[paraIdx])) return { paraIdx, sentIdx: sentIdx + 1 };
  // With 2, 0 and 1 sentences, 0.1 is followed by 2.0; after 2.0 comes null.
  const next = paragraphs.findIndex((each, i) => i > paraIdx && countSentences(each) > 0);
  return next < 0 ? null : { paraIdx: next, sentIdx: 0 };
}

export function findPreviousSentence(
  paragraphs: Paragraphs,
  { paraIdx, sentIdx }: SentencePlace,
): SentencePlace | null {
  if (sentIdx > 0) return { paraIdx, sentIdx: sentIdx - 1 };
  // Searches from the end for the nearest earlier paragraph and enters it at its last sentence:
  // before 2.0 comes 0.1.
  const previous = paragraphs.findLastIndex((each, i) => i < paraIdx && countSentences(each) > 0);
  return previous < 0
    ? null
    : { paraIdx: previous, sentIdx: countSentences(paragraphs[previous]) - 1 };
}
