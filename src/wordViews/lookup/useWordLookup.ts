import { useEffect, useState } from 'react';

import { apiClient } from '@/api';
import { wait } from '@/async';
import {
  ensureWordDetails,
  getWordById,
  getWordByText,
  type LocalWord,
  parseLocalWord,
} from '@/database';
import { createLatest } from '@/latest';
import { createLog } from '@/log';

import { aiLookupToLocalWord, emptyAiLookupWord, PENDING_LOOKUP_ID_PREFIX } from '../aiLookup';
import { putVerbsFirst } from './putVerbsFirst';

const log = createLog('WordLookup');

const SHORTEST = 2;
/** While the dictionary is still being installed it answers late; the server knows the word by then. */
const PATIENCE_MS = 300;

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
    if (data) {
      const meanings = putVerbsFirst(data.meanings ?? [], word, data.lemma ?? word);
      return aiLookupToLocalWord({ ...data, meanings: [...meanings] }, word);
    }
  } catch (error) {
    log.warn('Lookup failed:', error);
  }
  return emptyAiLookupWord(word);
}

async function addDetails(word: LocalWord): Promise<LocalWord> {
  try {
    await ensureWordDetails([word.id]);
    return (await getWordById(word.id)) ?? word;
  } catch (error) {
    log.warn('No details:', error);
    return word;
  }
}

/** The word as the tapped text means it. */
function fitTo(text: string, word: LocalWord): LocalWord {
  const meanings = putVerbsFirst(parseLocalWord(word).meanings, text, word.word);
  return { ...word, meanings: JSON.stringify(meanings) };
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
      const inDictionary = getWordByText(word).catch((error: unknown) => {
        log.warn('The dictionary gave no answer:', error);
        return null;
      });
      const found = await Promise.race([inDictionary, wait(PATIENCE_MS)]);
      if (found) {
        showMine(fitTo(word, found));
        const detailed = fitTo(word, await addDetails(found));
        // Closed meanwhile, it stays closed.
        showMine((shown) => (shown?.id === found.id ? detailed : shown));
        return;
      }
      if (!latest.isCurrent(mine)) return;
      show({
        ...emptyAiLookupWord(word),
        id: `${PENDING_LOOKUP_ID_PREFIX}${word}` as LocalWord['id'],
      });
      const answer = await askServer(word);
      const best = answer.meaningCn ? answer : ((await inDictionary) ?? answer);
      showMine((shown) => shown && best);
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
