import { type ListeningTally, savePhonemeSessionResult } from '@/database/phonemeProgress';
import { writePhonemePractice } from '@/database/statistics';
import type { UserId } from '@/ids';

/** Adds a practice run to the record of its sound and to the day's figures. */
export const savePhonemePractice = (
  userId: UserId,
  phonemeSymbol: string,
  results: readonly { accuracyScore: number }[],
  listening?: ListeningTally,
): Promise<void> =>
  savePhonemeSessionResult(userId, phonemeSymbol, results, listening, (execute) =>
    writePhonemePractice(execute, userId),
  );
