/*
 * Installs a SQLite package for Node into a cache folder on first use and opens database files
 * with it. The package has a folder of its own as install prefix, and is loaded from there rather
 * than from the project's dependencies.
 */
import { execFileSync } from 'node:child_process';
import { existsSync, mkdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';

const PACKAGE = 'better-sqlite3-multiple-ciphers';
const folder = path.resolve('node_modules/.cache/quillory-bench');

export interface NativeDatabase {
  prepare(sql: string): {
    run(...params: unknown[]): unknown;
    all(...params: unknown[]): unknown[];
  };
  exec(sql: string): unknown;
  pragma(text: string): unknown;
  close(): void;
}

/** The plain reference: SQLite as it runs without a phone or a browser. Compiled once, for a minute. */
export function openNativeDatabase(file: string): NativeDatabase {
  // Only the package's folder is looked for, not its version: after changing the version below,
  // delete the cache folder, or the old copy stays in use.
  if (!existsSync(path.join(folder, 'node_modules', PACKAGE))) {
    console.log('Compiling the native SQLite that the figures are compared with…');
    mkdirSync(folder, { recursive: true });
    const args = ['install', '--prefix', folder, '--no-save', `${PACKAGE}@12`];
    execFileSync('npm', args, { stdio: 'inherit' });
  }
  // Resolution starts in the cache folder; the `index.js` named here serves as a starting point
  // and need not exist.
  const Database = createRequire(path.join(folder, 'index.js'))(PACKAGE) as new (
    file: string,
  ) => NativeDatabase;
  return new Database(file);
}
