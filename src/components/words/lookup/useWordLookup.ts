import { useEffect, useState } from 'react';

import { apiClient } from '@/api';
import { ensureWordDetails, getWordById, getWordByText, type LocalWord } from '@/database';
import { createLatest } from '@/latest';
import { createLog } from '@/log';

import { aiLookupToLocalWord, emptyAiLookupWord, PENDING_LOOKUP_ID_PREFIX } from '../aiLookup';

const log = createLog('WordLookup');

const SHORTEST = 2;

/** The word in a piece of running text, in small letters; null where there is none to look up. */
export function cleanWord(text: string): string | null {
  // Taken apart, a letter loses its accent and not itself: "café".
  const word = text
    .normalize('NFD')
    .replace(/[^A-Za-z'-]/g, '')
    .toLowerCase();
  return word.length >= SHORTEST ? word : null;
}

async function askServer(word: string): Promise<LocalWord> {
  try {
    const { data } = await apiClient.lookupWord(word);
    if (data) return aiLookupToLocalWord(data, word);
  } catch (error) {
    log.warn('Lookup failed:', error);
  }
  return emptyAiLookupWord(word);
}

/** Looks up the words that are tapped in a text; of several only the last one counts. */
export function createWordLookup(
  show: (next: LocalWord | ((shown: LocalWord | null) => LocalWord | null)) => void,
) {
  const latest = createLatest();
  return {
    async lookUp(text: string): Promise<void> {
      const word = cleanWord(text);
      if (!word) return;
      const mine = latest.begin();
      const showMine: typeof show = (next) => {
        if (latest.isCurrent(mine)) show(next);
      };
      try {
        const found = await getWordByText(word);
        if (found) {
          showMine(found);
          await ensureWordDetails([found.id]);
          const detailed = await getWordById(found.id);
          // Closed meanwhile, it stays closed.
          showMine((shown) => (shown?.id === found.id ? (detailed ?? shown) : shown));
          return;
        }
      } catch (error) {
        return log.warn('The dictionary gave no answer:', error);
      }
      if (!latest.isCurrent(mine)) return;
      show({
        ...emptyAiLookupWord(word),
        id: `${PENDING_LOOKUP_ID_PREFIX}${word}` as LocalWord['id'],
      });
      showMine(await askServer(word));
    },
    cancel: latest.cancel,
  };
}

/** The word that a `WordLookupCard` shows, and what a tap on a word of the text does. */
export function useWordLookup() {
  const [wordDetailData, setWordDetailData] = useState<LocalWord | null>(null);
  const [{ lookUp, cancel }] = useState(() => createWordLookup(setWordDetailData));
  useEffect(() => cancel, [cancel]);
  return { wordDetailData, setWordDetailData, handleWordPress: lookUp };
}
