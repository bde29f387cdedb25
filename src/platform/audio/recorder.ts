/*
 * Writes the microphone's chunks to a WAV file and hands the same chunks on as base64. Each start
 * makes one Recording, which the chunk callback, `stop` and `cancel` share, so that steps still
 * under way notice a cancel. While `recording` is set, another start is refused.
 */
import { files } from '../files/files';
import { createMicrophone } from './microphone';
import { toBase64 } from './pcm';
import { BYTES_PER_MS, type Recorder, type RecordingOptions, type WavFile } from './types';
import { createWavFile } from './wavFile';

interface Recording {
  file: WavFile | null;
  /**
   * Grows only after a chunk's write has succeeded, because the duration is worked out from it.
   */
  bytes: number;
  isOpen: boolean;
  /** Settles when the microphone is open, or won't be. */
  opened: Promise<void>;
  isCancelled: boolean;
}

export function createRecorder(): Recorder {
  const microphone = createMicrophone();
  let recording: Recording | null = null;

  async function open(own: Recording, options: RecordingOptions) {
    const { fileName, folder, isFileOptional = false, onChunk, onError = () => {} } = options;
    await files.ready();
    // A cancel during the wait ends here, before there is a file or an open microphone; `start`
    // then throws.
    if (own.isCancelled) return;
    try {
      own.file = createWavFile(fileName, folder);
    } catch (error) {
      // The file stays null, and the chunks still reach the listener.
      if (!isFileOptional) throw error;
    }
    await microphone.start((chunk) => {
      if (own.isCancelled) return;
      try {
        own.file?.append(chunk);
        own.bytes += chunk.length;
      } catch (error) {
        if (!isFileOptional) onError(error instanceof Error ? error : new Error(String(error)));
      }
      onChunk(toBase64(chunk));
    }, onError);
    own.isOpen = true;
  }

  return {
    async start(options) {
      if (recording) throw new Error('the recorder is running');
      const own: Recording = {
        file: null,
        bytes: 0,
        isOpen: false,
        opened: Promise.resolve(),
        isCancelled: false,
      };
      // Set before the first wait, so that a second start is refused and `cancel` finds this run.
      recording = own;
      own.opened = open(own, options);
      try {
        await own.opened;
      } catch (error) {
        own.file?.discard();
        if (recording === own) recording = null;
        throw error;
      }
      if (own.isCancelled) throw new Error('the recording was cancelled');
    },
    async stop() {
      const own = recording;
      if (!own?.isOpen || own.isCancelled) throw new Error('the recorder is not running');
      // The last chunk arrives during this wait, so the file may be finished only after it.
      await microphone.stop();
      recording = null;
      if (!own.file) throw new Error('the recording has no file');
      return { uri: own.file.finish(), durationMs: own.bytes / BYTES_PER_MS };
    },
    async cancel() {
      const own = recording;
      if (!own || own.isCancelled) return;
      // Set before waiting, so that the opening can give up early and late chunks are dropped.
      own.isCancelled = true;
      // A microphone that is still being opened can't be closed yet, and must not stay open.
      await own.opened.catch(() => {});
      await microphone.stop();
      own.file?.discard();
      // A failed start has already cleared it, and a newer run may have taken its place.
      if (recording === own) recording = null;
    },
  };
}
