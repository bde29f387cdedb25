/*
 * Lists the options a leaderboard offers: what is measured, over which period and against whom.
 * Entries pair a key, typed by the API's or the query's union, with the translation key of its
 * label. The measure alone decides whether a period applies, which hasPeriods answers from the
 * same keys.
 */
import type { LeaderboardPeriod, LeaderboardType } from '@/api/engagement';
import type { IconName } from '@/components/icons/Icon';
import type { PlainTextKey } from '@/i18n';
import type { LeaderboardScope } from '@/session/queries/leaderboardQueries';

interface Choice<Key> {
  key: Key;
  labelKey: PlainTextKey;
}

/**
 * The annotation rejects an unknown key but doesn't notice a missing one, so a measure added to
 * the union has to be added here too.
 */
export const TAB_CONFIG: readonly (Choice<LeaderboardType> & { icon: IconName })[] = [
  { key: 'learned', icon: 'school', labelKey: 'leaderboard.learned' },
  { key: 'mastered', icon: 'verified', labelKey: 'leaderboard.mastered' },
  { key: 'streak', icon: 'local-fire-department', labelKey: 'leaderboard.streak' },
  { key: 'xp', icon: 'diamond', labelKey: 'leaderboard.xp' },
];

export const PERIOD_CONFIG: readonly Choice<LeaderboardPeriod>[] = [
  { key: 'week', labelKey: 'leaderboard.week' },
  { key: 'month', labelKey: 'leaderboard.month' },
  { key: 'all', labelKey: 'leaderboard.allTime' },
];

export const SCOPE_CONFIG: readonly Choice<LeaderboardScope>[] = [
  { key: 'all', labelKey: 'leaderboard.scopeAll' },
  { key: 'following', labelKey: 'leaderboard.scopeFollowing' },
];

/** Streaks and XP are counted up to now, whatever the period. */
export const hasPeriods = (measure: LeaderboardType): boolean =>
  measure === 'learned' || measure === 'mastered';
