/*
 * Shows how many answers of a run were right and how many wrong, with a notice below them if the
 * result is unsaved.
 */
import { ListRow, RowPanel } from '@/components/ListRow';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import type { GrammarPracticeResult } from './result';
import { createStyles } from './resultStyles';

interface ResultCountsProps {
  result: GrammarPracticeResult;
  /**
   * Adds the notice; its `status` role lets screen readers announce it without moving the focus.
   */
  isUnsaved: boolean;
}

export function ResultCounts({ result, isUnsaved }: ResultCountsProps) {
  const { t } = useI18n();
  const { theme } = useTheme();
  // Colour groups of the theme, not counts; the numbers come from `result`.
  const { right, wrong } = theme.colors;
  return (
    <>
      <RowPanel>
        <ListRow
          icon="check-circle"
          iconColor={right.line}
          title={t('learn.correctCount')}
          value={String(result.correctCount)}
        />
        <ListRow
          icon="cancel"
          iconColor={wrong.line}
          title={t('learn.incorrectCount')}
          value={String(result.incorrectCount)}
        />
      </RowPanel>
      {isUnsaved ? (
        <Text style={createStyles(theme).notSaved} role="status">
          {t('learn.resultNotSaved')}
        </Text>
      ) : null}
    </>
  );
}
