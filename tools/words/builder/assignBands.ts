// 25 bands of 1,000 headwords each, by rank; family members stand in the band of their own frequency.
import { headOf, type Entries, type Entry, type Sources } from './entry';

const HEADWORDS_PER_BAND = 1000;
const BANDS = 25;
/** Of the family members only those that a reader really meets. */
const LAST_AMERICAN_MEMBER = 20000;
const LAST_BRITISH_MEMBER = 15000;

/** A word that the dictionary holds. */
export interface BandedEntry {
  entry: Entry;
  head: Entry;
  band: number;
}

export function assignBands(entries: Entries, { tables }: Sources): BandedEntry[] {
  const heads = [...entries.values()]
    .filter((entry) => headOf(entry) === entry)
    .sort((a, b) => a.rank - b.rank || (a.key < b.key ? -1 : 1))
    .slice(0, HEADWORDS_PER_BAND * BANDS);
  const headBands = new Map(heads.map((head, i) => [head, Math.floor(i / HEADWORDS_PER_BAND) + 1]));
  const lastRanks = Array.from(
    { length: BANDS },
    (_, i) => heads[Math.min(heads.length, (i + 1) * HEADWORDS_PER_BAND) - 1]!.rank,
  );
  const bandOfRank = (rank: number) => lastRanks.findIndex((last) => rank <= last) + 1 || BANDS;

  const isMet = ({ exams, isPrimary, key, american, british }: Entry) =>
    exams.size > 0 ||
    isPrimary ||
    tables.glosses.has(key) ||
    (american > 0 && american <= LAST_AMERICAN_MEMBER) ||
    (british > 0 && british <= LAST_BRITISH_MEMBER);

  return [...entries.values()].flatMap((entry) => {
    const head = headOf(entry);
    const headBand = headBands.get(head);
    if (!headBand || !(head === entry || entry.variantOf || isMet(entry))) return [];
    const isSameBand = head === entry || entry.variantOf;
    const band = isSameBand ? headBand : Math.max(headBand, bandOfRank(entry.rank));
    return [{ entry, head, band }];
  });
}
