import type { TTS } from '@/audio';
import { SYSTEM_VOICE } from '@/data/conversationOptions';
import { PHONEME_WORD_AUDIO_URLS, type WordVoice } from '@/data/phonemes';

interface Speech {
  getView(): TTS;
  subscribe(tell: () => void): () => void;
}

/** "stopped" by the learner before anything was heard. */
export type PlaybackEnd = 'heard' | 'stopped' | 'failed';

interface Playback {
  id: string;
  word: string;
  isHeard: boolean;
  isSynthesised: boolean;
  onEnd(end: PlaybackEnd): void;
}

/** Plays the words of the drills and tells when the very sound that was asked for has ended. */
export function createWordPlayer({ getView, subscribe }: Speech) {
  let current: Playback | null = null;

  function request(playback: Playback, play: () => Promise<void>) {
    current = null;
    getView().stop(); // the same id would only be stopped
    void play();
    current = playback;
    follow();
  }

  function synthesise(playback: Playback) {
    const { id, word } = playback;
    request({ ...playback, isSynthesised: true }, () => getView().speak(id, word, SYSTEM_VOICE.EN));
  }

  function follow() {
    const { isLoading, isPlaying, error } = getView();
    if (!current) return;
    if (isPlaying) current.isHeard = true;
    if (isLoading || isPlaying) return;
    const ended = current;
    const hasFailed = error !== null && !ended.isHeard;
    if (hasFailed && !ended.isSynthesised) return synthesise(ended);
    current = null;
    ended.onEnd(ended.isHeard ? 'heard' : hasFailed ? 'failed' : 'stopped');
  }

  return {
    /** Follows the player until the function that it gives is called. */
    open: () => subscribe(follow),
    play(id: string, word: string, voice: WordVoice, onEnd: Playback['onEnd']) {
      const url = PHONEME_WORD_AUDIO_URLS[word]?.[voice];
      const playback = { id, word, isHeard: false, isSynthesised: false, onEnd };
      // Words that the server has added may have no recording.
      if (url) request(playback, () => getView().playUrl(id, url));
      else synthesise(playback);
    },
    /** Falls silent; nobody waits for the end any more. */
    stop() {
      current = null;
      getView().stop();
    },
  };
}
