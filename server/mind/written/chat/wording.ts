/*
 * Rewrites the English half of a line to suit a partner's variant and style, and passes the
 * Chinese half through as it is. sayAs looks in a cache and calls word on a miss; word applies the
 * American list first and then the formal or the slang one, through change. sayInEveryWay goes
 * through sayAs as well, so it fills the same cache.
 */
import type { Partner } from '../../types';
import type { Line } from './line';

type Changes = readonly (readonly [RegExp, string])[];

/**
 * The first three have no closing word boundary, so they reach longer forms too: colourful becomes
 * colorful. The lookarounds on flat spare "be flat" and "flat at".
 */
const AMERICAN: Changes = [
  [/\bfavourite/g, 'favorite'],
  [/\bcolour/g, 'color'],
  [/\bneighbour/g, 'neighbor'],
  [/\bmaths\b/g, 'math'],
  [/\bMaths\b/g, 'Math'],
  [/\bmum\b/g, 'mom'],
  [/\bMum\b/g, 'Mom'],
  [/\bfilm\b/g, 'movie'],
  [/\bfilms\b/g, 'movies'],
  [/\bcinema\b/g, 'movie theater'],
  [/(?<!\bbe )\bflat\b(?! at)/g, 'apartment'],
  [/\bflatmate\b/g, 'roommate'],
  [/\bhead teacher\b/g, 'principal'],
  [/\btorch\b/g, 'flashlight'],
  [/\blike sport\b/g, 'like sports'],
  [/\btyres\b/g, 'tires'],
  [/\bmetres\b/g, 'meters'],
  [/\bpractising\b/g, 'practicing'],
  [/\bPractise\b/g, 'Practice'],
  [/\bbiscuits?\b/g, 'cookies'],
  [/\bwashing-up\b/g, 'dishes'],
  [/\bholiday\b/g, 'vacation'],
];

/**
 * The order matters: can't and won't must come before the general n't, which would leave "ca not"
 * and "wo not". The entry for 's names its words, so a possessive such as Tom's stays.
 */
const FORMAL: Changes = [
  [/\b([Cc]an)'t\b/g, '$1not'],
  [/\b([Ww])on't\b/g, '$1ill not'],
  [/n't\b/g, ' not'],
  [/\b([Ll])et's\b/g, '$1et us'],
  [/\bI'm\b/g, 'I am'],
  [/'re\b/g, ' are'],
  [/'ve\b/g, ' have'],
  [/'ll\b/g, ' will'],
  [/\bI'd\b/g, 'I would'],
  [/\b([Tt]hat|[Ii]t|[Ww]hat|[Ww]ho|[Hh]ere|[Tt]here)'s\b/g, '$1 is'],
  [/\bHey\b/g, 'Hello'],
  [/\bYeah\b/g, 'Yes'],
];

const SLANG: Changes = [
  [/\bgoing to (?=[a-z]+\b)(?!the|a|bed|school|work|sleep)/g, 'gonna '],
  [/\b([Ww])ant to\b/g, '$1anna'],
  [/\bHello\b/g, 'Yo'],
  [/\bvery\b/g, 'super'],
  [/\bfriend\b/g, 'buddy'],
  [/\bI don't know\b/g, 'I dunno'],
];

/**
 * Each pattern sees the text as the earlier ones left it.
 */
const change = (text: string, changes: Changes): string =>
  changes.reduce((changed, [from, to]) => changed.replace(from, to), text);

type Manner = Pick<Partner, 'variant' | 'style'>;

/**
 * Keyed by the line object, not by its text, so an equal line built anew is worded again. An entry
 * can be collected together with its line.
 */
const worded = new WeakMap<Line, Map<string, Line>>();

/** The English as this partner says it. The same line always comes out the same. */
export function sayAs(manner: Manner, line: Line): Line {
  const ways = worded.get(line) ?? new Map<string, Line>();
  worded.set(line, ways);
  const key = `${manner.variant} ${manner.style}`;
  const said = ways.get(key) ?? word(manner, line);
  ways.set(key, said);
  return said;
}

function word({ variant, style }: Manner, [en, zh]: Line): Line {
  let text = variant === 'american' ? change(en, AMERICAN) : en;
  if (style === 'formal') text = change(text, FORMAL);
  if (style === 'slang') text = change(text, SLANG);
  return [text, zh];
}

export const sayInEveryWay = (line: Line): string[] => [
  ...new Set(
    (['american', 'british'] as const).flatMap((variant) =>
      (['formal', 'casual', 'slang'] as const).map((style) => sayAs({ variant, style }, line)[0]),
    ),
  ),
];
