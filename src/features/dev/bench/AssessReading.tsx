/*
 * A bench for trying the pronunciation assessment by hand: type a text, read it aloud, then play
 * the recording back. The state of the hook is shown as it is.
 */
import { useState } from 'react';

import { useAudioPlayer, usePronunciationAssessment } from '@/audio';

import { Bench, BenchButtons, BenchInput } from './parts';

export function AssessReading() {
  // Takes the volume levels out, so that the rest, shown as the state, comes without them.
  const { volumeHistory: _levels, ...assessment } = usePronunciationAssessment();
  const player = useAudioPlayer();
  const [referenceText, setReferenceText] = useState('My brother likes to play football.');
  const start = (mode: 'once' | 'stream') =>
    assessment.start({ referenceText, mode }).catch(() => {}); // the state tells
  return (
    <Bench title="Assess a reading" state={assessment}>
      <BenchInput label="Text to read" value={referenceText} onChange={setReferenceText} />
      <BenchButtons
        actions={{
          Read: () => start('stream'),
          'Read, send once': () => start('once'),
          Stop: assessment.stop,
          Cancel: assessment.cancel,
          // Does nothing until there is a recording.
          Replay: () => assessment.recordingUri && player.play(assessment.recordingUri),
        }}
      />
    </Bench>
  );
}
