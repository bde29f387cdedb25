import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { LeaderboardPeriod, LeaderboardType } from '@/api/engagement';
import { useI18n } from '@/i18n';
import type { AppNavigation } from '@/navigation/types';
import { useCurrentUser } from '@/session';
import { type LeaderboardScope, useLeaderboardQueries } from '@/session/queries/leaderboardQueries';

/** Whom to compare with, by what, and since when. */
export function useLeaderboard() {
  const { t } = useI18n();
  const navigation = useNavigation<AppNavigation>();
  const userId = useCurrentUser()?.id;
  const [activeTab, setActiveTab] = useState<LeaderboardType>('learned');
  const [period, setPeriod] = useState<LeaderboardPeriod>('week');
  const [scope, setScope] = useState<LeaderboardScope>('all');
  const { list, own, reload } = useLeaderboardQueries(activeTab, period, scope);
  const units: Record<LeaderboardType, string> = {
    learned: t('leaderboard.words'),
    mastered: t('leaderboard.words'),
    streak: t('leaderboard.days'),
    xp: 'XP',
  };
  return {
    ...{ activeTab, setActiveTab, period, setPeriod, scope, setScope },
    userId,
    loader: { ...list, reload },
    /** None for who has nothing to be ranked by. */
    myRank: own.data?.rank || null,
    /** What `myRank` has is the place by another measure or period. */
    isRankComing: own.isPlaceholderData,
    unit: units[activeTab],
    navigateToUserProfile: (id: string) => navigation.navigate('UserProfile', { userId: id }),
  };
}

export type Leaderboard = ReturnType<typeof useLeaderboard>;
