// The built dictionary table, kept compressed in the repository.
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { brotliCompressSync, brotliDecompressSync, constants } from 'node:zlib';

const TABLE_FILE = join(__dirname, 'words.tsv.br');

/** The cells of one word by column name; an empty cell is NULL. */
export type TableRow = Record<string, string>;

export const readTableFile = () => brotliDecompressSync(readFileSync(TABLE_FILE)).toString();

/** The rows that `wanted` accepts by their id: the others cost nothing. */
export function readTable(wanted: (id: string) => boolean = () => true): TableRow[] {
  const [header, ...lines] = readTableFile().split('\n');
  const columns = header!.split('\t');
  return lines
    .filter((line) => wanted(line.slice(0, line.indexOf('\t'))))
    .map((line) => {
      const cells = line.split('\t');
      return Object.fromEntries(columns.map((column, i) => [column, cells[i]!]));
    });
}

export function writeTable(rows: readonly TableRow[]): void {
  const columns = Object.keys(rows[0]!);
  const lines = [columns, ...rows.map((row) => columns.map((column) => row[column]!))];
  const params = {
    [constants.BROTLI_PARAM_QUALITY]: constants.BROTLI_MAX_QUALITY,
    [constants.BROTLI_PARAM_LGWIN]: constants.BROTLI_MAX_WINDOW_BITS,
  };
  const text = lines.map((cells) => cells.join('\t')).join('\n');
  writeFileSync(TABLE_FILE, brotliCompressSync(text, { params }));
}
