// One word on its way into the dictionary, and what all steps look things up in.
import type { ProjectTables, ProperName, SenseGroup } from './projectTables';
import type { Pronunciations } from './sources/readCmu';
import type { Ecdict, EcdictRow } from './sources/readEcdict';
import type { Spellings } from './sources/readScowl';
import type { WordNet } from './sources/readWordNet';

export interface Sources {
  tables: ProjectTables;
  ecdict: Ecdict;
  spellings: Spellings;
  wordNet: WordNet;
  pronunciations: Pronunciations;
}

export interface Meaning extends SenseGroup {
  en: string | null;
}

export interface Entry {
  /** The word in lower case: its id. */
  key: string;
  word: string;
  source: EcdictRow;
  name?: ProperName;
  /** Marks of the exam lists that hold it. */
  exams: Set<string>;
  isPrimary: boolean;
  isBusiness: boolean;
  /** Ranks in the American and in the British corpus; 0 = not ranked. */
  american: number;
  british: number;
  /** The source's code of a form → the form. */
  forms: Record<string, string>;
  /** The British spelling points to the American one. */
  variantOf?: Entry;
  /** An untaught word points to the better known one that it is made of. */
  memberOf?: Entry;
  /** The rank that decides about the band. */
  rank: number;
  glosses: SenseGroup[];
  meanings: Meaning[];
}

export type Entries = Map<string, Entry>;

export function headOf(entry: Entry): Entry {
  let head = entry;
  // spellings and families are never nested deeper
  for (let i = 0; i < 6; i++) head = head.variantOf ?? head.memberOf ?? head;
  return head;
}
