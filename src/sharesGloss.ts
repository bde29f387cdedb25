const glossesOf = (meaningCn: string): string[] =>
  meaningCn
    .normalize('NFKC')
    .replace(/\(.*?\)|\[.*?\]|\b[a-z]+\./g, '')
    .split(/[;,、/\s]+/)
    .map((gloss) => gloss.replace(/^使(?=..)|(?<=..)[的地]$/g, ''))
    .filter(Boolean);

/** Whether two Chinese meanings have a gloss in common, in whatever order: both would be true. */
export function sharesGloss(meaningCn: string, other: string): boolean {
  const glosses = new Set(glossesOf(meaningCn));
  return glossesOf(other).some((gloss) => glosses.has(gloss));
}

/** The meanings that share no gloss with the answer nor with one before them. */
export function withoutSharedGlosses(answer: string, meanings: readonly string[]): string[] {
  const distinct: string[] = [];
  for (const meaning of meanings)
    if (![answer, ...distinct].some((taken) => sharesGloss(taken, meaning))) distinct.push(meaning);
  return distinct;
}
