/*
 * Checks how achievements are grouped, filtered and counted down, using small objects from make.
 * Its defaults describe a locked, permanent achievement outside any series, and each test
 * overrides just the fields it is about.
 */
import type { Achievement } from '@/api/achievement';

import {
  filterAchievements,
  getAvailableFilters,
  getDaysLeft,
  getStanding,
  groupBySeries,
} from './groups';

const text = { 'zh-CN': '', en: '' };
const make = (id: string, more: Partial<Achievement> = {}): Achievement => ({
  id,
  name: text,
  description: text,
  icon: 'star',
  category: 'learning',
  xpReward: 10,
  unlocked: false,
  ...more,
});
const progress = { current: 40, target: 100, percent: 40 };

test('a series stands where its first member stood, and shows its highest tier won', () => {
  // s3 comes first and so fixes the place of the series between a and b. s1 has no tier and counts
  // as 1, which sorts the tiers to s1, s2, s3.
  const groups = groupBySeries([
    make('a'),
    make('s3', { seriesCode: 's', tier: 3, progress }),
    make('b'),
    make('s1', { seriesCode: 's', unlocked: true }),
    make('s2', { seriesCode: 's', tier: 2, unlocked: true }),
  ]);
  const idsOf = (group: (typeof groups)[number]) =>
    group.type === 'series' ? group.items.map(({ id }) => id) : group.item.id;
  expect(groups.map(idsOf)).toEqual(['a', ['s1', 's2', 's3'], 'b']);
  // s2 is the highest tier won, while the progress is that of s3, the first one locked.
  const { shown, ...standing } = getStanding(groups[1]!);
  expect(shown.id).toBe('s2');
  expect(standing).toEqual({ isUnlocked: true, progress });
});

test('offers only the filters that leave something, and counts a limited season as a season', () => {
  const plain = make('plain');
  // Has both marks; the season code is looked at first, so the limited filter finds nothing.
  const season = make('season', { seasonCode: '2024-01', isLimited: true });
  expect(getAvailableFilters([plain])).toEqual(['all']);
  expect(getAvailableFilters([plain, season])).toEqual(['all', 'permanent', 'season']);
  expect(filterAchievements([plain, season], 'limited')).toEqual([]);
  expect(filterAchievements([plain, season], 'season')).toEqual([season]);
});

test.each([
  [30, 2],
  [24, 1],
  [20, 1],
  [0, null],
  [-1, null],
])('%i hours are %s days', (hours, days) => {
  // With now at 0, the hours are the time left: 30 / 24 is 1.25 and rounds up to 2.
  const availableUntil = new Date(hours * 3_600_000).toISOString();
  expect(getDaysLeft(make('a', { availableUntil }), 0)).toBe(days);
});
