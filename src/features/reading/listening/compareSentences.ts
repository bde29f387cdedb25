const normalise = (text: string) =>
  text
    .toLowerCase()
    .replace(/[^a-z0-9\s]/g, '')
    .replace(/\s+/g, ' ')
    .trim();

/** Whether a sentence was written down rightly; only letters and digits count. */
export const compareSentences = (typed: string, expected: string): boolean =>
  normalise(typed) === normalise(expected);
