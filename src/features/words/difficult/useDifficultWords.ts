import { useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useSelection } from '@/components/lists/useSelection';
import type { DifficultWordDetail } from '@/database';
import { useI18n } from '@/i18n';
import type { UserId } from '@/ids';
import { createLog } from '@/log';
import type { AppNavigation } from '@/navigation/types';
import { useUserStore } from '@/session';
import { confirm } from '@/stores/confirmStore';
import { toast } from '@/stores/toastStore';

import { useWordPages } from '../list/useWordPages';
import { getDifficultCount, getDifficultWordsPaged } from '../service/wordService';

const log = createLog('DifficultWords');

export type DifficultSort = 'time' | 'alpha';

/** The words that the learner answered wrongly, and what can be done about them. */
export function useDifficultWords() {
  const { t } = useI18n();
  const navigation = useNavigation<AppNavigation>();
  const userId = useUserStore((state) => state.userId);
  const removeDifficultWords = useUserStore((state) => state.removeDifficultWords);
  const clearAllDifficultWords = useUserStore((state) => state.clearAllDifficultWords);
  const [sortBy, setSortBy] = useState<DifficultSort>('time');
  const readWords = useCallback(
    (user: UserId, limit: number, offset: number) =>
      getDifficultWordsPaged(user, limit, offset, sortBy),
    [sortBy],
  );
  const pages = useWordPages(userId, getDifficultCount, readWords);
  const count = pages.shown?.count ?? 0;
  const [selectedWord, setSelectedWord] = useState<DifficultWordDetail | null>(null);
  const selection = useSelection();
  const { selectedIds, endSelection } = selection;

  async function clearAll() {
    try {
      await clearAllDifficultWords();
    } catch (error) {
      log.error('Clear all failed:', error);
      return;
    }
    pages.refresh();
  }

  async function removeSelected() {
    try {
      await removeDifficultWords([...selectedIds]);
    } catch (error) {
      log.error('批量移除失败:', error);
      return;
    }
    endSelection();
    pages.refresh();
    toast.bottom.success(t('words.difficult.batchRemoveSuccessDesc', { count: selectedIds.size }));
  }

  return {
    sortBy,
    setSortBy,
    pages,
    count,
    ...selection,
    selectedWord,
    selectWord: setSelectedWord,
    closeWordDetail: () => setSelectedWord(null),
    handleWordSkipped() {
      setSelectedWord(null);
      pages.refresh();
    },
    handleClearAll: () =>
      confirm({
        title: t('words.difficult.clearAllTitle'),
        message: t('words.difficult.clearAllConfirm', { count }),
        destructive: true,
        onConfirm: clearAll,
      }),
    handleBatchRemove() {
      if (selectedIds.size === 0) return;
      confirm({
        title: t('words.difficult.batchRemoveTitle'),
        message: t('words.difficult.batchRemoveConfirm', { count: selectedIds.size }),
        destructive: true,
        onConfirm: removeSelected,
      });
    },
    handlePractice: () => navigation.navigate('Practice', { source: 'difficult' }),
  };
}
