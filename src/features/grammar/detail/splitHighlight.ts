/** Cuts a sentence around the stretch to be marked, whatever its letter case; null when it doesn't occur. */
export function splitHighlight(
  sentence: string,
  highlight: string | undefined,
): [before: string, marked: string, after: string] | null {
  const start = highlight ? sentence.toLowerCase().indexOf(highlight.toLowerCase()) : -1;
  if (!highlight || start < 0) return null;
  const end = start + highlight.length;
  return [sentence.slice(0, start), sentence.slice(start, end), sentence.slice(end)];
}
