/*
 * Shows the figures of the audio cache on request and can empty it.
 */
import { useState } from 'react';

import { type CacheInfo, clearAllCache, getCacheInfo } from '@/audio';

import { Bench, BenchButtons } from './parts';

export function CacheBench() {
  const [info, setInfo] = useState<CacheInfo | null>(null);
  // Clearing calls this in `finally`, so the figures are read again even if clearing fails.
  const measure = async () => setInfo(await getCacheInfo());
  return (
    <Bench title="Cache" state={info ?? {}}>
      <BenchButtons
        actions={{ Measure: measure, Clear: () => clearAllCache().finally(() => measure()) }}
      />
    </Bench>
  );
}
