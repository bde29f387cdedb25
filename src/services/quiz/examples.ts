import type { LocalWord, WordExample } from '@/database';
import { safeJsonParse } from '@/safeJsonParse';

export type Example = Required<WordExample>;

function readExamples({ examples }: Pick<LocalWord, 'examples'>): Example[] {
  const list = safeJsonParse<unknown>(examples, []);
  if (!Array.isArray(list)) return [];
  return list.map((entry: Partial<WordExample> | null) => ({
    en: entry?.en ?? '',
    cn: entry?.cn ?? '',
  }));
}

export const getFirstExample = (word: Pick<LocalWord, 'examples'>): Example | undefined =>
  readExamples(word)
    .slice(0, 1)
    .find(({ en }) => en);

export const getRandomExample = (word: Pick<LocalWord, 'examples'>): Example | undefined =>
  drawOne(readExamples(word).filter(({ en }) => en));

/** Any entry, each with equal chance; none of an empty list. */
export const drawOne = <T>(list: readonly T[]): T | undefined =>
  list[Math.floor(Math.random() * list.length)];
