import { apiClient } from '@/api';
import { getUserStoreState } from '@/session';

import { type DrillResult, isSpoken, tallyListening } from './results';

/** Adds a finished practice to the learner's record and to today's figures. */
export async function savePractice(
  phonemeSymbol: string,
  results: readonly DrillResult[],
): Promise<void> {
  const store = getUserStoreState();
  if (!store || results.length === 0) return;
  const listening = tallyListening(results) ?? undefined;
  await store.savePhonemePractice(phonemeSymbol, results.filter(isSpoken), listening);
  apiClient.reportPhonemePracticeDone(phonemeSymbol).catch(() => {}); // the day's figures tell it too
}
