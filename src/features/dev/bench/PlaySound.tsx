/*
 * Plays whatever location is typed in. The uri is read at the press of Play, so editing it later
 * does not touch a running sound.
 */
import { useState } from 'react';

import { useAudioPlayer } from '@/audio';

import { Bench, BenchButtons, BenchInput } from './parts';

/** Plays any location, such as that of a recording. */
export function PlaySound() {
  const player = useAudioPlayer();
  const [uri, setUri] = useState('');
  return (
    <Bench title="Play a file or address" state={player}>
      <BenchInput label="Location" value={uri} onChange={setUri} />
      <BenchButtons actions={{ Play: () => player.play(uri), Stop: player.stop }} />
    </Bench>
  );
}
