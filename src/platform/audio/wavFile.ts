import { files } from '../files/files';
import { wavHeader } from './pcm';
import type { WavFile } from './types';

/** Among the documents: messages refer to recordings long after the cache was cleared. */
export const recordingsFolder = () => files.uriOf('documents', 'recordings');

/** Written piece by piece, so that a long recording never lies in memory. */
export function createWavFile(fileName: string): WavFile {
  const uri = `${recordingsFolder()}/${fileName}`;
  let size = 0;
  files.write(uri, wavHeader(0));
  return {
    append(bytes) {
      files.append(uri, bytes);
      size += bytes.length;
    },
    finish() {
      files.patch(uri, 0, wavHeader(size));
      return uri;
    },
    discard: () => files.delete(uri),
  };
}
