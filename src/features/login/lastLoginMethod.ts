/*
 * Keeps the last used way of signing in, both in the device's key-value storage and in the state
 * of a hook. The stored value is read once after mounting, and `ready` turns true when that read
 * ends, even if it failed or found nothing. setMethod changes the state at once and returns the
 * promise of the write.
 */
import { useEffect, useState } from 'react';

import { createLog } from '@/log';
import { keyValue } from '@/platform/keyValue/keyValue';

const log = createLog('useLastLoginMethod');
const KEY = 'auth.lastLoginMethod';

const METHODS = ['carrier', 'phone', 'wechat', 'password'] as const;
export type LoginMethod = (typeof METHODS)[number];

async function load(): Promise<LoginMethod | null> {
  try {
    const stored = await keyValue.get(KEY);
    // A stored value that is not among `METHODS` counts as none.
    return METHODS.find((method) => method === stored) ?? null;
  } catch (error) {
    log.error('read failed', error);
    return null;
  }
}

/** Never fails: nobody's sign-in may depend on this note. */
async function save(method: LoginMethod): Promise<void> {
  try {
    await keyValue.set(KEY, method);
  } catch (error) {
    log.error('write failed', error);
  }
}

/** How somebody last signed in on this device. */
export function useLastLoginMethod() {
  const [state, setState] = useState({ method: null as LoginMethod | null, ready: false });
  useEffect(() => {
    let isGone = false;
    void load().then((method) => {
      // A method chosen meanwhile is newer.
      if (!isGone) setState((now) => ({ method: now.method ?? method, ready: true }));
    });
    return () => {
      isGone = true;
    };
  }, []);
  const setMethod = (method: LoginMethod) => {
    setState((now) => ({ ...now, method }));
    return save(method);
  };
  return { ...state, setMethod };
}
