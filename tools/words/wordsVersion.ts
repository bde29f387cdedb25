/*
 * Derives a checksum from the dictionary and the asset schema, and rewrites the version module
 * when it differs from the recorded one.
 */
import { createHash } from 'node:crypto';
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { WORDS_DATA_CHECKSUM, WORDS_DATA_VERSION } from '@/database/wordsVersion';
import { ASSET_SCHEMA } from './assetSchema';
import { readDictionary } from './readDictionary';

const VERSION_FILE = join(__dirname, '../../src/database/wordsVersion.ts');

/** Changes with everything that the application imports. */
export function computeChecksum(): string {
  // Order counts: the same words in another sequence give another checksum.
  const content = JSON.stringify([ASSET_SCHEMA, readDictionary()]);
  // 16 hex digits keep 64 bits of the hash.
  return createHash('sha256').update(content).digest('hex').slice(0, 16);
}

/** Gives a changed dictionary the next version. */
export function raiseWordsVersion(): void {
  const checksum = computeChecksum();
  // Leaving the version alone here spares installed applications a needless import.
  if (checksum === WORDS_DATA_CHECKSUM) return console.log('The dictionary has not changed');
  const version = WORDS_DATA_VERSION + 1;
  // The whole file is replaced, so edits made there by hand are lost.
  writeFileSync(
    VERSION_FILE,
    `// Written by \`npm run words -- --raise-version\`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = ${version};
export const WORDS_DATA_CHECKSUM = '${checksum}';
`,
  );
  console.log(`The dictionary has version ${version}`);
}
