/** How much of a library is mastered, in per cent: "0", "<1" or a whole number. */
export function masteryShare(masteredCount: number, totalCount: number): string {
  const share = totalCount > 0 ? (masteredCount / totalCount) * 100 : 0;
  return share > 0 && share < 1 ? '<1' : String(Math.round(share));
}
