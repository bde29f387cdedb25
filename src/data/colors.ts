/** Colours that mean the same on every screen. All are "#rrggbb": callers append an opacity. */

export const DIFFICULTY_COLORS: Record<string, string> = {
  elementary: '#4CAF50',
  beginner: '#4CAF50',
  cet4: '#FF9800',
  intermediate: '#FF9800',
  cet6: '#F44336',
  advanced: '#F44336',
};

/**
 * The keys are also the type of a grammar point's difficulty: a new one here needs a count and a
 * label in the grammar catalogue before that compiles.
 */
export const GRAMMAR_DIFFICULTY_COLORS = {
  basic: '#10B981',
  intermediate: '#3B82F6',
  advanced: '#F59E0B',
} as const;

export const CEFR_LEVEL_COLORS = {
  A1: '#10b981',
  A2: '#3b82f6',
  B1: '#8b5cf6',
  B2: '#ec4899',
  C1: '#f59e0b',
  C2: '#ef4444',
} as const;

/**
 * By level number. The first colour of each gradient repeats the primary one, so change both
 * together.
 */
export const GRAMMAR_LEVEL_COLORS = {
  1: { primary: '#10B981', gradient: ['#10B981', '#059669'] },
  2: { primary: '#3B82F6', gradient: ['#3B82F6', '#2563EB'] },
  3: { primary: '#8B5CF6', gradient: ['#8B5CF6', '#7C3AED'] },
  4: { primary: '#F59E0B', gradient: ['#F59E0B', '#D97706'] },
  5: { primary: '#EF4444', gradient: ['#EF4444', '#DC2626'] },
} as const;

/**
 * Amber and green here are also the colours of levels 4 and 1 above; the meaning comes from where
 * they are shown.
 */
export const GRAMMAR_STATUS_COLORS = { practiced: '#F59E0B', mastered: '#10B981' } as const;

/** Gold, silver and bronze, for the places 1 to 3. */
export const MEDAL_COLORS = ['#FFD700', '#C0C0C0', '#CD7F32'] as const;

export const STAR_GOLD = '#FFD700';

/**
 * Any string is accepted as a key, so an exam that isn't listed gives undefined at run time.
 */
export const EXAM_TYPE_COLORS: Record<string, string> = {
  cet4: '#F59E0B',
  cet6: '#EC4899',
  kaoyan: '#EF4444',
  ielts: '#84CC16',
  toefl: '#F97316',
  tem4: '#06B6D4',
  tem8: '#6366F1',
};

export const LEVEL_CONFETTI_COLORS = [
  '#FF6B6B',
  '#4ECDC4',
  '#FFD93D',
  '#6C5CE7',
  '#FF85A1',
  '#54A0FF',
] as const;

export const PHONEME_CONFETTI_COLORS = ['#7C5CFC', '#F59E0B', '#10B981', '#60A5FA'] as const;

/**
 * Unlike the particle colours below, this has an entry for "common" too.
 */
export const RARITY_COLORS = {
  common: '#10B981',
  rare: '#3B82F6',
  epic: '#8B5CF6',
  legendary: '#F59E0B',
} as const;

/** A common achievement has no particles. */
export const RARITY_PARTICLE_COLORS: Record<string, readonly string[]> = {
  legendary: ['#F59E0B', '#FBBF24', '#FDE68A', '#FFD700'],
  epic: ['#8B5CF6', '#A78BFA', '#C4B5FD'],
  rare: ['#3B82F6', '#60A5FA', '#93C5FD'],
};
