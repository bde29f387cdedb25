import type { StoryLine } from '@/api/stories';
import { CHARACTER_THEME_COLORS } from '@/data/characters';

const NOBODYS = '#7C5CFC';

/** The colour of the character whose story it is; a story's own for a character without one. */
export const getStoryColor = (characterId: string, line?: Pick<StoryLine, 'themeColor'> | null) =>
  CHARACTER_THEME_COLORS[characterId] ?? (line?.themeColor || NOBODYS);
