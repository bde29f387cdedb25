import type { SentenceEvaluation } from '@/api/words';

import { findWord } from '../../dictionary';
import type { SentenceRequest } from '../types';
import { reviewText } from './review';

/** Scores a sentence that was written to practise one word. */
export function scoreWrittenSentence({ word, sentence }: SentenceRequest): SentenceEvaluation {
  const { corrected, tips, score } = reviewText({ text: sentence });
  const lemma = findWord(word)?.entry.word ?? word.toLowerCase();
  const isUsed = (sentence.match(/[\p{L}'-]+/gu) ?? []).some(
    (text) => text.toLowerCase() === word.toLowerCase() || findWord(text)?.entry.word === lemma,
  );
  const usageScore = isUsed ? score : 2;
  return {
    grammarScore: score,
    usageScore,
    naturalScore: score,
    overallScore: Math.min(usageScore, score),
    feedback: isUsed ? (tips ?? '没有发现错误。') : `句子里没有用到 ${word}，再试一次吧。`,
    improvedSentence: corrected,
  };
}
