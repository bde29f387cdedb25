/*
 * Drives useStreamingTTS with a typed text and voice; unlike the cached bench it offers no pause
 * or seeking.
 */
import { useState } from 'react';

import { useStreamingTTS } from '@/audio';

import { Bench, BenchButtons, BenchInput } from './parts';

export function SpeakStreamed() {
  const speaker = useStreamingTTS();
  // Three sentences, so that there is more than one for the speaker to work through.
  const [text, setText] = useState(
    'The old harbour was quiet. A single boat came in with the tide. Nobody had expected it before Sunday.',
  );
  const [voice, setVoice] = useState('mia');
  return (
    <Bench title="Speak, streamed" state={speaker}>
      <BenchInput label="Text" value={text} onChange={setText} />
      <BenchInput label="Voice" value={voice} onChange={setVoice} />
      <BenchButtons
        actions={{ Speak: () => speaker.speak(text, text, voice), Stop: speaker.stop }}
      />
    </Bench>
  );
}
