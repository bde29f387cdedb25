// All that the words asset is made of.
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** Folders of part files, so that several people can write side by side. */
export const PART_FOLDERS = ['meanings', 'examples', 'simple-definitions', 'collocations'] as const;
export type PartFolder = (typeof PART_FOLDERS)[number];

export const partFiles = (folder: PartFolder) =>
  readdirSync(join(__dirname, folder))
    .filter((name) => name.endsWith('.tsv'))
    .sort()
    .map((name) => join(__dirname, folder, name));

/** Changes with the data, with the code that shapes the asset, and with the key. */
export function hashInputs(key: string): string {
  const code = [
    'assetSchema.ts',
    'coarseLanguage.ts',
    'createWordsAsset.ts',
    'placeSentences.ts',
    'readDictionary.ts',
    'corrections.ts',
    'corrections/libraries.tsv',
    'corrections/sounds.tsv',
    'test-words.txt',
    'words.jsonl.br',
  ];
  const hash = createHash('sha256').update(key);
  for (const file of [
    ...code.map((name) => join(__dirname, name)),
    ...PART_FOLDERS.flatMap(partFiles),
  ]) {
    hash.update(`\0${file.slice(__dirname.length)}\0`).update(readFileSync(file));
  }
  return hash.digest('hex').slice(0, 16);
}
