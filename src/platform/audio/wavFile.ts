import { files } from '../files/files';
import { WAV_HEADER_BYTES, wavHeader } from './pcm';
import type { WavFile } from './types';

/** Among the documents: messages refer to recordings long after the cache was cleared. */
export const recordingsFolder = () => files.uriOf('documents', 'recordings');

/** Written piece by piece, so that a long recording never lies in memory. */
export function createWavFile(fileName: string, folder = recordingsFolder()): WavFile {
  const uri = `${folder}/${fileName}`;
  files.write(uri, wavHeader(0));
  return {
    append: (bytes) => files.append(uri, bytes),
    finish() {
      completeWavFile(uri);
      return uri;
    },
    discard: () => files.delete(uri),
  };
}

/** Makes a recording playable whose application ended before it did; reads nothing back. */
export function completeWavFile(uri: string): void {
  files.patch(uri, 0, wavHeader(Math.max(0, files.sizeOf(uri) - WAV_HEADER_BYTES)));
}
