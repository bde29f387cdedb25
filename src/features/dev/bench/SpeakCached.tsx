/*
 * Drives useTTS with a typed text and voice, and prints the hook's state below the buttons.
 */
import { useState } from 'react';

import { useTTS } from '@/audio';

import { Bench, BenchButtons, BenchInput } from './parts';

export function SpeakCached() {
  const tts = useTTS();
  const [text, setText] = useState('Good morning! Did you sleep well?');
  const [voice, setVoice] = useState('mia');
  return (
    <Bench title="Speak, cached" state={tts}>
      <BenchInput label="Text" value={text} onChange={setText} />
      <BenchInput label="Voice" value={voice} onChange={setVoice} />
      <BenchButtons
        actions={{
          // The text fills the first two arguments, so a changed text changes both; seekBy below
          // takes a negative step to go back.
          Speak: () => tts.speak(text, text, voice),
          Pause: tts.pause,
          Resume: tts.resume,
          'Back 1 s': () => tts.seekBy(-1),
          Stop: tts.stop,
        }}
      />
    </Bench>
  );
}
