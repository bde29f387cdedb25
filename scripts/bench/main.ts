/*
 * Builds the web app and an empty page, then measures the database, a second device and the
 * browser in turn. Figures are printed as soon as a group is ready, and together they decide the
 * exit code. A build that fails throws with its error output, which ends the run before anything
 * is measured.
 */
import { spawnSync } from 'node:child_process';
import path from 'node:path';

import { measureBrowser } from './browser';
import { measureDatabase } from './database';
import { isGood, print } from './report';
import { measureSecondDevice } from './secondDevice';

// What learners feel, each figure as a ratio to a plain reference of the same run.

function build(cwd: string, ...command: string[]): void {
  const env = { ...process.env, EXPO_PUBLIC_DEV_TOOLS: '1' };
  const { status, stderr } = spawnSync('npx', command, { cwd, env, encoding: 'utf8' });
  if (status !== 0) throw new Error(stderr);
}

async function main() {
  console.log('Building the pages to compare…');
  build('.', 'tsx', 'scripts/exportWeb.ts');
  const output = path.resolve('dist-empty');
  build('scripts/bench/emptyPage', 'expo', 'export', '-p', 'web', '--output-dir', output);

  // The database comes before the browser, because `measureBrowser` needs the import time found
  // here.
  const { figures, nativeImportMs } = await measureDatabase();
  figures.push(await measureSecondDevice());
  print(figures);
  const browserFigures = await measureBrowser(nativeImportMs);
  print(browserFigures);
  process.exitCode = isGood([...figures, ...browserFigures]) ? 0 : 1;
}

void main();
