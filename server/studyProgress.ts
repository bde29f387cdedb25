/*
 * Gathers what the study assistant is told about a learner: today's counts from the day's record,
 * the overall figures from getTotals, and two word lists that are sorted by urgency before they
 * are cut short.
 */
import type { UserId } from '@/ids';
import { getLocalDateString } from '@/localDate';

import type { ServerContext } from './context';
import { loadDictionary } from './dictionary';
import { dailyStats, difficultWords, wordProgress } from './learning';
import type { StudyProgress } from './mind';
import { getTotals } from './totals';

const MOST_WORDS = 8;

/** The learner's numbers and words, as the study assistant needs them. */
export function getStudyProgress(server: ServerContext, userId: UserId): StudyProgress {
  const { store } = server;
  const { words } = loadDictionary();
  // Ids that the dictionary lacks are dropped before the cut, so they don't use up any of the
  // eight places.
  const nameWords = (records: readonly { wordId: string }[]): string[] =>
    records
      .map(({ wordId }) => words.get(wordId)?.word)
      .filter((word) => word !== undefined)
      .slice(0, MOST_WORDS);

  const today = store.ofUser(userId, dailyStats)[getLocalDateString(server.now())];
  const { learned, mastered, streakDays } = getTotals(server, userId);
  // Words learned longest ago come first; one without a time counts as 0 and leads the list.
  const due = Object.values(store.ofUser(userId, wordProgress))
    .filter(({ status }) => status === 'learned')
    .sort((a, b) => (a.learnedAt ?? 0) - (b.learnedAt ?? 0));
  const difficult = Object.values(store.ofUser(userId, difficultWords)).sort(
    (a, b) => b.wrongCount - a.wrongCount,
  );
  return {
    learnedToday: today?.learnedCount ?? 0,
    reviewedToday: today?.reviewedCount ?? 0,
    learned,
    mastered,
    streakDays,
    difficultWords: nameWords(difficult),
    dueWords: nameWords(due),
  };
}
