import { createWavFile } from '@/platform/audio/wavFile';
import type { WavFile } from '@/platform/audio/types';
import { completeRecording, getDraftsFolder } from '@/services/interpretationDrafts';

/** The recording of the spoken translation; there is no file until the first sound. */
export function createTranslationFile(fileName: string) {
  const uri = `${getDraftsFolder()}/${fileName}`;
  let file: WavFile | null = null;
  return {
    uri,
    /** What can't be written is left out. */
    append(bytes: Uint8Array) {
      try {
        file ??= createWavFile(fileName, getDraftsFolder());
        file.append(bytes);
      } catch {
        // The subtitles count more than their sound.
      }
    },
    /** Null when nothing was spoken, or it couldn't be kept. */
    finish: () => completeRecording(uri),
  };
}
