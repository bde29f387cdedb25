import { getRecordById } from '@/database/interpretationRecords';
import { createLog } from '@/log';
import { WAV_HEADER_BYTES } from '@/platform/audio/pcm';
import { completeWavFile } from '@/platform/audio/wavFile';
import { files } from '@/platform/files/files';

import {
  type InterpretationRecordInput,
  saveInterpretationRecord,
} from './interpretationRecordService';

const log = createLog('InterpretationDrafts');

/** What a session has so far, should the application be ended in the middle of it. */
interface Draft extends InterpretationRecordInput {
  /** The record's. */
  id: string;
}

/** Where a session keeps its draft and its recordings until it is over. */
export const getDraftsFolder = () => files.uriOf('cache', 'interpretations');

/** Replaces the last one, at once: half a draft would be none. */
export function writeDraft(draft: Draft): void {
  const uri = getDraftFile(draft.id);
  files.write(`${uri}.part`, JSON.stringify(draft));
  files.move(`${uri}.part`, uri);
}

export const deleteDraft = (id: string) => files.delete(getDraftFile(id));

const getDraftFile = (id: string) => `${getDraftsFolder()}/${id}.json`;

/** The recording, ready to be played; null where nothing was recorded, or it can't be made whole. */
export function completeRecording(uri: string | null | undefined): string | null {
  if (!uri) return null;
  try {
    if (files.sizeOf(uri) > WAV_HEADER_BYTES) {
      completeWavFile(uri);
      return uri;
    }
  } catch (error) {
    log.error('Failed to close a recording:', error);
  }
  files.delete(uri);
  return null;
}

/** Saves the sessions that the end of the application cut off. To be called before a new one can begin. */
export async function restoreInterpretations(): Promise<void> {
  const left = files.list(getDraftsFolder());
  const [drafts, others] = [true, false].map((isDraft) =>
    left.filter(({ name }) => name.endsWith('.json') === isDraft),
  ) as [typeof left, typeof left];
  for (const { uri } of drafts)
    try {
      const draft = JSON.parse(new TextDecoder().decode(await files.readBytes(uri))) as Draft;
      // It may have been ended between the last two steps.
      if (!(await getRecordById(draft.userId, draft.id))) await restore(draft);
      files.delete(uri);
    } catch (error) {
      log.error('A session could not be restored:', error); // The next start tries again.
    }
  for (const { uri } of others) files.delete(uri); // sounds without a word
}

const restore = ({ id, ...draft }: Draft) =>
  saveInterpretationRecord(
    {
      ...draft,
      sourceAudioCacheUri: completeRecording(draft.sourceAudioCacheUri),
      translationAudioCacheUri: completeRecording(draft.translationAudioCacheUri),
    },
    id,
  );
