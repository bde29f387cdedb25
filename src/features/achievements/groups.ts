import type { Achievement, BilingualText } from '@/api/achievement';
import { DAY_MS } from '@/localDate';

type Label = BilingualText;

/** In the order of the sections. */
export const CATEGORY_ORDER = ['learning', 'streak', 'practice', 'milestone'] as const;

export const CATEGORY_LABELS: Record<(typeof CATEGORY_ORDER)[number], Label> = {
  learning: { 'zh-CN': '学习成就', en: 'Learning' },
  streak: { 'zh-CN': '坚持打卡', en: 'Streaks' },
  practice: { 'zh-CN': '练习成就', en: 'Practice' },
  milestone: { 'zh-CN': '里程碑', en: 'Milestones' },
};

export type Filter = 'all' | 'permanent' | 'season' | 'limited';

export const FILTER_LABELS: Record<Filter, Label> = {
  all: { 'zh-CN': '全部', en: 'All' },
  permanent: { 'zh-CN': '永久', en: 'Permanent' },
  season: { 'zh-CN': '赛季', en: 'Season' },
  limited: { 'zh-CN': '限时', en: 'Limited' },
};

/** A limited achievement of a season belongs to the season. */
const kindOf = ({ seasonCode, isLimited }: Achievement): Exclude<Filter, 'all'> =>
  seasonCode ? 'season' : isLimited ? 'limited' : 'permanent';

/** What there is to choose between; "all" alone is no choice. */
export function getAvailableFilters(achievements: readonly Achievement[]): Filter[] {
  const kinds = new Set(achievements.map(kindOf));
  const special = (['season', 'limited'] as const).filter((kind) => kinds.has(kind));
  return special.length > 0 ? ['all', 'permanent', ...special] : ['all'];
}

export const filterAchievements = (achievements: readonly Achievement[], filter: Filter) =>
  achievements.filter((achievement) => filter === 'all' || kindOf(achievement) === filter);

/** What one card shows: an achievement, or the tiers of a series, the lowest first. */
export type Group =
  { type: 'single'; item: Achievement } | { type: 'series'; items: readonly Achievement[] };

/** A series stands where its first member stood. */
export function groupBySeries(achievements: readonly Achievement[]): Group[] {
  const series = new Map<string, Achievement[]>();
  const groups: Group[] = [];
  for (const item of achievements) {
    if (!item.seriesCode) {
      groups.push({ type: 'single', item });
      continue;
    }
    const known = series.get(item.seriesCode);
    if (known) known.push(item);
    else {
      const items = [item];
      series.set(item.seriesCode, items);
      groups.push({ type: 'series', items });
    }
  }
  for (const items of series.values()) items.sort((a, b) => (a.tier ?? 1) - (b.tier ?? 1));
  return groups;
}

/** The tier that a card shows, whether anything of it is won, and how far the next one is. */
export function getStanding(group: Group) {
  const items = group.type === 'series' ? group.items : [group.item];
  const progress = items.find(({ unlocked }) => !unlocked)?.progress;
  const won = items.findLast(({ unlocked }) => unlocked);
  return {
    shown: won ?? items[0]!,
    isUnlocked: won !== undefined,
    progress: progress && progress.target > 0 ? progress : null,
  };
}

/** Days until it is over, begun ones too; null when it is over or lasts. */
export function getDaysLeft({ availableUntil }: Achievement, now: number): number | null {
  const left = availableUntil ? Date.parse(availableUntil) - now : 0;
  return left > 0 ? Math.ceil(left / DAY_MS) : null;
}
