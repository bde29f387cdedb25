/*
 * Renders one line of text about a learner's progress in a book: a fixed text once it is
 * completed, otherwise the last chapter and the percentage.
 */
import type { BookProgress } from '@/api/classics';
import { Text } from '@/components/text';
import { CLASSICS } from '@/data/classics';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { getReadPart } from './readPart';

/** How far a book is read, in words. */
export function ReadLine({ progress }: { progress: BookProgress }) {
  const { t } = useI18n();
  const { typography } = useTheme().theme;
  // Both the wording and the look hang on this one flag, so they can't disagree. The percentage is
  // used only while the book is unfinished.
  const { isCompleted, pct } = getReadPart(progress);
  return (
    <Text
      numberOfLines={1}
      style={[
        { fontFamily: CLASSICS.serif, fontSize: typography.fontSize.xs },
        isCompleted
          ? { color: CLASSICS.accent, fontWeight: typography.fontWeight.semibold }
          : { color: CLASSICS.gold, fontStyle: 'italic' },
      ]}
    >
      {isCompleted
        ? t('classics.home.completed')
        : t('classics.home.chapterProgress', { chapter: progress.lastChapter, pct })}
    </Text>
  );
}
