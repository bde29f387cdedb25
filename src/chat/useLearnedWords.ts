import { useEffect, useState } from 'react';

import { getRecentLearnedWords } from '@/database/wordEncounters';
import type { UserId } from '@/ids';
import { DAY_MS } from '@/localDate';
import { createLog } from '@/log';

import type { LearnedWordRef } from './learnedWords';

const log = createLog('LearnedWords');
const NO_WORDS: readonly LearnedWordRef[] = [];

/** The words learned in the last days, to be met again in a text. None until they are known. */
export function useLearnedWords(
  userId: UserId | undefined,
  { days, mostWords }: { days: number; mostWords: number },
): readonly LearnedWordRef[] {
  const [learnedWords, setLearnedWords] = useState(NO_WORDS);
  useEffect(() => {
    if (!userId) return;
    let isLeft = false;
    const load = async () => {
      const words = await getRecentLearnedWords(userId, days, mostWords);
      const now = Date.now();
      const toRef = ({ wordId, word, learnedAt }: (typeof words)[number]): LearnedWordRef => ({
        wordId,
        word,
        learnedDaysAgo: Math.max(0, Math.floor((now - learnedAt) / DAY_MS)),
      });
      if (!isLeft) setLearnedWords(words.map(toRef));
    };
    // The text can be read without them.
    load().catch((error: unknown) => log.error('Failed to load learned words:', error));
    return () => {
      isLeft = true;
    };
  }, [userId, days, mostWords]);
  return learnedWords;
}
