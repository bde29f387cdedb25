import type { PronunciationResult } from '@/api/speech';

import { assess, type AssessmentSettings } from './assessment';
import type { Hearing } from './hearing';
import { pronounce } from './pronunciations';
import { SAMPLE_RATE } from './samples';
import { findVoice } from './voiceActivity';

export interface ReadingTask extends AssessmentSettings {
  referenceText: string;
  /** Who listens. */
  hearing: Hearing;
}

const WORD = /[\p{L}\p{N}]+(?:['’-][\p{L}\p{N}]+)*/gu;
const MARGIN = SAMPLE_RATE / 5;

/** How well somebody read the text; null when nobody spoke. */
export async function assessReading(
  sound: Int16Array,
  { referenceText, hearing, ...settings }: ReadingTask,
): Promise<PronunciationResult | null> {
  const voice = findVoice(sound);
  if (voice.voicedMs === 0) return null;
  const texts = referenceText.match(WORD) ?? [];
  const ways = await pronounce(texts);
  const spoken = sound.subarray(Math.max(0, voice.from - MARGIN), voice.to + MARGIN);
  const heard = await hearing.hearReading(spoken, ways);
  const reference = texts.map((text, i) => ({ text, ways: ways[i]! }));
  const result = assess(reference, heard, voice, settings);
  // Something else was said altogether.
  if (!result.recognizedText) result.recognizedText = await hearing.transcribe(spoken);
  return result;
}
