/*
 * Fetches texts and scores side by side and joins them into rows for the list. A failure to get
 * the texts fails the whole load, while missing scores are only logged.
 */
import { apiClient } from '@/api';
import type { ListeningProgress } from '@/api/listening';
import { unwrapReply } from '@/api/unwrapReply';
import { createLog } from '@/log';

const log = createLog('Listening');

/** All texts to listen to, with the learner's scores. */
export async function loadMaterials() {
  const [materials, progress] = await Promise.all([
    apiClient.getListeningMaterials().then(unwrapReply),
    // Without the scores one can listen all the same.
    apiClient
      .getListeningProgress()
      .then(unwrapReply)
      .catch((error: unknown) => log.warn('No scores:', error)),
  ]);
  return materials.map((material) => ({
    material,
    ...getMaterialProgress(progress ?? [], material.id),
  }));
}

const getMaterialProgress = (progress: readonly ListeningProgress[], materialId: string) => {
  // Progress holds one entry per mode, so both the text and the mode must match. No match gives
  // undefined, and the list then leaves that score out.
  const find = (wanted: ListeningProgress['mode']) =>
    progress.find((entry) => entry.materialId === materialId && entry.mode === wanted);
  return {
    dictationScore: find('dictation')?.dictationScore,
    quizScore: find('comprehension')?.quizScore,
  };
};
