import { WORDS_VERSION_KEY } from '@/database/wordsNote';
import { WORDS_DATA_VERSION } from '@/database/wordsVersion';
import { download } from '@/platform/download/download';
import { keyValue } from '@/platform/keyValue/keyValue';

import wordsAsset from '../assets/words.db';

/** Asks for the dictionary beside the first scripts when this device lacks it: it takes the longest to come. */
export function prefetchWords(): void {
  keyValue
    .get(WORDS_VERSION_KEY)
    .then((version) => {
      if (version !== String(WORDS_DATA_VERSION)) download.prefetch(wordsAsset);
    })
    .catch(() => {}); // Then it is fetched once the database is open.
}
