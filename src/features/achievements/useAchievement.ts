import { useState } from 'react';

import { apiClient } from '@/api/apiClient';
import type { BilingualText } from '@/api/achievement';
import { useFocusLoader } from '@/components/loaders/useFocusLoader';
import { useI18n } from '@/i18n';
import { afterPush } from '@/session';

import { type Filter, filterAchievements, getAvailableFilters } from './groups';

/** A reply that says no leaves its part out; a request that fails fails the load. */
async function loadAchievements() {
  const [level, list] = await afterPush(() =>
    Promise.all([apiClient.getUserLevel(), apiClient.getAchievements()]),
  );
  return {
    level: (level.success && level.data) || null,
    achievements: (list.success && list.data) || [],
    loadedAt: Date.now(),
  };
}

export function useAchievement() {
  const { effectiveLanguage } = useI18n();
  const loader = useFocusLoader(loadAchievements);
  const [chosen, setFilter] = useState<Filter>('all');
  const all = loader.data?.achievements ?? [];
  const availableFilters = getAvailableFilters(all);
  // The last achievement of a season may be gone after a reload.
  const filter = availableFilters.includes(chosen) ? chosen : 'all';
  const lang = effectiveLanguage === 'zh-CN' ? 'zh-CN' : 'en';
  return {
    loader,
    filter,
    setFilter,
    availableFilters,
    achievements: filterAchievements(all, filter),
    unlockedCount: all.filter(({ unlocked }) => unlocked).length,
    totalCount: all.length,
    textOf: (texts: BilingualText) => texts[lang] || texts['zh-CN'],
  };
}
