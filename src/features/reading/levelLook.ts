/*
 * Turns the level and category names of a text into translation keys and a theme colour, with a
 * muted colour for levels it does not know.
 */
import type { Theme } from '@/theme';

const capitalise = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);

/**
 * 'beginner' gives 'intensiveReading.levelBeginner'.
 */
export const getLevelKey = (level: string) => `intensiveReading.level${capitalise(level)}`;
export const getCategoryKey = (category: string) =>
  `intensiveReading.category${capitalise(category)}`;

export function getLevelColor(level: string, { colors }: Theme): string {
  switch (level) {
    case 'beginner':
      return colors.success;
    case 'intermediate':
      return colors.warning;
    case 'advanced':
      return colors.error;
    default:
      return colors.text.tertiary;
  }
}
