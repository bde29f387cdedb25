import type { WordExplanationRequest } from '@/api';
import type { ParsedLocalWord, WordEtymology } from '@/database';

/** What the server needs to know of a word to explain it. */
export const toExplanationRequest = ({
  word,
  meanings,
  collocations,
  etymology,
}: ParsedLocalWord): WordExplanationRequest => ({
  word: word.word,
  phonetic: word.phoneticUs || word.phoneticUk || '',
  meanings: meanings.map(({ pos, meaningCn, meaningEn }) => ({
    pos,
    meaningCn,
    ...(meaningEn && { meaningEn }),
  })),
  examples: meanings.flatMap(({ exampleEn, exampleCn }) =>
    exampleEn ? { en: exampleEn, cn: exampleCn ?? '' } : [],
  ),
  collocations: collocations.map(({ pattern }) => pattern),
  ...(etymology && { etymology: toRootsAndAffixes(etymology) }),
});

const toRootsAndAffixes = ({
  prefix,
  prefixMeaning = '',
  root,
  rootMeaning = '',
  suffix,
  suffixMeaning = '',
}: WordEtymology) => ({
  roots: root ? [{ root, meaning: rootMeaning }] : [],
  affixes: [
    ...(prefix ? [{ affix: prefix, type: 'prefix' as const, meaning: prefixMeaning }] : []),
    ...(suffix ? [{ affix: suffix, type: 'suffix' as const, meaning: suffixMeaning }] : []),
  ],
});
