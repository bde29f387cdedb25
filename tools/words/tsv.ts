import { readFileSync } from 'node:fs';

/** Rows of a tab-separated table; '#' starts a comment line. */
export const readTsv = (file: string): string[][] =>
  readFileSync(file, 'utf8')
    .split('\n')
    .filter((line) => line.trim() && !line.startsWith('#'))
    .map((line) => line.split('\t').map((cell) => cell.trim()));
