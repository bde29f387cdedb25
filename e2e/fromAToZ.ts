/** Sorts words as the database does: capitals count only between words that are else the same. */
export function fromAToZ(a: string, b: string): number {
  const [first, second] = [a.toLowerCase(), b.toLowerCase()];
  return (first === second ? a < b : first < second) ? -1 : 1;
}
