// Which word libraries hold a word, and at which stage learners meet it.
import { LIBRARIES } from '../dictionaryWord';
import type { BandedEntry } from './assignBands';

/** Marks of the source → libraries. */
const EXAMS: Record<string, string> = {
  zk: '初中',
  gk: '高中',
  cet4: '四级',
  cet6: '六级',
  ky: '考研',
  toefl: '托福',
  ielts: '雅思',
  gre: 'GRE',
};
const COCA_WORDS = 20000;
/** Whoever learns for these exams has known the words of the first years for long. */
const FOR_ADVANCED = ['GRE', 'GMAT', '托福', '雅思'];
const TAUGHT_BEFORE = ['小学', '初中'];

/** The libraries that no source marks follow rules of our own. */
export function librariesOf({ entry, head, band }: BandedEntry): string[] {
  const has = (...exams: string[]) => exams.some((exam) => entry.exams.has(exam));
  const isBetween = (first: number, last: number) => band >= first && band <= last;
  const libraries = new Set([...entry.exams].map((exam) => EXAMS[exam]));
  const add = (library: string, isMember: boolean) => isMember && libraries.add(library);

  add('小学', entry.isPrimary);
  add('专四', has('cet4', 'cet6', 'ky') && !has('zk') && isBetween(1, 8));
  add('专八', has('cet6', 'ky', 'toefl', 'ielts', 'gre') && !has('gk', 'cet4') && isBetween(5, 14));
  add('BEC', entry.isBusiness || (entry.variantOf !== undefined && head.isBusiness));
  add('GMAT', has('gre') && has('toefl', 'cet6') && isBetween(3, 12));
  add('SAT', has('gre') && has('toefl', 'ielts', 'ky') && !has('gk') && isBetween(6, 16));
  add('COCA', entry.american > 0 && entry.american <= COCA_WORDS);
  if (TAUGHT_BEFORE.some((library) => libraries.has(library))) {
    for (const library of FOR_ADVANCED) libraries.delete(library);
  }
  return LIBRARIES.filter((library) => libraries.has(library));
}

const STAGES = [['小学'], ['初中'], ['高中'], ['四级'], ['六级', '考研'], ['雅思', '托福']];

/** 1 primary school … 8 rare: the first school or exam stage that teaches the word, else by band. */
export function levelOf(libraries: readonly string[], band: number): number {
  const stage = STAGES.findIndex((tags) => tags.some((tag) => libraries.includes(tag)));
  if (stage >= 0) return stage + 1;
  if (band <= 4) return 3;
  if (band <= 8) return 5;
  return band <= 14 ? 7 : 8;
}
