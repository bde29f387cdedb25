// Word families: an untaught word that is plainly made of a better known one ("dolefully", "payslip") belongs to it.
import type { Entries, Entry } from './entry';

/** Nobody derives a word from one that is rarer than this. */
const LAST_BASE_RANK = 15000;
/**
 * The rank that both halves of a compound must stay under.
 */
const EVERYDAY_RANK = 5000;

/**
 * Alternatives are tried from left to right, so "counter" has to stand before "co": otherwise
 * "counteract" would lose only "co" and leave "unteract".
 */
const PREFIXES =
  /^(re|mis|over|under|super|semi|counter|anti|inter|sub|ultra|micro|multi|pre|out|de|co)/;
const NOUN_AND_ADJECTIVE_ENDINGS = /(less|like|ship|hood|ful|wise|ward|wards|some)$/;
// prettier-ignore
const OTHER_ENDINGS = [
  'ish', 'ist', 'ism', 'ize', 'ing', 'ed', 'y', 'al', 'ity', 'ment', 'ation', 'ion', 'ic', 'ical', 'ive', 'ance', 'ence',
];

/** A pattern, and the ways to rebuild the base of a word that has it. */
const FAMILY: [RegExp, (word: string) => string[]][] = [
  [
    /ly$/,
    (w) => [
      w.slice(0, -2),
      `${w.slice(0, -2)}le`,
      w.replace(/ily$/, 'y'),
      w.replace(/ally$/, ''),
      w.replace(/ly$/, 'l'),
      w.replace(/y$/, 'e'),
    ],
  ],
  [/ness$/, (w) => [w.slice(0, -4), w.replace(/iness$/, 'y')]],
  [/^un|^non/, (w) => [w.replace(/^(un|non)/, '')]],
  [PREFIXES, (w) => [w.replace(PREFIXES, '')]],
  [
    /(er|or|ers)$/,
    (w) => [w.slice(0, -2), w.slice(0, -1), w.replace(/(.)\1er$/, '$1'), w.replace(/ier$/, 'y')],
  ],
  [
    NOUN_AND_ADJECTIVE_ENDINGS,
    (w) => [w.replace(NOUN_AND_ADJECTIVE_ENDINGS, ''), w.replace(/i(less|hood|ful)$/, 'y')],
  ],
  [/(able|ible)$/, (w) => [w.slice(0, -4), `${w.slice(0, -4)}e`, w.replace(/(.)\1able$/, '$1')]],
  [/(ish|ist|ism|ize|ing|ed|y|al|ity|ment|ation|ition|ion|ic|ical|ive|ance|ence)$/, rebuildStem],
];

/**
 * Several endings can fit one word, and their order in OTHER_ENDINGS is the order of the
 * candidates: "musical" gives "music" (al) before "muse" (ical). A doubled last letter is also
 * tried single: "running" → "runn" → "run".
 */
function rebuildStem(word: string): string[] {
  return OTHER_ENDINGS.filter((ending) => word.endsWith(ending)).flatMap((ending) => {
    const stem = word.slice(0, -ending.length);
    return [
      stem,
      `${stem}e`,
      `${stem}y`,
      ...(/(.)\1$/.test(stem) ? [stem.slice(0, -1)] : []),
      ...(ending === 'ity' ? [stem.replace(/abil$/, 'able').replace(/ibil$/, 'ible')] : []),
    ];
  });
}

/**
 * Needs variantOf and the ranks in place. With all ranks still 0, findBase would find nothing,
 * while any two known halves would pass as a compound.
 */
export function linkFamilies(entries: Entries): void {
  for (const entry of entries.values()) {
    if (entry.variantOf || isTaught(entry)) continue;
    const base = findBase(entry, entries) ?? findCompoundHead(entry, entries);
    // This is the direct base only; if that is itself a member of another word, the chain is not
    // followed here.
    if (base) entry.memberOf = base;
  }
}

const isTaught = ({ exams, isPrimary, isBusiness, name, source }: Entry) =>
  Boolean(exams.size || isPrimary || isBusiness || name || source.oxford);

function findBase(entry: Entry, entries: Entries): Entry | undefined {
  // A base must be clearly more common, not just a little: for rank 10000 it has to be below 8000.
  // From rank 18750 on, the fixed limit of 15000 decides.
  const isBetterKnown = (base: Entry) =>
    !base.variantOf && base.rank < Math.min(entry.rank * 0.8, LAST_BASE_RANK);
  // Order matters: the first pattern that yields a better known base wins, and a pattern without
  // one passes the word on to the next.
  for (const [pattern, rebuild] of FAMILY) {
    if (!pattern.test(entry.key)) continue;
    for (const text of rebuild(entry.key)) {
      // A replacement that matches nothing gives back the word itself, which is skipped here.
      const base = text.length > 2 && text !== entry.key ? entries.get(text) : undefined;
      if (base && isBetterKnown(base)) return base;
    }
  }
  return undefined;
}

/** Compounds of two everyday words ("birdcage") belong to the second. */
function findCompoundHead({ key }: Entry, entries: Entries): Entry | undefined {
  // Both halves keep at least three letters, so words under six never enter the loop. "birdcage"
  // is cut at 3, 4 and 5, and the first cut with two everyday halves wins.
  for (let i = 3; i <= key.length - 3; i++) {
    const [first, second] = [entries.get(key.slice(0, i)), entries.get(key.slice(i))];
    if (first && second && first.rank < EVERYDAY_RANK && second.rank < EVERYDAY_RANK) return second;
  }
  return undefined;
}
