import { type RouteProp, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import { useSelection } from '@/components/lists/useSelection';
import { useAsker } from '@/components/loaders/useAsker';
import type { LibraryStats, WordWithProgress } from '@/database';
import { useI18n } from '@/i18n';
import { createLog } from '@/log';
import type { AppScreens } from '@/navigation/screens';
import { useUserStore } from '@/session';
import { confirm } from '@/stores/confirmStore';

import { getPageTotal } from '../list/useWordPages';
import { getAvailableLetters, getLibraryStats } from '../service/wordService';
import { type BookSelection, countWords, readPage } from './readBook';

const log = createLog('WordBook');

const EVERYTHING: BookSelection = { letter: null, text: '', filter: 'all' };

type LetterCounts = ReadonlyMap<string, number>;

/** A page as it is shown, with what was asked for: a newer wish may be on its way. */
interface ShownPage {
  key: string;
  words: readonly WordWithProgress[];
}

/** The figures around the list are no reason to trouble the learner: the old ones stay. */
const noteFailure = (error: unknown) => log.warn('A figure could not be read:', error);

async function countLetters(tag: string): Promise<LetterCounts> {
  const letters = await getAvailableLetters([tag]);
  return new Map(letters.map(({ letter, count }) => [letter, count]));
}

/** Browses one library by page, letter, beginning and status, and marks several words as mastered at once. */
export function useWordBook() {
  const { t } = useI18n();
  const { tag } = useRoute<RouteProp<AppScreens, 'WordBook'>>().params;
  const userId = useUserStore((state) => state.userId);
  const skipWords = useUserStore((state) => state.skipWords);
  const { isSlow, ask: askForPage } = useAsker();
  const { ask: askForCount } = useAsker();
  const { ask: askForStats } = useAsker();
  const [selection, setSelection] = useState(EVERYTHING);
  const [currentPage, setCurrentPage] = useState(1);
  const [shown, setShown] = useState<ShownPage | null>(null);
  const [currentLetterCount, setCurrentLetterCount] = useState<number | null>(null);
  const [letterCounts, setLetterCounts] = useState<LetterCounts>(new Map());
  const [stats, setStats] = useState<LibraryStats | null>(null);
  const [showSearch, setShowSearch] = useState(false);
  const [showPagePicker, setShowPagePicker] = useState(false);
  const [selectedWord, setSelectedWord] = useState<WordWithProgress | null>(null);
  const { endSelection, ...batch } = useSelection();
  const { selectedIds } = batch;

  const loadPage = useCallback(
    (wanted: BookSelection, page: number) => {
      const read = async (): Promise<ShownPage> => ({
        key: JSON.stringify([wanted, page]),
        words: await readPage(userId, tag, wanted, page),
      });
      askForPage(read, setShown).catch((error: unknown) => {
        log.error('加载单词失败:', error);
        setShown((current) => current ?? { key: '', words: [] });
      });
    },
    [userId, tag, askForPage],
  );
  const loadCount = useCallback(
    (wanted: BookSelection) => {
      askForCount(() => countWords(userId, tag, wanted), setCurrentLetterCount).catch(noteFailure);
    },
    [userId, tag, askForCount],
  );
  const loadStats = useCallback(() => {
    askForStats(() => getLibraryStats(userId, tag), setStats).catch(noteFailure);
  }, [userId, tag, askForStats]);

  const progressRevision = useUserStore((state) => state.progressRevision);
  const shownRevision = useRef(progressRevision);
  useEffect(() => {
    if (shownRevision.current === progressRevision) return;
    shownRevision.current = progressRevision;
    loadStats();
    const showWhatIsLeft = (count: number) => {
      setCurrentLetterCount(count);
      // The last page may have gone with its last word.
      const page = Math.min(currentPage, Math.max(1, getPageTotal(count)));
      setCurrentPage(page);
      loadPage(selection, page);
    };
    askForCount(() => countWords(userId, tag, selection), showWhatIsLeft).catch(noteFailure);
  }, [progressRevision, currentPage, selection, userId, tag, askForCount, loadPage, loadStats]);

  useEffect(() => {
    loadPage(EVERYTHING, 1);
    loadCount(EVERYTHING);
    loadStats();
    countLetters(tag).then(setLetterCounts, noteFailure);
  }, [tag, loadPage, loadCount, loadStats]);

  function select(change: Partial<BookSelection>) {
    const wanted = { ...selection, ...change };
    setSelection(wanted);
    setCurrentPage(1);
    loadPage(wanted, 1);
    loadCount(wanted);
  }

  async function skipSelected() {
    try {
      await skipWords([...selectedIds]);
    } catch (error) {
      log.error('批量跳过失败:', error);
      return;
    }
    endSelection();
  }

  return {
    tag,
    stats,
    selection,
    shown,
    isSlow,
    letterCounts,
    currentLetterCount,
    currentPage,
    totalPages: getPageTotal(currentLetterCount ?? 0),
    setSearchText: (text: string) => select({ text }),
    setActiveFilter: (filter: BookSelection['filter']) => select({ filter }),
    /** The selected letter once more gives all letters back. */
    handleLetterPress: (letter: string) =>
      select({ letter: letter === selection.letter ? null : letter }),
    turnTo(page: number) {
      if (page === currentPage) return;
      setCurrentPage(page);
      loadPage(selection, page);
    },
    showPagePicker,
    setShowPagePicker,
    showSearch,
    toggleSearch() {
      setShowSearch(!showSearch);
      if (selection.text) select({ text: '' });
    },
    selectedWord,
    selectWord: setSelectedWord,
    closeWordDetail: () => setSelectedWord(null),
    ...batch,
    handleBatchSkip() {
      if (selectedIds.size === 0) return;
      confirm({
        title: t('words.markMasteredBatchTitle', { count: selectedIds.size }),
        message: t('words.markMasteredDesc'),
        onConfirm: skipSelected,
      });
    },
  };
}
