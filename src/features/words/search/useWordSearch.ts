/*
 * Turns typing into searches and keeps the last answer. Each change restarts a timer; when it runs
 * out, words and the learner's progress are read together and become the hits. Until the next
 * answer, the old hits are narrowed to the typed text, so the list follows every letter.
 */
import { useDeferredValue, useEffect, useRef, useState } from 'react';

import { useAsker } from '@/components/loaders/useAsker';
import { createLog } from '@/log';
import { useUserStore } from '@/session';

import { getWordProgressBatch } from '../service/wordService';
import { findWords } from './findWords';
import { type Hits, MAX_HITS, narrowHits } from './narrowHits';
import { toDictionaryForm } from './toDictionaryForm';

const log = createLog('WordSearch');

const PAUSE_MS = 300;

/** Searches the whole dictionary for words that begin with what is typed, at every pause of the typing. */
export function useWordSearch() {
  const userId = useUserStore((state) => state.userId);
  const { isSlow, ask, cancel } = useAsker();
  const [searchText, setSearchText] = useState('');
  const settledText = useDeferredValue(searchText); // the letters first, then the list
  const [hits, setHits] = useState<Hits | null>(null);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Keeps a search from starting after the screen has gone.
  useEffect(() => () => clearTimeout(pause.current), []);

  async function search(text: string) {
    const find = async (): Promise<Hits> => {
      const words = await findWords(text, MAX_HITS);
      const ids = words.map(({ id }) => id);
      const progress = await getWordProgressBatch(userId, ids);
      return {
        text,
        words: words.map((word) => ({ ...word, progress: progress.get(word.id) ?? null })),
      };
    };
    // After a failure the former hits stay.
    try {
      await ask(find, setHits);
    } catch (error) {
      log.error('搜索失败:', error);
    }
  }

  const progressRevision = useUserStore((state) => state.progressRevision);
  const shownRevision = useRef(progressRevision);
  // Runs after every render, so it sees the latest hits; the ref lets each revision through once.
  // It repeats the search that was answered, not the text being typed.
  useEffect(() => {
    if (shownRevision.current === progressRevision) return;
    shownRevision.current = progressRevision;
    if (hits) void search(hits.text);
  });

  function changeSearchText(text: string) {
    setSearchText(text);
    clearTimeout(pause.current);
    const wanted = toDictionaryForm(text);
    if (wanted) {
      pause.current = setTimeout(() => void search(wanted), PAUSE_MS);
    } else {
      // Clearing the timer does not stop a search already under way, whose answer could refill the
      // emptied list.
      cancel();
      setHits(null);
    }
  }

  return { searchText, changeSearchText, isSlow, hits: hits && narrowHits(hits, settledText) };
}
