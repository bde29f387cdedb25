/** One sign among several. None says enough alone; together they do. */
export interface Cue {
  why: string;
  /** Below zero where it makes the rest harmless. */
  points: number;
  /** Reads what `toPlainWords` makes of a text, in either language. */
  hears: RegExp;
}

export const cue = (
  points: number,
  why: string,
  ...sources: readonly (string | RegExp)[]
): Cue => ({
  why,
  points,
  hears: new RegExp(
    sources.map((it) => `(?:${typeof it === 'string' ? it : it.source})`).join('|'),
    'u',
  ),
});

/** One of these words, given with bars between them. */
export const word = (words: string): string => `\\b(?:${words})\\b`;

/** One word and then another, with few between them: learners put in and leave out what they like. */
export const then = (first: string, second: string, between = 3): string =>
  `${word(first)}(?:[, ]+[\\w']+){0,${between}}[, ]+${word(second)}`;

/** The same in any order. */
export const near = (one: string, other: string, between = 3): string =>
  `${then(one, other, between)}|${then(other, one, between)}`;

/** Each sentence, and each with the one that follows. */
export function partsOf(plain: string): string[] {
  const sentences = plain.split(/[.!?。！？\n]+/).filter((it) => it.trim());
  return sentences.flatMap((sentence, at) => {
    const next = sentences[at + 1];
    return next ? [sentence, `${sentence}. ${next}`] : [sentence];
  });
}

/** The most that speaks for it within two sentences. */
export const weigh = (plain: string, cues: readonly Cue[]): number =>
  Math.max(
    0,
    ...partsOf(plain).map((part) =>
      cues.reduce((sum, { hears, points }) => sum + (hears.test(part) ? points : 0), 0),
    ),
  );
