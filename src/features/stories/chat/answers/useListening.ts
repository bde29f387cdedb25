import { useLayoutEffect } from 'react';

import type { StoryPractice } from '../createStoryPractice';

/** Keeps the story silent while the microphone is open, or about to be. */
export function useListening({ setListening }: StoryPractice, isListening: boolean) {
  useLayoutEffect(() => {
    setListening(isListening);
    return () => setListening(false);
  }, [isListening, setListening]);
}
