/*
 * Regroups the pieces a PCM source hands over, whatever their size, into chunks of CHUNK_BYTES.
 * They collect in one buffer that is emitted when full; stopping ends the source first and then
 * flushes the shorter rest.
 */
import { createPcmSource } from './pcmSource';
import { CHUNK_BYTES, type Microphone } from './types';

export function createMicrophone(): Microphone {
  const source = createPcmSource();
  let held = new Uint8Array(CHUNK_BYTES);
  let fill = 0;
  let emit: (bytes: Uint8Array) => void = () => {};

  function flush() {
    if (fill === 0) return;
    const chunk = held.subarray(0, fill);
    held = new Uint8Array(CHUNK_BYTES); // the listener may keep what it was given
    fill = 0;
    emit(chunk);
  }

  function take(bytes: Uint8Array) {
    for (let at = 0; at < bytes.length;) {
      // With 4000 bytes held, a 200-byte piece gives 96 to complete this chunk and 104 to the
      // next.
      const part = bytes.subarray(at, at + CHUNK_BYTES - fill);
      held.set(part, fill);
      fill += part.length;
      at += part.length;
      if (fill === CHUNK_BYTES) flush();
    }
  }

  return {
    start(onChunk, onError) {
      fill = 0;
      emit = onChunk;
      return source.start(take, onError);
    },
    async stop() {
      await source.stop();
      flush();
    },
  };
}
