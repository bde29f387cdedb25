import { wait } from '@/async';

import { capitalize } from '../capitalize';
import type { Mind } from '../mind';
import { writtenMind } from '../mind/written';
import { findSentence } from '../sentences';

/** Whoever speaks doesn't wait longer than this for a language model. */
const MODEL_MS = 2500;

type Language = 'zh' | 'en';

/** What was recognised as one would write it; a recogniser gives small letters and no marks. */
export function writeDown(text: string, language: Language): string {
  const known = findSentence(text, language);
  if (known) return known[language];
  return language === 'en' ? capitalize(text.replace(/\bi\b/g, 'I')) : text;
}

/** Null where only a translation word by word could be had, which would mislead. */
export async function translateSpeech(
  mind: Mind,
  text: string,
  to: Language,
): Promise<string | null> {
  const late = wait(MODEL_MS).then(() => writtenMind.translate(text, to));
  const { translation, isLiteral } = await Promise.race([mind.translate(text, to), late]);
  return isLiteral ? null : translation;
}
