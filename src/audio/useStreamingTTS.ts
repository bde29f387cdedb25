import { useEffect, useState } from 'react';
import { useStore } from 'zustand';

import { createStreamingTTS, type StreamingTTS } from './createStreamingTTS';

/** A view's own speaker of texts that begins with their first sound; it falls silent when the view goes. */
export function useStreamingTTS(): StreamingTTS {
  const [speaker] = useState(createStreamingTTS);
  useEffect(() => speaker.open(), [speaker]);
  return useStore(speaker.store);
}
