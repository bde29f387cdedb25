/*
 * Turns answered drills into results and counts them. A spoken drill is judged against its word
 * and trained sound and becomes a SpeakResult; a listening drill keeps only whether it was right.
 * The drillType field tells the two apart, and both the filter for spoken results and the
 * listening tally rest on it.
 */
import type { PronunciationResult } from '@/api/speech';
import type { PhonemeWord } from '@/data/phonemeRecords';

import { judgeSpeak } from '../judging/judgeSpeak';
import type { AssessedPhoneme } from '../judging/phonemeLabels';
import type { SpeakDrill } from './generateSessionDrills';

export interface SpeakResult {
  drillType: 'speak';
  word: PhonemeWord;
  /** Of the whole word; 0 when it was another one. */
  accuracyScore: number;
  /** Of the trained sound; likewise. */
  targetPhonemeScore: number;
  allPhonemes: readonly AssessedPhoneme[];
}

export interface ListeningResult {
  drillType: 'listen_identify' | 'same_different';
  correct: boolean;
}

/** One answered drill. */
export type DrillResult = SpeakResult | ListeningResult;

/**
 * As a type guard it also narrows in filter, which then gives SpeakResult[] without a cast.
 */
export const isSpoken = (result: DrillResult): result is SpeakResult =>
  result.drillType === 'speak';

export const judgeDrill = (
  { word: { word, phonetic }, targetPhoneme }: SpeakDrill,
  assessment: PronunciationResult,
) => judgeSpeak(assessment, word, targetPhoneme.symbol, phonetic);

export function buildSpeakResult(drill: SpeakDrill, assessment: PronunciationResult): SpeakResult {
  // When another word was said, both scores drop to 0 whatever the assessment gave, but the judged
  // phonemes are kept.
  const { wordMatched, targetScore, phonemes } = judgeDrill(drill, assessment);
  return {
    drillType: 'speak',
    word: drill.word,
    accuracyScore: wordMatched ? assessment.accuracyScore : 0,
    targetPhonemeScore: wordMatched ? targetScore : 0,
    allPhonemes: phonemes,
  };
}

/** The listening drills and how many of them were right; null without any. */
export function tallyListening(results: readonly DrillResult[]) {
  const listening = results.filter((result) => !isSpoken(result));
  // Null rather than 0 of 0, so a session of speaking only isn't taken for one with every answer
  // wrong.
  if (listening.length === 0) return null;
  return {
    totalCount: listening.length,
    correctCount: listening.filter(({ correct }) => correct).length,
  };
}
