/*
 * Finds the voice in a recording, cuts the sound down to it, and has it compared with the accepted
 * ways of saying the words of the text. `assess` turns what was heard into scores, and a result
 * left without recognised text gets a free transcription of the same stretch.
 */
import type { PronunciationResult } from '@/api/speech';

import { assess, type AssessmentSettings } from './assessment';
import type { Hearing } from './hearing';
import { SAMPLE_RATE } from './samples';
import { findVoice } from './voiceActivity';
import { findForms, findTwins, phonesOf, withoutTwins } from './wordForms';

export interface ReadingTask extends AssessmentSettings {
  referenceText: string;
  /** "en-GB" scores the sounds of the pronunciation training. */
  language: string;
  /** Who listens. */
  hearing: Hearing;
}

/**
 * "don't" and "well-known" are one word each, and so is "2024".
 */
const WORD = /[\p{L}\p{N}]+(?:['’-][\p{L}\p{N}]+)*/gu;
const MARGIN = SAMPLE_RATE / 5;

/** How well somebody read the text; null when nobody spoke. */
export async function assessReading(
  sound: Int16Array,
  { referenceText, language, hearing, ...settings }: ReadingTask,
): Promise<PronunciationResult | null> {
  const voice = findVoice(sound);
  if (voice.voicedMs === 0) return null;
  const texts = referenceText.match(WORD) ?? [];
  const twins = texts.length === 1 ? await findTwins(texts[0]!, language) : [];
  const forms = (await findForms(texts, language)).map((word) => withoutTwins(word, twins));
  const ways = forms.map((word) => word.map(phonesOf));
  // The margin is 3200 samples, or 200 ms, on both sides. A voice from sample 1000 would start at
  // -2200, which `subarray` counts from the end, hence the 0; an end beyond the recording is
  // clipped by itself.
  const spoken = sound.subarray(Math.max(0, voice.from - MARGIN), voice.to + MARGIN);
  const [heard, judgement] = await Promise.all([
    hearing.hearReading(
      spoken,
      ways,
      twins.map(({ form }) => phonesOf(form)),
    ),
    texts.length === 1 ? hearing.judgeWord?.(spoken, forms[0]!, twins) : undefined,
  ]);
  const reference = texts.map((text, i) => ({ text, ways: ways[i]!, judgement }));
  const result = assess(reference, heard, voice, settings);
  // Something else was said altogether.
  if (!result.recognizedText) result.recognizedText = await hearing.transcribe(spoken);
  return result;
}
