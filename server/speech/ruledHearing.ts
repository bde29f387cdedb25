import type { Hearing } from './hearing';
import { fromBytes, join, SAMPLE_RATE } from './samples';
import { findVoice } from './voiceActivity';

const ENGLISH =
  'I like to learn English with my friends because we can talk about many things every day'.split(
    ' ',
  );
const CHINESE = [...'我喜欢和朋友们一起学习英语因为我们每天都可以聊很多有意思的事情'];
const WORD_MS = 350;
const CHARACTER_MS = 220;
const FASTEST_SOUND_MS = 40;

/**
 * Answers where nothing can recognise speech. It still listens: silence gives no text, and the longer
 * somebody speaks, the more is heard.
 * - Free speech is the beginning of one fixed sentence, a word for every 350 ms of voice (in Chinese a
 *   character for every 220 ms), at least one.
 * - A text read aloud is heard as written, as far as the voice lasts at 40 ms a sound.
 */
export function ruledHearing(language: string): Hearing {
  const isChinese = language.startsWith('zh');
  const textOf = (sound: Int16Array) => {
    const { voicedMs } = findVoice(sound);
    if (voicedMs === 0) return '';
    return isChinese
      ? CHINESE.slice(0, Math.max(1, Math.floor(voicedMs / CHARACTER_MS))).join('')
      : ENGLISH.slice(0, Math.max(1, Math.floor(voicedMs / WORD_MS))).join(' ');
  };

  return {
    transcribe: async (sound) => textOf(sound),
    openTranscript({ onPartial, onUtterance }) {
      const parts: Int16Array[] = [];
      let fresh = 0;
      return {
        write(bytes) {
          parts.push(fromBytes(bytes));
          fresh += bytes.length / 2;
          if (fresh < SAMPLE_RATE / 2) return;
          fresh = 0;
          const text = textOf(join(parts));
          if (text) onPartial(text);
        },
        async end() {
          const text = textOf(join(parts));
          if (text) onUtterance(text);
        },
      };
    },
    async hearReading(sound, words) {
      const sounds = words.flatMap((ways, word) => ways[0]!.map((phone) => ({ phone, word })));
      return sounds.slice(0, Math.floor(findVoice(sound).voicedMs / FASTEST_SOUND_MS));
    },
  };
}
