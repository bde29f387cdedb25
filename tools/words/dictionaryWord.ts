/** One word as the built table holds it. */
export interface DictionaryWord {
  /** The word in lower case, as it was first written. Learners' progress refers to it: a word that is respelt keeps it. */
  id: string;
  word: string;
  phoneticUs: string | null;
  phoneticUk: string | null;
  /** Short enough for a quiz button. */
  meaningCn: string;
  /** 1 primary school … 8 rare. */
  level: number;
  /** Frequency band, 1 to 25. */
  band: number;
  /** The headword that a spelling variant or a family member belongs to. */
  head: string | null;
  /** The American spelling that a British one shares its meanings with. */
  spellingOf: string | null;
  meanings: Meaning[];
  etymology: Etymology | null;
  collocations: Collocation[];
  /** Its inflected forms. */
  forms: Form[];
  libraries: string[];
}

export interface Meaning {
  pos: string;
  cn: string;
  en: string | null;
  register: string | null;
}

export interface Etymology {
  prefix?: string;
  prefixMeaning?: string;
  root?: string;
  rootMeaning?: string;
  suffix?: string;
  suffixMeaning?: string;
  analysis: string;
}

export interface Form {
  text: string;
  type: FormType;
}

export type FormType =
  | 'third_person'
  | 'plural'
  | 'past'
  | 'past_participle'
  | 'present_participle'
  | 'comparative'
  | 'superlative';

export interface Collocation {
  pattern: string;
  cn: string;
}

// prettier-ignore
export const LIBRARIES = [
  '小学', '初中', '高中', '四级', '六级', '考研', '专四', '专八', 'BEC', 'GRE', 'GMAT', '托福', '雅思', 'SAT', 'COCA',
];
