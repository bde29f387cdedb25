/*
 * Maps an achievement's rarity, and its hidden and tier state, to what the learner feels, sees and
 * reads when it appears. Rarity may be undefined for the haptics and the colours, and both then
 * fall back to the plainest choice.
 */
import type { Achievement, AchievementRarity, BilingualText } from '@/api/achievement';
import { RARITY_PARTICLE_COLORS } from '@/data/colors';
import type { TextKey } from '@/i18n';
import { haptics } from '@/platform/haptics/haptics';

/** How the phone moves when an achievement appears: the rarer, the stronger. */
export function triggerHaptic(rarity: AchievementRarity | undefined): void {
  if (rarity === 'legendary') {
    haptics.impact('heavy');
    // Follows the heavy impact by 200 ms so that the two are felt apart. Nothing holds the timer,
    // so it can't be cancelled from outside.
    setTimeout(() => haptics.notify('success'), 200);
  } else if (rarity === 'epic') haptics.impact('heavy');
  else haptics.impact(rarity === 'rare' ? 'medium' : 'light');
}

const NO_COLORS: readonly string[] = [];

/**
 * Without a rarity this hands out the one shared empty list, not a new array for each call.
 */
export const getRarityColors = (rarity: AchievementRarity | undefined) => ({
  particles: (rarity && RARITY_PARTICLE_COLORS[rarity]) ?? NO_COLORS,
});

/** The particles of the rarities that have any. */
export const CONFETTI: Partial<Record<AchievementRarity, { count: number; durationMs: number }>> = {
  legendary: { count: 40, durationMs: 2500 },
  epic: { count: 25, durationMs: 2000 },
  rare: { count: 15, durationMs: 2000 },
};

/** What the notice calls the event. */
export function getLabelKey({ isHidden, seriesCode, tier = 1 }: Achievement) {
  // Hidden wins over tier: a hidden achievement at tier 3 of a series still gets this label.
  if (isHidden) return 'achievement.hiddenFound' satisfies TextKey;
  // A tier-up needs both a series and a tier above 1; a missing tier counts as 1 and so reads as a
  // plain unlock.
  return seriesCode && tier > 1 ? 'achievement.tierUp' : 'achievement.unlocked';
}

export const RARITY_LABELS: Record<AchievementRarity, BilingualText> = {
  common: { 'zh-CN': '普通', en: 'Common' },
  rare: { 'zh-CN': '稀有', en: 'Rare' },
  epic: { 'zh-CN': '史诗', en: 'Epic' },
  legendary: { 'zh-CN': '传说', en: 'Legendary' },
};
