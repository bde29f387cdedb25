// The tables that the project wrote itself; each says in its first line what it holds.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { readTsv } from '../tsv';

const fileOf = (name: string) => join(__dirname, 'tables', name);

/** Blank-separated words; '#' starts a comment line. */
function readWords(name: string): ReadonlySet<string> {
  const lines = readFileSync(fileOf(name), 'utf8').split('\n');
  const text = lines.filter((line) => !line.startsWith('#')).join(' ');
  return new Set(text.split(/\s+/).filter(Boolean));
}

export interface ProperName {
  word: string;
  pos: string;
  cn: string;
}

/** One part of speech with its Chinese senses. */
export interface SenseGroup {
  pos: string;
  senses: string[];
  register: string | null;
}

export interface ProjectTables {
  /** Names in lower case. */
  names: ReadonlyMap<string, ProperName>;
  glosses: ReadonlyMap<string, SenseGroup[]>;
  /** Key → the right spelling. */
  respelt: ReadonlyMap<string, string>;
  definitions: ReadonlyMap<string, string>;
  phrases: ReadonlyMap<string, string>;
  excluded: ReadonlySet<string>;
  primary: ReadonlySet<string>;
  business: ReadonlySet<string>;
  /** Words without parts, though they look as if they had some. */
  unsplit: ReadonlySet<string>;
  /** prefix, root or suffix; forms; meaning; exceptions */
  wordParts: string[][];
}

export function readProjectTables(): ProjectTables {
  const names = new Map<string, ProperName>();
  for (const [word, pos, cn] of readTsv(fileOf('names.tsv'))) {
    names.set(word!.toLowerCase(), { word: word!, pos: pos!, cn: cn! });
  }
  const glosses = new Map<string, SenseGroup[]>();
  for (const [word, pos, cn] of readTsv(fileOf('glosses.tsv'))) {
    // "家伙（口语）": the note becomes the sense's register
    const senses = cn!.replace(/（[^（）]*口语[^（）]*）/g, '').split('；');
    const register = /（[^（）]*口语/.test(cn!) ? '口语' : null;
    glosses.set(word!, [...(glosses.get(word!) ?? []), { pos: pos!, senses, register }]);
  }
  return {
    names,
    glosses,
    respelt: new Map(readTsv(fileOf('respelt.tsv')) as [string, string][]),
    definitions: new Map(readTsv(fileOf('definitions.tsv')) as [string, string][]),
    phrases: new Map(readTsv(fileOf('phrases.tsv')) as [string, string][]),
    excluded: readWords('exclude.txt'),
    primary: readWords('primary.txt'),
    business: readWords('business.txt'),
    unsplit: readWords('unsplit.txt'),
    wordParts: readTsv(fileOf('roots.tsv')),
  };
}
