import { createAudioPlayer } from 'expo-audio';
import type { FilePlayer } from './types';

export function createFilePlayer(): FilePlayer {
  const player = createAudioPlayer(null, { updateInterval: 100 });
  return {
    load(uri) {
      player.replace({ uri });
    },
    play() {
      player.play();
    },
    pause() {
      player.pause();
    },
    seekTo: (seconds) => player.seekTo(seconds),
    onStatus(listener) {
      let ended = false; // the browser repeats didJustFinish
      const sub = player.addListener('playbackStatusUpdate', (s) => {
        const finished = s.didJustFinish && !ended;
        ended = s.didJustFinish;
        listener({
          loaded: s.isLoaded,
          finished,
          position: s.currentTime,
          duration: s.duration,
          error: s.error ?? null,
          // in the browser the event says false while a playing sound loads or seeks; the property doesn't
          playing: !ended && !s.error && (s.playing || player.playing),
        });
      });
      return () => sub.remove();
    },
    release() {
      player.remove();
    },
  };
}
