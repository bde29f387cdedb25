/** The texts of one thing in both languages. */
export interface BilingualText {
  'zh-CN': string;
  en: string;
}

export interface Achievement {
  id: string;
  name: BilingualText;
  description: BilingualText;
  icon: string;
  category: 'learning' | 'streak' | 'practice' | 'milestone';
  xpReward: number;
  unlocked: boolean;
  unlockedAt?: string | null;
  progress?: { current: number; target: number; percent: number } | null;
  /** 1 when missing; above 1 in a series it is an upgrade. */
  tier?: number;
  seriesCode?: string | null;
  isHidden?: boolean;
  /** Common when missing. */
  rarity?: AchievementRarity;
  /** The share of learners who have it. */
  rarityPercent?: number | null;
  seasonCode?: string | null;
  isLimited?: boolean;
  availableUntil?: string | null;
}

export type AchievementRarity = 'common' | 'rare' | 'epic' | 'legendary';

/** What an action has earned; it may ride on any reply. */
export interface AchievementEvent {
  xpGained: number;
  levelUp: boolean;
  newLevel: number | null;
  totalXp: number;
  newAchievements: Achievement[];
  statsSnapshot?: Record<string, unknown>;
}
