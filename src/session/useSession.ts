import { useSyncExternalStore } from 'react';

import { getSessionSnapshot, subscribeSession } from './registry';
import type { SessionContainer } from './SessionContainer';

/** The live session, or none. Whoever shows the screens follows it. */
export const useSession = (): SessionContainer | null =>
  useSyncExternalStore(subscribeSession, getSessionSnapshot, getSessionSnapshot);

/** For views that are shown only while somebody is signed in. */
export function useRequiredSession(): SessionContainer {
  const session = useSession();
  if (!session) throw new Error('[useRequiredSession] called without an active session');
  return session;
}
