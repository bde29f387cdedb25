import type { PronunciationResult } from '@/api/speech';
import { levenshtein } from '@/data/levenshtein';
import { TRANSCRIPTIONS } from '@/data/phonemes';
import { parseIPAToPhonemes } from '@/data/phonemes/tokens';

import { type AssessedPhoneme, fillEmptyPhonemes, isPhonemeMatch } from './phonemeLabels';

export const SPEAK_PASS_SCORE = 60;

export interface SpeakJudgement {
  /** "phoneme_off": the right word, but the trained sound wasn't right. */
  outcome: 'wrong_word' | 'phoneme_off' | 'passed';
  wordMatched: boolean;
  heardText: string;
  /** Of the trained sound; 0 when the assessment doesn't have it. */
  targetScore: number;
  hasTargetScore: boolean;
  passed: boolean;
  /** All sounds of the word. */
  phonemes: readonly AssessedPhoneme[];
}

/** Whether a spoken word was the right one, and how well its trained sound was said. */
export function judgeSpeak(
  result: PronunciationResult | null,
  word: string,
  targetSymbol: string,
  transcription: string,
): SpeakJudgement {
  const heardText = result?.recognizedText?.trim() ?? '';
  // Words that were added have no sounds.
  const said = result?.words?.find((entry) => entry.phonemes?.length);
  const phonemes = fillEmptyPhonemes(said?.phonemes ?? [], transcription);
  const target = phonemes.find(({ phoneme }) => isPhonemeMatch(phoneme, targetSymbol));
  const targetScore = target?.accuracyScore ?? 0;
  const wordMatched = said?.errorType !== 'Omission' && isNeighbour(heardText, word, transcription);
  const passed = wordMatched && targetScore >= SPEAK_PASS_SCORE;
  return {
    outcome: passed ? 'passed' : wordMatched ? 'phoneme_off' : 'wrong_word',
    hasTargetScore: target !== undefined,
    ...{ wordMatched, heardText, targetScore, passed, phonemes },
  };
}

/** A neighbouring word counts too: which sound was off is told by the scores, not by the text. */
function isNeighbour(heardText: string, word: string, transcription: string): boolean {
  const target = word.toLowerCase().replace(/[^a-z']/g, '');
  const threshold = Math.max(2, Math.floor(target.length / 3));
  const tokens = heardText.toLowerCase().match(/[a-z']+/g) ?? [];
  return tokens.some(
    (token) =>
      levenshtein(token, target) <= threshold ||
      differsInOneSound(TRANSCRIPTIONS.get(token) ?? '', transcription),
  );
}

/** As "sue" does from "zoo", though their letters are far apart. */
function differsInOneSound(heard: string, transcription: string): boolean {
  const [own, other] = [parseIPAToPhonemes(transcription), parseIPAToPhonemes(heard)];
  return own.length === other.length && own.filter((sound, at) => sound !== other[at]).length <= 1;
}
