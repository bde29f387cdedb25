import { useEffect, useState, useSyncExternalStore } from 'react';

import { createTTS, type TTS } from './createTTS';

/** A view's own speaker of texts and player of web sounds; it falls silent when the view goes. */
export function useTTS(): TTS {
  const [tts] = useState(createTTS);
  useEffect(() => {
    tts.open();
    return tts.close;
  }, [tts]);
  return useSyncExternalStore(tts.subscribe, tts.getView);
}
