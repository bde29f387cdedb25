import type { ReviewCandidate } from '@/database';
import type { WordId } from '@/ids';

export const SELECTION_SIZE = 10;

/** The words to review, and those of them that this run asks about. */
export interface Selection {
  candidates: readonly ReviewCandidate[];
  selected: readonly ReviewCandidate[];
}

export const select = (candidates: readonly ReviewCandidate[]): Selection => ({
  candidates,
  selected: candidates.slice(0, SELECTION_SIZE),
});

/**
 * The next word that isn't chosen takes the place of one that the learner doesn't want. That one waits behind all the
 * others, so it comes back only when each of them has been offered.
 */
export function replaceWord({ candidates, selected }: Selection, wordId: WordId): Selection {
  const removed = selected.find(({ id }) => id === wordId);
  if (!removed) return { candidates, selected };
  const chosen = new Set(selected.map(({ id }) => id));
  const next = candidates.find(({ id }) => !chosen.has(id));
  return {
    candidates: [...candidates.filter(({ id }) => id !== wordId), removed],
    selected: selected.flatMap((word) => (word === removed ? (next ?? []) : word)),
  };
}
