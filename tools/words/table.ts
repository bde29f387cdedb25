// The built dictionary table, kept compressed in the repository: one word a line, as JSON.
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { brotliCompressSync, brotliDecompressSync, constants } from 'node:zlib';
import type { DictionaryWord } from './dictionaryWord';

export const TABLE_FILE = join(__dirname, 'words.jsonl.br');

/** Only these words when their ids are given: the others then cost nothing. */
export function readTable(ids?: ReadonlySet<string>): DictionaryWord[] {
  const lines = brotliDecompressSync(readFileSync(TABLE_FILE)).toString().split('\n');
  const idAt = (line: string) => /"id":"([^"]+)"/.exec(line)![1]!;
  return lines
    .filter((line) => !ids || ids.has(idAt(line)))
    .map((line) => JSON.parse(line) as DictionaryWord);
}

export function writeTable(words: readonly DictionaryWord[]): void {
  const params = {
    [constants.BROTLI_PARAM_QUALITY]: constants.BROTLI_MAX_QUALITY,
    [constants.BROTLI_PARAM_LGWIN]: constants.BROTLI_MAX_WINDOW_BITS,
  };
  const text = words.map((word) => JSON.stringify(word)).join('\n');
  writeFileSync(TABLE_FILE, brotliCompressSync(text, { params }));
}
