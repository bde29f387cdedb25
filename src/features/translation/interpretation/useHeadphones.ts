import { useEffect, useState } from 'react';

import { headphones } from '@/platform/headphones/headphones';

const CHECK_MS = 500;

/** Whether headphones are connected; null until the device has told. Asked again and again while it is watched. */
export function useHeadphones(isWatched: boolean): boolean | null {
  const [isConnected, setIsConnected] = useState<boolean | null>(null);
  useEffect(() => {
    if (!isWatched) return;
    let isGone = false;
    const check = () =>
      headphones.isConnected().then(
        (next) => {
          if (!isGone) setIsConnected(next);
        },
        () => {}, // the next answer will do
      );
    void check();
    const timer = setInterval(() => void check(), CHECK_MS);
    return () => {
      isGone = true;
      clearInterval(timer);
    };
  }, [isWatched]);
  return isConnected;
}
