/*
 * Reads the words a user learned lately into state, and separately finds such words in a text and
 * records each hit. The hook returns an empty list until the first read is done; a failed read is
 * logged and leaves the list as it was.
 */
import { useEffect, useState } from 'react';

import type { LearnedWordRef } from '@/components/chat';
import { getRecentLearnedWords, recordEncounter } from '@/database/wordEncounters';
import type { UserId } from '@/ids';
import { DAY_MS } from '@/localDate';
import { createLog } from '@/log';

const log = createLog('useChatSession');
const DAYS = 7;
const MOST_WORDS = 30;

/** The words that the learner learned lately, to be met again in conversation. */
export function useLearnedWords(userId: UserId | undefined): readonly LearnedWordRef[] {
  const [learnedWords, setLearnedWords] = useState<readonly LearnedWordRef[]>([]);
  useEffect(() => {
    if (!userId) return;
    const loadLearnedWords = async () => {
      const words = await getRecentLearnedWords(userId, DAYS, MOST_WORDS);
      // One moment serves for all words. Learned 36 hours ago gives floor(1.5) = 1 day, and a
      // learnedAt slightly ahead of this clock gives 0 instead of -1.
      const now = Date.now();
      setLearnedWords(
        words.map(({ wordId, word, learnedAt }) => ({
          wordId,
          word,
          learnedDaysAgo: Math.max(0, Math.floor((now - learnedAt) / DAY_MS)),
        })),
      );
    };
    loadLearnedWords().catch((error) => log.error('Failed to load learned words:', error));
  }, [userId]);
  return learnedWords;
}

/** Notes every word that occurs in the text, also inside a longer one. */
export function recordEncounters(
  userId: UserId,
  text: string,
  learnedWords: readonly LearnedWordRef[],
): void {
  const heard = text.toLowerCase();
  for (const { wordId, word } of learnedWords) {
    if (!heard.includes(word.toLowerCase())) continue;
    // Not awaited: a failed write is logged, and the other words are still recorded.
    recordEncounter(userId, wordId, 'conversation', text).catch((error) =>
      log.error('recordEncounter failed:', error),
    );
  }
}
