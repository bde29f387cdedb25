import type { TTS } from '@/audio';
import { SYSTEM_VOICE } from '@/data/conversationOptions';
import type { LocalWord } from '@/database';

export type Accent = 'us' | 'uk';

export const getPronunciationId = (word: LocalWord, accent: Accent): string =>
  `word_${word.word}_${accent}`;

/** Plays the word's recording, or has the word spoken by its phonetics where it has none. */
export async function pronounceWord(tts: TTS, word: LocalWord, accent: Accent): Promise<void> {
  const id = getPronunciationId(word, accent);
  const [url, phonetic] =
    accent === 'us' ? [word.audioUrlUs, word.phoneticUs] : [word.audioUrlUk, word.phoneticUk];
  if (url) await tts.playUrl(id, url);
  else await tts.speak(id, word.word, SYSTEM_VOICE.EN, phonetic ?? undefined);
}
