/** Typed text in letters of usual width, with straight apostrophes, plain hyphens and single spaces. */
export const toUsualMarks = (text: string): string =>
  text
    .normalize('NFKC')
    .replace(/[‘’`´]/g, "'")
    .replace(/[‐‑‒–—]/g, '-')
    .replace(/\s+/g, ' ')
    .trim();
