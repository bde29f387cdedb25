import { useEffect } from 'react';

import { type TTS, useTTS } from '@/audio';
import { SYSTEM_VOICE } from '@/data/conversationOptions';

/** A speaker that says a question's text as soon as the question is shown. */
export function useQuestionSpeech(id: string, text: string): TTS {
  const tts = useTTS();
  const { speak, stop } = tts;
  useEffect(() => {
    void speak(id, text, SYSTEM_VOICE.EN);
    return stop; // Asked twice for the same id it would fall silent.
  }, [speak, stop, id, text]);
  return tts;
}
