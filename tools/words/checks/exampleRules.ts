// What a program can judge of one example sentence.
import { escapePattern } from '@/escapePattern';

import { checkChineseSentence } from './chinese';
import { baseWord, wordsOf } from './tokens';
import type { DictionaryWord } from '../dictionaryWord';
import type { Vocabulary } from './vocabulary';

const MIN_WORDS = 5;
const MAX_WORDS = 14;
const HAN = /\p{Script=Han}/u;
/** Words of these bands may stand in every sentence. */
export const EASY_BAND = 2;
/**
 * One library more than the coverage counts: words of 高中 loosen the limit here but do not by
 * themselves call for sentences.
 */
const SCHOOL_LIBRARIES = ['小学', '初中', '高中'];

export interface Example {
  word: string;
  en: string;
  cn: string;
  /**
   * Part of speech that the sentence shows; when given, it must be one of the entry's meanings.
   */
  pos?: string | undefined;
}

export function checkExample(
  { word, en, cn, pos }: Example,
  vocabulary: Vocabulary,
  names: ReadonlySet<string>,
): string[] {
  const entry = vocabulary.byWord.get(word);
  if (!entry) return ['no word of the dictionary (capitals count: "Chinese", "TV")'];
  const words = wordsOf(en);
  const faults: string[] = [];
  if (words.length < MIN_WORDS || words.length > MAX_WORDS) {
    faults.push(`${words.length} words; ${MIN_WORDS} to ${MAX_WORDS} are right`);
  }
  if (!standsIn(word, en)) faults.push('the word does not stand in the sentence as it is');
  if (pos && !entry.meanings.some((meaning) => meaning.pos === pos)) {
    faults.push(`no meaning of the word is ${pos}`);
  }
  // Names, numbers and the word itself are never too hard. If the word is not taught at school,
  // school words pass whatever their band. What remains must be in band 1 or 2 or in the word's
  // own band.
  const hard = words.filter((text) => {
    // Capitals stay for the comparison with the names; only the lookups in the vocabulary use
    // lower case.
    const token = baseWord(text);
    if (names.has(token) || /^\d/.test(token) || standsIn(word, text)) return false;
    if (!isTaughtAtSchool(entry) && vocabulary.basesOf(token.toLowerCase()).some(isTaughtAtSchool))
      return false;
    const band = vocabulary.bandOf(token.toLowerCase());
    return band === undefined || (band > EASY_BAND && band !== entry.band);
  });
  if (hard.length) {
    const why = hard.map((text) => {
      const band = vocabulary.bandOf(baseWord(text).toLowerCase());
      return `${text} (${band ? `band ${band}` : 'unknown'})`;
    });
    faults.push(`too hard: ${why.join(', ')}`);
  }
  // The rules do not stop at the first fault, so one run shows all that is wrong with a sentence.
  return [
    ...faults,
    ...checkEnglishSentence(en),
    ...checkChineseSentence(cn),
    ...checkPair(en, cn),
  ];
}

const isTaughtAtSchool = ({ libraries }: DictionaryWord) =>
  SCHOOL_LIBRARIES.some((library) => libraries.includes(library));

/** Whether the translation holds a character of any of the word's meanings. If not, a reader should look at the sense. */
export function showsKnownSense({ word, cn }: Example, vocabulary: Vocabulary): boolean {
  // A word that is not in the dictionary has no meanings, so its sentence counts as doubtful.
  const meanings = vocabulary.byWord.get(word)?.meanings ?? [];
  // One shared character is enough: the meaning 跑步 fits 他跑回家 through 跑. The Han test keeps
  // punctuation in a meaning from counting as a match.
  return meanings.some((meaning) =>
    [...meaning.cn].some((char) => HAN.test(char) && cn.includes(char)),
  );
}

/** As a whole word, as questions find it to blank it out; only the sentence's first letter may be a capital. */
export function standsIn(word: string, sentence: string): boolean {
  const literal = escapePattern(word);
  const capital = literal.charAt(0).toUpperCase() + literal.slice(1);
  // The lookarounds take the place of \b, which would fail after a word that ends in a mark, such
  // as "Mr." before a blank. "art" is not found in "Start", nor "run" in "runs". The second branch
  // allows the capital only when nothing but marks and blanks stands before it.
  return new RegExp(`(?<!\\w)${literal}(?!\\w)|^\\W*${capital}(?!\\w)`).test(sentence);
}

function checkEnglishSentence(en: string): string[] {
  const faults: string[] = [];
  if (!/^["“]?[A-Z0-9]/.test(en)) faults.push('the sentence begins with a small letter');
  if (!/[.?!]["”]?$/.test(en)) faults.push('the sentence needs . ? or ! at its end');
  // Beyond plain ASCII only curly double quotes, é, ñ and the long dash pass; a curly apostrophe
  // is a fault.
  if (/[^\x20-\x7e“”éñ—]/.test(en))
    faults.push("odd characters in the English (use ' as apostrophe)");
  // A full stop directly before a letter is left alone, so "p.m." passes.
  if (/ {2}| [,.?!]|[,?!][A-Za-z]/.test(en)) faults.push('a blank too many or missing');
  return faults;
}

function checkPair(en: string, cn: string): string[] {
  const asks = (text: string) => /[?？]["”]?$/.test(text);
  const faults = asks(en) === asks(cn) ? [] : ['one side is a question, the other is not'];
  // Characters of the translation, marks included, for each English word: five words allow 4 to 20
  // characters.
  const ratio = cn.length / wordsOf(en).length;
  if (ratio < 0.7 || ratio > 4) faults.push('the lengths of sentence and translation do not fit');
  return faults;
}
