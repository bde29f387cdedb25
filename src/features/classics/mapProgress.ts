/*
 * Indexes progress by slug: undefined gives an empty map, and of duplicates the last wins.
 */
import type { BookProgress } from '@/api/classics';

export type ProgressOfBooks = ReadonlyMap<string, BookProgress>;

/** By the books' slugs. */
export const mapProgress = (progress: readonly BookProgress[] = []): ProgressOfBooks =>
  new Map(progress.map((entry) => [entry.slug, entry]));
