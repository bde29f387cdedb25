import { toUsualMarks } from '@/toUsualMarks';

const normalise = (text: string) =>
  toUsualMarks(text)
    .replace(/(?<=[a-z])[,!?;:。、](?=[a-z])/gi, ' ')
    .toLowerCase()
    .replace(/[^a-z0-9\s]/g, '')
    .replace(/\s+/g, ' ')
    .trim();

/** Whether a sentence was written down rightly; only letters and digits count. */
export const compareSentences = (typed: string, expected: string): boolean =>
  normalise(typed) === normalise(expected);
