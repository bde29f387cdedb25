import type { ThemeColors } from './colors';

/** How good a score of 100 is. */
export function getPercentColor(score: number, { success, warning, error }: ThemeColors): string {
  if (score >= 80) return success;
  return score >= 60 ? warning : error;
}
