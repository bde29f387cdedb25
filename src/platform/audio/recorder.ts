import { createPcmSource } from './pcmSource';
import { createWavFile } from './wavFile';
import { toBase64 } from './pcm';
import { CHUNK_BYTES, SAMPLE_RATE, type Recorder } from './types';

export function createRecorder(): Recorder {
  const source = createPcmSource();
  let file: ReturnType<typeof createWavFile> | null = null;
  let held = new Uint8Array(CHUNK_BYTES),
    fill = 0,
    total = 0;
  let emit: (base64: string) => void = () => {};

  function take(bytes: Uint8Array) {
    file?.append(bytes);
    total += bytes.length;
    for (let at = 0; at < bytes.length;) {
      const n = Math.min(CHUNK_BYTES - fill, bytes.length - at);
      held.set(bytes.subarray(at, at + n), fill);
      fill += n;
      at += n;
      if (fill === CHUNK_BYTES) flush();
    }
  }
  function flush() {
    if (fill) emit(toBase64(held.subarray(0, fill)));
    fill = 0;
  }
  return {
    async start({ fileName, onChunk, onError }) {
      if (file) throw new Error('recorder is running');
      file = createWavFile(fileName);
      fill = total = 0;
      emit = onChunk;
      try {
        await source.start(take, onError ?? (() => {}));
      } catch (error) {
        await file.discard();
        file = null;
        throw error;
      }
    },
    async stop() {
      if (!file) throw new Error('recorder is not running');
      await source.stop();
      flush();
      const done = file;
      file = null;
      return { uri: await done.finish(), durationMs: (total / (SAMPLE_RATE * 2)) * 1000 };
    },
    async cancel() {
      const dropped = file;
      emit = () => {};
      if (!dropped) return;
      await source.stop();
      file = null;
      await dropped.discard();
    },
  };
}
