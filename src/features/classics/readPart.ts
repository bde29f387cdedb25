import type { BookProgress } from '@/api/classics';

type Progress = Pick<BookProgress, 'progressPercent'> & { status?: string };

export interface ReadPart {
  isCompleted: boolean;
  /** 0 to 100. */
  pct: number;
  /** How far a bar is filled, in percent: a book that was begun always shows a beginning. */
  fill: number;
}

export function getReadPart({ progressPercent, status }: Progress, least = 3): ReadPart {
  const isCompleted = status === 'completed';
  const pct = Math.round(progressPercent * 100);
  return { isCompleted, pct, fill: isCompleted ? 100 : Math.max(least, pct) };
}
