import { useCallback, useEffect, useRef, useState } from 'react';

import { useAsker } from '@/components/loaders/useAsker';
import type { LocalWord } from '@/database';
import type { UserId } from '@/ids';
import { createLog } from '@/log';
import { useEachVisit } from '@/navigation/useEachVisit';
import { useUserStore } from '@/session';

const log = createLog('WordPages');

export const PAGE_SIZE = 20;

export const getPageTotal = (count: number): number => Math.ceil(count / PAGE_SIZE);

interface WordPage<Word> {
  page: number;
  /** Of all pages together. */
  count: number;
  words: readonly Word[];
}

const NOTHING = { page: 1, count: 0, words: [] };

/**
 * One of the learner's own lists, page by page. It begins anew at the first page each time the screen
 * comes into view and when `readWords` changes, which the caller therefore keeps the same.
 */
export function useWordPages<Word extends LocalWord>(
  userId: UserId,
  readCount: (userId: UserId) => Promise<number>,
  readWords: (userId: UserId, limit: number, offset: number) => Promise<Word[]>,
) {
  const { isSlow, ask } = useAsker();
  const [page, setPage] = useState(1);
  const [shown, setShown] = useState<WordPage<Word> | null>(null);

  const open = useCallback(
    async (wanted: number) => {
      const read = async () => {
        const count = await readCount(userId);
        // The last page may have gone with its last word.
        const existing = Math.min(wanted, Math.max(1, getPageTotal(count)));
        const words = await readWords(userId, PAGE_SIZE, (existing - 1) * PAGE_SIZE);
        return { page: existing, count, words };
      };
      try {
        await ask(read, (answer) => {
          setShown(answer);
          setPage(answer.page);
        });
      } catch (error) {
        log.warn('Reading a page failed:', error);
        setShown((current) => current ?? NOTHING);
      }
    },
    [ask, userId, readCount, readWords],
  );

  useEachVisit(useCallback(() => open(1), [open]));

  const progressRevision = useUserStore((state) => state.progressRevision);
  const shownRevision = useRef(progressRevision);
  useEffect(() => {
    if (shownRevision.current === progressRevision) return;
    shownRevision.current = progressRevision;
    void open(page);
  }, [progressRevision, open, page]);

  const turnTo = (wanted: number) => {
    setPage(wanted);
    void open(wanted);
  };
  return {
    /** Null until the first page has been read. */
    shown,
    isSlow,
    page,
    turnTo,
    /** After words have left the list. */
    refresh: () => void open(page),
  };
}

export type WordPages<Word extends LocalWord> = ReturnType<typeof useWordPages<Word>>;
