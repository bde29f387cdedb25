/*
 * Splits a tab-separated file into trimmed cells, with or without each row's place in the file.
 */
import { readFileSync } from 'node:fs';

export interface TsvRow {
  file: string;
  /**
   * Counted from 1 before blank and comment lines are dropped.
   */
  line: number;
  cells: string[];
}

/** Rows of a tab-separated table; '#' starts a comment line. */
export const readTsvRows = (file: string): TsvRow[] =>
  readFileSync(file, 'utf8')
    .split('\n')
    .map((text, i) => ({ file, line: i + 1, cells: text.split('\t').map((cell) => cell.trim()) }))
    .filter(({ cells }) => cells.join('') && !cells[0]!.startsWith('#'));

export const readTsv = (file: string): string[][] => readTsvRows(file).map(({ cells }) => cells);
