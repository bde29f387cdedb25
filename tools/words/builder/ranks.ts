// How common a word is: one rank from two corpora, for school words at most the rank of their stage.
import type { Entries, Entry } from './entry';

/** A word of an exam list that neither corpus ranks stands here. */
const UNRANKED: Record<string, number> = {
  zk: 2500,
  gk: 4500,
  cet4: 6500,
  cet6: 9000,
  ky: 9000,
  ielts: 15000,
  toefl: 30000,
  gre: 45000,
};
const UNRANKED_BUSINESS = 12000;
const UNRANKED_OTHER = 30000;
/** Words taught this early are known early, however rare they are in newspapers ("giraffe"). */
const LATEST_PRIMARY = 1800;
const LATEST: Record<string, number> = { zk: 2800, gk: 4800, cet4: 7800 };

/** American weighs a little more, and one low rank is enough to be common. */
export function blendRanks(american: number, british: number): number {
  if (american && british) {
    const mean = Math.exp(0.55 * Math.log(american) + 0.45 * Math.log(british));
    return Math.min(mean, 2.2 * Math.min(american, british));
  }
  return american ? 1.4 * american : 2.2 * british;
}

export function rankEntries(entries: Entries): void {
  for (const entry of entries.values()) entry.rank = rankOf(entry);
}

function rankOf({ name, exams, american, british, isPrimary, isBusiness }: Entry): number {
  let rank = name && !american ? british : blendRanks(american, british);
  if (!rank) {
    const stages = [...exams].map((exam) => UNRANKED[exam] ?? UNRANKED_OTHER);
    if (stages.length) rank = Math.min(...stages);
    else rank = isBusiness ? UNRANKED_BUSINESS : UNRANKED_OTHER;
  }
  // the hundredth keeps the order among the words of one stage
  if (isPrimary) rank = Math.min(rank, LATEST_PRIMARY + rank / 100);
  for (const exam of exams) {
    const latest = LATEST[exam];
    if (latest) rank = Math.min(rank, latest + rank / 100);
  }
  return rank;
}
