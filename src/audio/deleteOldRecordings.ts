import { DAY_MS } from '@/localDate';
import { recordingsFolder } from '@/platform/audio/wavFile';
import { files } from '@/platform/files/files';

/** Nothing refers to a pronunciation drill or a translated sentence after its screen; others belong to messages. */
export function deleteOldRecordings(): void {
  for (const { name, uri, modifiedAt } of files.list(recordingsFolder()))
    if (/^(pronunciation|translation)_.*\.wav$/.test(name) && modifiedAt < Date.now() - DAY_MS)
      files.delete(uri);
}
