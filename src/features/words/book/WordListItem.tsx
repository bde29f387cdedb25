import { memo } from 'react';

import { CheckBox } from '@/components/lists/CheckBox';
import { StatusBadge } from '@/components/lists/StatusBadge';
import type { RowStyles } from '@/wordViews/rowStyles';
import { WordRow } from '@/wordViews/WordRow';
import { getStatusLook, isSkipped } from '@/wordViews/wordStatus';
import type { WordWithProgress } from '@/database';
import { useI18n } from '@/i18n';
import type { WordId } from '@/ids';
import { useTheme } from '@/theme';

interface WordListItemProps {
  item: WordWithProgress;
  styles: RowStyles;
  batchMode: boolean;
  isSelected: boolean;
  onOpen(item: WordWithProgress): void;
  onSelect(wordId: WordId): void;
}

/** A word of the book with its status, or with a box while words are being chosen. */
export const WordListItem = memo(function WordListItem({
  item,
  styles,
  batchMode,
  ...props
}: WordListItemProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const status = item.progress?.status;
  if (batchMode) {
    // Nothing is left to mark.
    const isLocked = status === 'mastered' || isSkipped(item.progress);
    const isChecked = isLocked || props.isSelected;
    return (
      <WordRow
        word={item}
        styles={styles}
        isChecked={isChecked}
        isDisabled={isLocked}
        onPress={({ id }) => props.onSelect(id)}
        before={<CheckBox isChecked={isChecked} isLocked={isLocked} />}
      />
    );
  }
  const look = getStatusLook(status, 'wordBook.statusNew', theme);
  return (
    <WordRow
      word={item}
      styles={styles}
      onPress={props.onOpen}
      after={
        isSkipped(item.progress) ? (
          <StatusBadge text={t('words.masteredSkipped')} color={theme.colors.success} />
        ) : (
          <StatusBadge text={t(look.text)} color={look.color} />
        )
      }
    />
  );
});
