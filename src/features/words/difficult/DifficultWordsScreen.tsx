import { HeaderButton } from '@/components/HeaderButton';
import { HeaderCount } from '@/components/HeaderCount';
import { BatchBar } from '@/components/lists/BatchBar';
import { CheckBox } from '@/components/lists/CheckBox';
import { EmptyView } from '@/components/states/EmptyView';
import { Text } from '@/components/text';
import { createRowStyles } from '@/wordViews/rowStyles';
import { WordDetailSheet } from '@/wordViews/sheet/WordDetailSheet';
import { WordRow } from '@/wordViews/WordRow';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { WordPagesScreen } from '../list/WordPagesScreen';
import { DifficultWordsTop } from './DifficultWordsTop';
import { formatWrongDate } from './formatWrongDate';
import { useDifficultWords } from './useDifficultWords';

/** The words that the learner answered wrongly, to be practised until they are off the list. */
export function DifficultWordsScreen() {
  const { theme } = useTheme();
  const { t } = useI18n();
  const difficult = useDifficultWords();
  const { pages, count, batchMode, selectedIds, selectedWord } = difficult;
  const rowStyles = createRowStyles(theme);
  const { primary, success, error } = theme.colors;
  return (
    <WordPagesScreen
      title={t('words.difficult.title')}
      right={
        <>
          <HeaderCount text={t('words.difficult.count', { count })} />
          {count > 0 ? (
            <HeaderButton
              icon={batchMode ? 'close' : 'checklist'}
              label={t(batchMode ? 'wordBook.endSelection' : 'wordBook.selectWords')}
              color={batchMode ? primary : undefined}
              onPress={difficult.toggleBatchMode}
            />
          ) : null}
        </>
      }
      pages={pages}
      order={difficult.sortBy}
      empty={
        <EmptyView
          icon="check-circle"
          iconColor={success}
          title={t('words.difficult.emptyTitle')}
          message={t('words.difficult.emptyMessage')}
        />
      }
      top={<DifficultWordsTop difficult={difficult} />}
      renderRow={(word) => {
        const isSelected = selectedIds.has(word.id);
        return (
          <WordRow
            word={word}
            styles={rowStyles}
            isShort
            isChecked={batchMode ? isSelected : undefined}
            onPress={batchMode ? ({ id }) => difficult.toggleSelectWord(id) : difficult.selectWord}
            before={batchMode ? <CheckBox isChecked={isSelected} /> : null}
            after={
              !batchMode && word.lastWrongAt > 0 ? (
                <Text style={rowStyles.extra}>{formatWrongDate(word.lastWrongAt)}</Text>
              ) : null
            }
          />
        );
      }}
    >
      {batchMode ? (
        <BatchBar
          count={t('words.difficult.selectedCount', { count: selectedIds.size })}
          label={t('words.difficult.removeFromList')}
          color={error}
          isDisabled={selectedIds.size === 0}
          onPress={difficult.handleBatchRemove}
        />
      ) : null}
      <WordDetailSheet
        visible={selectedWord !== null}
        word={selectedWord}
        onClose={difficult.closeWordDetail}
        onSkipped={difficult.handleWordSkipped}
      />
    </WordPagesScreen>
  );
}
