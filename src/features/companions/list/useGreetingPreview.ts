import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import type { Character } from '@/api';
import { useAudioPlayer } from '@/audio';

/** Lets one character at a time say its greeting. */
export function useGreetingPreview() {
  const { play, stop, isPlaying, isLoading } = useAudioPlayer();
  const [speakerId, setSpeakerId] = useState<string | null>(null);
  useFocusEffect(useCallback(() => () => void stop(), [stop]));
  return {
    stateOf(character: Character) {
      if (character.id !== speakerId) return 'silent';
      if (isLoading) return 'loading';
      return isPlaying ? 'playing' : 'silent';
    },
    toggle({ id, greetingAudio }: Character) {
      setSpeakerId(id);
      if (id === speakerId && isPlaying) void stop();
      else if (greetingAudio) void play(greetingAudio);
    },
  } as const;
}
