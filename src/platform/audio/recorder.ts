import { files } from '../files/files';
import { createMicrophone } from './microphone';
import { toBase64 } from './pcm';
import { BYTES_PER_MS, type Recorder, type WavFile } from './types';
import { createWavFile } from './wavFile';

interface Recording {
  file: WavFile;
  bytes: number;
  started: Promise<void>;
  cancelled: boolean;
}

export function createRecorder(): Recorder {
  const microphone = createMicrophone();
  let recording: Recording | null = null;

  return {
    async start({ fileName, onChunk, onError = () => {} }) {
      await files.ready();
      if (recording) throw new Error('the recorder is running');
      const own: Recording = {
        file: createWavFile(fileName),
        bytes: 0,
        started: Promise.resolve(),
        cancelled: false,
      };
      recording = own;
      const take = (chunk: Uint8Array) => {
        if (own.cancelled) return;
        try {
          own.file.append(chunk);
          own.bytes += chunk.length;
        } catch (error) {
          onError(error instanceof Error ? error : new Error(String(error)));
        }
        onChunk(toBase64(chunk));
      };
      try {
        own.started = microphone.start(take, onError);
        await own.started;
      } catch (error) {
        own.file.discard();
        recording = null;
        throw error;
      }
      if (own.cancelled) throw new Error('the recording was cancelled');
    },
    async stop() {
      const own = recording;
      if (!own || own.cancelled) throw new Error('the recorder is not running');
      await microphone.stop();
      recording = null;
      return { uri: own.file.finish(), durationMs: own.bytes / BYTES_PER_MS };
    },
    async cancel() {
      const own = recording;
      if (!own || own.cancelled) return;
      own.cancelled = true;
      // A microphone that is still being opened can't be closed yet, and must not stay open.
      const isOpen = await own.started.then(
        () => true,
        () => false,
      );
      if (!isOpen) return;
      await microphone.stop();
      own.file.discard();
      recording = null;
    },
  };
}
