import type { LocalProgress } from '@/database';
import type { PlainTextKey } from '@/i18n';
import type { Theme } from '@/theme';

/** The name of the theme's colour for a status; none for a word that isn't learned yet. */
export const getStatusColor = (status: string): 'warning' | 'success' | undefined =>
  status === 'learned' ? 'warning' : status === 'mastered' ? 'success' : undefined;

const STARTED: Partial<Record<string, PlainTextKey>> = {
  learned: 'words.learningStatus',
  mastered: 'words.masteredStatus',
};

interface StatusLook {
  text: PlainTextKey;
  color: string;
}

/** "Learned" is shown as learning: the word isn't mastered yet. */
export function getStatusLook(
  status: string | undefined,
  newWord: PlainTextKey,
  { colors }: Theme,
): StatusLook {
  const color = getStatusColor(status ?? 'new');
  return {
    text: STARTED[status ?? 'new'] ?? newWord,
    color: color ? colors[color] : colors.text.disabled,
  };
}

export const isSkipped = (progress: LocalProgress | null | undefined): boolean =>
  progress?.isSkipped === 1;
