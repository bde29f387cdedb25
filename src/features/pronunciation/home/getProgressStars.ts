/*
 * Turns a sound's progress into stars: 0 without practice, otherwise 1 to 5 by mastery level.
 */
import type { MasteryLevel, PhonemeProgress } from '@/database/phonemeProgress';

const STARS: Record<MasteryLevel, number> = {
  none: 1,
  beginner: 2,
  intermediate: 3,
  advanced: 4,
  mastered: 5,
};

export const getProgressStars = (progress: PhonemeProgress | undefined): number =>
  progress?.practiceCount ? STARS[progress.masteryLevel] : 0;
