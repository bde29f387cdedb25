import { fetchUrlAhead } from '@/audio';
import { PHONEME_WORD_AUDIO_URLS, type WordVoice } from '@/data/phonemes';
import type { PhonemeWord } from '@/data/phonemeRecords';

import type { PhonemeDrill } from './generateSessionDrills';

/** What is heard in a drill, in its order. */
export function soundsOf(drill: PhonemeDrill): [word: PhonemeWord, voice: WordVoice][] {
  switch (drill.type) {
    case 'same_different':
      return [
        [drill.word1, drill.voice1],
        [drill.word2, drill.voice2],
      ];
    case 'listen_identify':
      return [[drill.playWord, 'sonia']];
    case 'speak':
      return [[drill.word, 'sonia']];
  }
}

/** Has the words of a session there before they are played, also when the connection goes meanwhile. */
export async function fetchWordsAhead(drills: readonly PhonemeDrill[]): Promise<void> {
  for (const [{ word }, voice] of drills.flatMap(soundsOf)) {
    const url = PHONEME_WORD_AUDIO_URLS[word]?.[voice];
    if (url) await fetchUrlAhead(url);
  }
}
