import type { Theme } from './theme';

/** How well one word of a sentence was said, of 100. */
export function getWordScoreColor(score: number, { colors }: Theme): string {
  if (score >= 85) return colors.success;
  return score >= 60 ? colors.warning : colors.error;
}
