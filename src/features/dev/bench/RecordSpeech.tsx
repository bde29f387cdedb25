/*
 * Records speech with recognition switched on, then shows the file and its text and can replay it.
 */
import { useState } from 'react';

import { getErrorMessage } from '@/api';
import { useAudioPlayer, useRecording } from '@/audio';

import { Bench, BenchButtons } from './parts';

export function RecordSpeech() {
  // The two shared values are taken out, so that the rest can be printed as state.
  const {
    durationShared: _duration,
    volumeHistoryShared: _levels,
    ...recording
  } = useRecording({
    enableASR: true,
  });
  const player = useAudioPlayer();
  const [filePath, setFilePath] = useState('');
  const [text, setText] = useState('');
  const stop = async () => {
    try {
      const result = await recording.stop();
      // Set before the text is awaited, so the recording can be replayed while recognition still
      // runs.
      setFilePath(result.filePath);
      setText((await result.textPromise) ?? '');
    } catch (error) {
      setText(getErrorMessage(error));
    }
  };
  return (
    <Bench title="Record and recognise" state={{ ...recording, filePath, text }}>
      <BenchButtons
        actions={{
          Record: () => recording.start().catch(() => {}), // the state tells
          Stop: stop,
          Cancel: recording.cancel,
          Replay: () => player.play(filePath),
        }}
      />
    </Bench>
  );
}
