/*
 * Collects a recording's pieces in memory and joins them behind a header, which is made last
 * because it needs the total size.
 */
import { wavHeader } from './pcm';
import type { WavFile } from './types';

export function createWavFile(_fileName: string): WavFile {
  let parts: Uint8Array[] = [],
    size = 0;
  return {
    append(bytes) {
      // A copy, so later changes to the caller's array don't reach the recording.
      parts.push(bytes.slice());
      size += bytes.length;
    },
    async finish() {
      return URL.createObjectURL(
        new Blob([wavHeader(size), ...parts] as BlobPart[], { type: 'audio/wav' }),
      );
    },
    async discard() {
      parts = [];
    },
  };
}
