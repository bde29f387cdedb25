import { DAY_MS } from '@/localDate';
import { recordingsFolder } from '@/platform/audio/wavFile';
import { files } from '@/platform/files/files';

/** Nothing refers to a pronunciation drill after its screen; other recordings belong to messages. */
export function deleteOldAssessments(): void {
  for (const { name, uri, modifiedAt } of files.list(recordingsFolder()))
    if (/^pronunciation_.*\.wav$/.test(name) && modifiedAt < Date.now() - DAY_MS) files.delete(uri);
}
