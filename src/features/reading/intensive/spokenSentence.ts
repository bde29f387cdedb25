import type { IntensiveArticle } from '@/api/reading';

export interface SpokenSentence {
  /** The sound in which it is spoken or explained. */
  messageId: string;
  paragraphIndex: number;
  sentence: string;
}

export const getArticleAudioId = (articleId: string) => `full_${articleId}`;
export const getExplanationAudioId = (articleId: string) => `explanation_${articleId}`;

/** The sentence that a sound speaks or explains at a moment; null where nothing new is to be lit. */
export function findSpokenSentence(
  { audioTimestamps = [], explanationMapping = [] }: IntensiveArticle,
  messageId: string,
  positionMs: number,
): SpokenSentence | null {
  const hasBegun = ({ startMs }: { startMs: number }) => startMs <= positionMs;
  if (messageId.startsWith('explanation_')) {
    const entry = explanationMapping.findLast(hasBegun);
    return entry?.englishSentence
      ? { messageId, paragraphIndex: entry.paragraphIndex, sentence: entry.englishSentence }
      : null;
  }
  const entry = audioTimestamps.findLast(hasBegun);
  return entry
    ? { messageId, paragraphIndex: entry.paragraphIndex, sentence: entry.sentence }
    : null;
}

export const isSameSentence = (a: SpokenSentence, b: SpokenSentence | null): boolean =>
  a.messageId === b?.messageId &&
  a.paragraphIndex === b.paragraphIndex &&
  a.sentence === b.sentence;
