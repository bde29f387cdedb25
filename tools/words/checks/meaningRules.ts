// What a program can judge of a written meaning.
import { checkChineseGloss } from './chinese';
import { checkDefinition } from './definitionRules';
import type { Vocabulary } from './vocabulary';

const MAX_SENSES = 4;
// prettier-ignore
const PARTS_OF_SPEECH = [
  'n.', 'v.', 'adj.', 'adv.', 'prep.', 'conj.', 'pron.', 'num.', 'art.', 'int.', 'aux.',
];

export interface WrittenMeaning {
  word: string;
  pos: string;
  /** Senses with "；" between them. */
  cn: string;
  definition?: string | undefined;
}

export function checkMeaning(
  { word, pos, cn, definition }: WrittenMeaning,
  vocabulary: Vocabulary,
): string[] {
  // A word that the dictionary lacks is reported alone. The faults below are gathered instead, so
  // that one run shows them all.
  if (!vocabulary.byWord.has(word)) return ['no word of the dictionary'];
  const faults: string[] = [];
  if (!PARTS_OF_SPEECH.includes(pos)) faults.push(`no part of speech: ${pos}`);
  const senses = cn.split('；');
  if (senses.length > MAX_SENSES) faults.push(`${senses.length} senses, ${MAX_SENSES} at most`);
  // A Set drops equal strings: "书；书" makes 2 senses but a set of 1. Notes still count here, so "书"
  // and "书（口语）" are two senses.
  if (new Set(senses).size < senses.length) faults.push('says a sense twice');
  // A note may name English words: "是（be 的第三人称单数）".
  const withoutNotes = senses.map((sense) => sense.replace(/（[^）]*）/g, '') || sense);
  // A sense that is nothing but a note was kept whole above, so the gloss check sees its note
  // rather than an empty string.
  faults.push(...withoutNotes.flatMap(checkChineseGloss));
  // An empty definition is passed over like a missing one.
  if (definition) faults.push(...checkDefinition(word, definition, vocabulary));
  return faults;
}
