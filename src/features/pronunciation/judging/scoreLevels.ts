/*
 * Turns a score into a label with emoji and colour, or into a sentence about the trained sound.
 * Both go through the same table of levels, so they agree on where a score belongs.
 */
import type { Translate } from '@/i18n';

const LEVELS = [
  { from: 90, text: 'perfect', target: 'targetStandard', emoji: '✨', color: 'success' },
  { from: 75, text: 'great', target: 'targetClose', emoji: '👍', color: 'primary' },
  { from: 60, text: 'good', target: 'targetPractice', emoji: '💪', color: 'info' },
  { from: 0, text: 'keepGoing', target: 'targetTry', emoji: '🎯', color: 'warning' },
] as const;

export interface ScoreLevel {
  label: string;
  emoji: string;
  /** A colour of the theme. */
  color: 'success' | 'primary' | 'info' | 'warning';
}

/**
 * The first limit reached wins, so LEVELS must run from high to low: 89.9 misses 90 and lands on
 * 75. A negative score or NaN falls to the last level.
 */
const findLevel = (score: number) => LEVELS.find(({ from }) => score >= from) ?? LEVELS[3];

export function getScoreLevel(score: number, t: Translate): ScoreLevel {
  const { text, emoji, color } = findLevel(score);
  return { label: t(`phonemePractice.feedback.${text}`), emoji, color };
}

/** A sentence about the trained sound. */
export const getTargetFeedbackText = (
  phoneme: string,
  score: number,
  tip: string,
  t: Translate,
): string => t(`phonemePractice.feedback.${findLevel(score).target}`, { phoneme, tip });
