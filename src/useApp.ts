/*
 * Fetches the application when the component mounts, the shared code before the module itself, and
 * repeats both after a pause whenever either fails.
 */
import { type ComponentType, useEffect, useState } from 'react';

import { wait } from '@/async';
import { createLog } from '@/log';
import { sharedCode } from '@/platform/sharedCode/sharedCode';

import type { AppProps } from './App';

const log = createLog('Start');
const RETRY_MS = 2000;

/** The application, which a browser has to fetch first; without a connection it keeps trying. */
export function useApp(): { App: ComponentType<AppProps> | null; hasFailed: boolean } {
  // A component is itself a function, so it is stored through an updater that returns it; handed
  // over directly, React would call it.
  const [App, setApp] = useState<ComponentType<AppProps> | null>(null);
  // Stays true after the first failure, even once a later try succeeds.
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    let isGone = false;
    async function load() {
      while (!isGone) {
        try {
          await sharedCode.load();
          const { default: Loaded } = await import('./App');
          return setApp(() => Loaded);
        } catch (error) {
          log.warn('The application could not be loaded:', error);
          setHasFailed(true);
          await wait(RETRY_MS);
        }
      }
    }
    void load();
    return () => {
      isGone = true;
    };
  }, []);
  return { App, hasFailed };
}
