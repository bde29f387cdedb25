/*
 * Gives the list of sounds and a lookup by symbol, starting with the built-in data and swapping in
 * the cached data once it has been read.
 */
import { useEffect, useState } from 'react';

import { allPhonemes as builtIn, getPhonemeBySymbol as getBuiltIn } from '@/data/phonemes';
import type { Phoneme } from '@/data/phonemeRecords';
import { getCachedPhonemeData } from '@/database/phonemeData';
import { createLog } from '@/log';

const log = createLog('usePhonemeData');

/** The sounds as the server tells them, if it ever did; what it leaves out is built in. */
export function usePhonemeData() {
  const [allPhonemes, setAllPhonemes] = useState<readonly Phoneme[]>(builtIn);
  useEffect(() => {
    let hasLeft = false;
    getCachedPhonemeData().then(
      (data) => {
        const phonemes = data?.categories.flatMap((category) => category.phonemes) ?? [];
        // An empty or absent cache leaves the built-in list in place, and so does a failed read.
        // After unmounting, a late answer is dropped.
        if (!hasLeft && phonemes.length > 0) setAllPhonemes(phonemes);
      },
      (error: unknown) => log.error('读取缓存失败:', error),
    );
    return () => {
      hasLeft = true;
    };
  }, []);
  return {
    allPhonemes,
    getPhonemeBySymbol: (symbol: string) =>
      allPhonemes.find((phoneme) => phoneme.symbol === symbol) ?? getBuiltIn(symbol),
  };
}
