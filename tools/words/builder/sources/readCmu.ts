import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** Word → its American pronunciations, each a list of ARPAbet symbols. */
export type Pronunciations = ReadonlyMap<string, string[][]>;

const ENTRY = /^\s+"?([a-z'.-]+)(?:\(\d\))?"?: "([A-Z0-9 ]+)"/gm;

/** The package is read as a text: none of its code runs. */
export function readCmu(folder: string): Pronunciations {
  const sounds = new Map<string, string[][]>();
  const text = readFileSync(join(folder, 'cmu-pronouncing-dictionary/index.js'), 'utf8');
  for (const [, word, symbols] of text.matchAll(ENTRY)) {
    sounds.set(word!, [...(sounds.get(word!) ?? []), symbols!.split(' ')]);
  }
  return sounds;
}
