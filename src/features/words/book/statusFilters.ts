import type { WordStatusFilter } from '@/database';

/** The tabs of the word book, each with the name of its text. "learning" are words learned and not yet mastered. */
export const FILTERS = ['all', 'new', 'learning', 'mastered'] as const satisfies WordStatusFilter[];

export type Filter = (typeof FILTERS)[number];
