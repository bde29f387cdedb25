// British spellings point to the American one and share its exam marks and ranks.
import type { Entries, Entry } from './entry';
import type { Spellings } from './sources/readScowl';

/** British → American. */
const PATTERNS: [RegExp, string][] = [
  [/our(?=$|s|ed|ing|able|ful|less|ite|hood|er|ly)/, 'or'],
  [/is(e|ed|er|ing|ation|able)$/, 'iz$1'],
  [/ys(e|er)$/, 'yz$1'],
  [/re$/, 'er'],
  [/ogue$/, 'og'],
  [/ence$/, 'ense'],
  [/ll(ed|ing|er|ery|or|ous)$/, 'l$1'],
  [/ae/, 'e'],
  [/oe/, 'e'],
  [/l(ment|ful|fully)$/, 'll$1'],
  [/l$/, 'll'],
  [/mme$/, 'm'],
  [/grey/, 'gray'],
  [/plough/, 'plow'],
  [/sceptic/, 'skeptic'],
  [/mould/, 'mold'],
  [/moult/, 'molt'],
  [/eing$/, 'ing'],
  [/dgement/, 'dgment'],
  [/ou/, 'o'],
  [/tyre/, 'tire'],
  [/pyjamas/, 'pajamas'],
  [/aluminium/, 'aluminum'],
  [/moustache/, 'mustache'],
  [/jewellery/, 'jewelry'],
  [/cosy/, 'cozy'],
  [/aeroplane/, 'airplane'],
];

export function linkSpellings(entries: Entries, spellings: Spellings): void {
  for (const entry of entries.values()) {
    if (!spellings.isBritish(entry.key)) continue;
    const american = PATTERNS.map(([from, to]) => entries.get(entry.key.replace(from, to))).find(
      (other) => other && other !== entry && spellings.isAmerican(other.key),
    );
    if (american) link(entry, american);
  }
}

function link(british: Entry, american: Entry): void {
  british.variantOf = american;
  american.american = betterRank(american.american, british.american);
  american.british = betterRank(american.british, british.british);
  // one set for both: what is added to one later counts for the other too
  british.exams = american.exams = new Set([...british.exams, ...american.exams]);
}

/** 0 = not ranked. */
const betterRank = (a: number, b: number) => (a && b ? Math.min(a, b) : a || b);
