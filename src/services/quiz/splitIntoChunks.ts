const LONGEST = 3;

/** Cuts a word into pieces of two or three characters, a short word into its letters. */
export function splitIntoChunks(word: string): string[] {
  if (word.length <= LONGEST) return word.split('');
  const chunks: string[] = [];
  let rest = word;
  while (rest) {
    const length = nextLength(rest.length);
    chunks.push(rest.slice(0, length));
    rest = rest.slice(length);
  }
  return chunks;
}

/** Leaves no single letter at the end. */
function nextLength(left: number): number {
  if (left <= LONGEST) return left;
  return left === 4 || Math.random() < 0.5 ? 2 : 3;
}
