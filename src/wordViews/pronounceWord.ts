import { fetchSpeechAhead, fetchUrlAhead, type TTS } from '@/audio';
import { SYSTEM_VOICE } from '@/data/conversationOptions';
import type { LocalWord } from '@/database';

export type Accent = 'us' | 'uk';

export const getPronunciationId = (word: LocalWord, accent: Accent): string =>
  `word_${word.word}_${accent}`;

const getSource = (word: LocalWord, accent: Accent) =>
  accent === 'us'
    ? { url: word.audioUrlUs, phonetic: word.phoneticUs ?? undefined }
    : { url: word.audioUrlUk, phonetic: word.phoneticUk ?? undefined };

/** Plays the word's recording, or has the word spoken by its phonetics where it has none. */
export async function pronounceWord(tts: TTS, word: LocalWord, accent: Accent): Promise<void> {
  const id = getPronunciationId(word, accent);
  const { url, phonetic } = getSource(word, accent);
  if (url) await tts.playUrl(id, url);
  else await tts.speak(id, word.word, SYSTEM_VOICE.EN, phonetic);
}

/** A word that was heard before then sounds the moment it is tapped. */
export function preparePronunciation(tts: TTS, word: LocalWord, accent: Accent): void {
  const { url, phonetic } = getSource(word, accent);
  if (url) tts.prepareUrl(url);
  else tts.prepare(word.word, SYSTEM_VOICE.EN, phonetic);
}

/** Gets the word's sound onto the device before it is asked for; without a network nothing happens. */
export function fetchPronunciation(word: LocalWord, accent: Accent): Promise<void> {
  const { url, phonetic } = getSource(word, accent);
  return url ? fetchUrlAhead(url) : fetchSpeechAhead(word.word, SYSTEM_VOICE.EN, phonetic);
}
