/*
 * Lists the ways to read a chapter and remembers the chosen one on the device. The hook starts
 * with null, reads the stored key once and settles on a mode; a choice is shown at once and stored
 * afterwards.
 */
import { useEffect, useState } from 'react';

import { createLog } from '@/log';
import { keyValue } from '@/platform/keyValue/keyValue';

import type { ReadMode } from './pagination';

const log = createLog('ClassicsReader');
const KEY = 'classics.readMode';

export const READ_MODES: readonly {
  key: ReadMode;
  label: string;
  labelEn: string;
  hint: string;
  hintEn: string;
}[] = [
  {
    key: 'original',
    label: '原文',
    labelEn: 'Original',
    hint: '沉浸英文阅读',
    hintEn: 'English only',
  },
  {
    key: 'bilingual',
    label: '对照',
    labelEn: 'Bilingual',
    hint: '英汉交错，边读边学',
    hintEn: 'EN + CN interleaved',
  },
  {
    key: 'chinese',
    label: '译文',
    labelEn: 'Chinese',
    hint: '纯中文，读大意',
    hintEn: 'Chinese only',
  },
];

/** The languages in which the learner reads, the same for all books; null until the last choice is known. */
export function useReadMode() {
  const [readMode, setReadMode] = useState<ReadMode | null>(null);
  useEffect(() => {
    let isGone = false;
    const settle = (stored: string | null) => {
      // Nothing stored, or a value that is no longer a known key, gives "original".
      const known = READ_MODES.find(({ key }) => key === stored)?.key ?? 'original';
      // A choice made while the read was under way wins over the stored one.
      if (!isGone) setReadMode((chosen) => chosen ?? known);
    };
    // A failed read settles too, or the mode would stay null.
    keyValue.get(KEY).then(settle, (error: unknown) => {
      log.warn('The read mode is unknown:', error);
      settle(null);
    });
    return () => {
      isGone = true;
    };
  }, []);
  return {
    readMode,
    chooseReadMode(mode: ReadMode) {
      setReadMode(mode);
      keyValue.set(KEY, mode).catch(() => {}); // It still holds for this chapter.
    },
  };
}
