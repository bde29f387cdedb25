import { useEffect, useRef } from 'react';

import { apiClient } from '@/api';

const SLICE_SECONDS = 30;

/** Tells the server how long an article is read; gives the seconds counted so far. Without an id it rests. */
export function useReadingTime(articleId: string | undefined): () => number {
  const seconds = useRef(0);
  useEffect(() => {
    if (!articleId) return;
    const timer = setInterval(() => {
      seconds.current += SLICE_SECONDS;
      // A slice that is lost does no harm.
      apiClient.updateReadingProgress({ articleId, readTime: SLICE_SECONDS }).catch(() => {});
    }, SLICE_SECONDS * 1000);
    return () => clearInterval(timer);
  }, [articleId]);
  return () => seconds.current;
}
