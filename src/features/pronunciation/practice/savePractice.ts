import { apiClient } from '@/api';
import { savePhonemeSessionResult } from '@/database/phonemeProgress';
import { recordPhonemePractice } from '@/database/statistics';
import { getUserStoreState, tryGetSession } from '@/session';

import { type DrillResult, isSpoken, tallyListening } from './results';

/** Adds a finished practice to the learner's record and to today's figures. */
export async function savePractice(
  phonemeSymbol: string,
  results: readonly DrillResult[],
): Promise<void> {
  const userId = tryGetSession()?.userId;
  if (!userId || results.length === 0) return;
  await savePhonemeSessionResult(
    userId,
    phonemeSymbol,
    results.filter(isSpoken),
    tallyListening(results) ?? undefined,
  );
  await recordPhonemePractice(userId);
  const store = getUserStoreState();
  const phonemePracticedCount = (store?.todayStats.phonemePracticedCount ?? 0) + 1;
  store?.updateTodayStats({ phonemePracticedCount });
  apiClient.reportPhonemePracticeDone(phonemeSymbol).catch(() => {}); // the day's figures tell it too
}
