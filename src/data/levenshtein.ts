/** How many letters have to be put in, left out or changed to make one word of the other. */
export function levenshtein(from: string, to: string): number {
  let row = Array.from({ length: to.length + 1 }, (_, i) => i);
  for (const [i, letter] of [...from].entries()) {
    const next = [i + 1];
    for (let k = 0; k < to.length; k++)
      next.push(Math.min(row[k + 1]! + 1, next[k]! + 1, row[k]! + (letter === to[k] ? 0 : 1)));
    row = next;
  }
  return row.at(-1)!;
}
