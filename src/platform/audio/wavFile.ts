import { Directory, File, Paths } from 'expo-file-system';
import { wavHeader } from './pcm';
import type { WavFile } from './types';

export function createWavFile(fileName: string): WavFile {
  const folder = new Directory(Paths.cache, 'recordings');
  folder.create({ idempotent: true, intermediates: true });
  const file = new File(folder, fileName);
  file.create({ overwrite: true });
  const handle = file.open();
  handle.writeBytes(wavHeader(0));
  let size = 0;
  return {
    append(bytes) {
      handle.writeBytes(bytes);
      size += bytes.length;
    },
    async finish() {
      handle.offset = 0;
      handle.writeBytes(wavHeader(size));
      handle.close();
      return file.uri;
    },
    async discard() {
      handle.close();
      file.delete();
    },
  };
}
