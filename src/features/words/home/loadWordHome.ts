import { getReviewWordCount } from '@/database';
import type { UserId } from '@/ids';

import { getDifficultCount, getFavoriteCount, getLibraryStats } from '../service/wordService';

export interface LibraryProgress {
  tag: string;
  totalCount: number;
  learnedCount: number;
  /** With the skipped ones. */
  masteredCount: number;
  skippedCount: number;
}

export interface WordHomeCounts {
  currentLibrary: LibraryProgress | null;
  cta: { unlearnedCount: number; practiceCount: number };
  favoriteCount: number;
  difficultCount: number;
}

export async function loadWordHome(userId: UserId, tag: string | null): Promise<WordHomeCounts> {
  const library = tag ? await countLibrary(userId, tag) : NO_LIBRARY;
  const [favoriteCount, difficultCount] = await Promise.all([
    getFavoriteCount(userId),
    getDifficultCount(userId),
  ]);
  return { ...library, favoriteCount, difficultCount };
}

type LibraryCounts = Pick<WordHomeCounts, 'currentLibrary' | 'cta'>;

const NO_LIBRARY: LibraryCounts = {
  currentLibrary: null,
  cta: { unlearnedCount: 0, practiceCount: 0 },
};

async function countLibrary(userId: UserId, tag: string): Promise<LibraryCounts> {
  const { total, learned, mastered, skipped } = await getLibraryStats(userId, tag);
  return {
    currentLibrary: {
      tag,
      totalCount: total,
      learnedCount: learned,
      masteredCount: mastered,
      skippedCount: skipped,
    },
    cta: {
      unlearnedCount: total - learned - mastered,
      practiceCount: await getReviewWordCount(userId, tag),
    },
  };
}
