import { mendGraveWords } from './spelling';

const SPELLINGS: readonly (readonly [RegExp, string])[] = [
  [/\b(?:ca|can ?)no?'?t\b|\bcannot\b/g, 'can not'],
  [/\bwon't\b|\bwont\b/g, 'will not'],
  [/\b(do|does|did|is|are|was|were|has|have|had|would|could|should)n'?t\b/g, '$1 not'],
  [/\bdonot\b/g, 'do not'],
  [/\b(?:i'm|im)\b/g, 'i am'],
  [/\b(i|you|we|they)'?ve\b/g, '$1 have'],
  [/\bi'd\b/g, 'i would'],
  [/\bi'll\b/g, 'i will'],
  [/\b(he|she|it|that|there|what|life|who)'s\b/g, '$1 is'],
  [/\b(?:whats)\b/g, 'what is'],
  [/\b(we|they|you)'re\b/g, '$1 are'],
  [/\b(?:wanna|wana|want 2)\b/g, 'want to'],
  [/\bgonna\b/g, 'going to'],
  [/\bmy self\b/g, 'myself'],
  [/\b(?:no one|noone|no body)\b/g, 'nobody'],
  [/\b(?:every one|everyone)\b/g, 'everybody'],
  [/\banymore\b/g, 'any more'],
  // They change the tone, not what is told.
  [
    /\b(?:just|really|very|so|always|often|sometimes|even|still|only|actually|maybe|probably|already|finally|honestly|kind of|a little|a bit) /g,
    '',
  ],
];

/** What was typed in haste, with or without apostrophes, in one spelling and without filling words. */
export function toPlainWords(text: string): string {
  let plain = text
    .normalize('NFKC')
    .toLowerCase()
    .replace(/[‘’`´]/g, "'")
    .replace(/\s+/g, ' ')
    .replace(/(?<=\p{Script=Han}) (?=\p{Script=Han})/gu, '')
    .trim();
  for (const [from, to] of SPELLINGS) plain = plain.replace(from, to);
  return mendGraveWords(plain);
}

/** One pattern out of many; a space stands for any white space between words. */
export const anyOf = (...patterns: readonly RegExp[]): RegExp =>
  new RegExp(patterns.map(({ source }) => `(?:${source})`).join('|'), 'u');
