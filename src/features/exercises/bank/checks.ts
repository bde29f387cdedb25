/** What the checks of all kinds of items have in common. */

export type Range = readonly [fewest: number, most: number];

export const when = (isWrong: boolean, problem: string): string[] => (isWrong ? [problem] : []);

/** Texts are counted in characters, lists in entries. */
export const findSizeProblems = (item: object, ranges: Readonly<Record<string, Range>>): string[] =>
  Object.entries(ranges).flatMap(([field, [fewest, most]]) => {
    const { length } = (item as Record<string, string | readonly unknown[]>)[field]!;
    return when(length < fewest || length > most, `${field} has a length of ${length}`);
  });

export const findOptionProblems = (options: readonly string[], answer: string): string[] => [
  ...when(!options.includes(answer), 'has an answer that is no option'),
  ...when(hasDoubles(options), 'has an option twice'),
];

export const hasDoubles = (texts: readonly string[]): boolean =>
  new Set(texts.map((text) => text.toLowerCase())).size < texts.length;

export const hasOneBlank = (text: string): boolean => /^[^_]*(?<!_)_____(?!_)[^_]*$/.test(text);

/** The words as tiles show them: with capitals and apostrophes, without marks. */
export const toTiles = (sentence: string): string[] =>
  sentence.replace(/[.,!?;:"]/g, '').split(' ');

/** The tiles that are left over once the words are laid; null when a word has no tile. */
export function takeTiles(tiles: readonly string[], words: readonly string[]): string[] | null {
  const left = [...tiles];
  for (const word of words) {
    const at = left.indexOf(word);
    if (at < 0) return null;
    left.splice(at, 1);
  }
  return left;
}

export function findTileProblems(tiles: readonly string[], words: readonly string[]): string[] {
  const left = takeTiles(tiles, words);
  return [
    ...when(left === null, 'lacks a tile'),
    ...when(left !== null && left.length !== 2, `has ${left?.length} tiles that don't belong`),
    ...when(
      tiles.filter((tile) => words.includes(tile)).join(' ') === words.join(' '),
      'shows its tiles in the right order',
    ),
  ];
}

/** Whoever always picks the same place must not get far. */
export function findPlaceProblems(
  questions: readonly { options: readonly string[]; answer: string }[],
): string[] {
  const places = questions.map(({ options, answer }) => options.indexOf(answer));
  return [...new Set(places)]
    .filter((place) => places.filter((other) => other === place).length > places.length / 2)
    .map((place) => `the right answer is mostly option ${place + 1}`);
}
