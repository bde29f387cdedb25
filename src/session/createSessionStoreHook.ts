/*
 * Builds a hook with getState and setState attached, like a plain zustand store, for a store that
 * is replaced with each session. The store is picked anew on every use, so callers shouldn't hold
 * on to one across a sign-out.
 */
import { useStore as useZustandStore } from 'zustand';
import type { StoreApi } from 'zustand/vanilla';

import { tryGetSession } from './registry';
import type { SessionContainer } from './SessionContainer';
import { useRequiredSession } from './useSession';

/** Always reaches the store of the live session, in views and outside them. */
export function createSessionStoreHook<State>(
  pick: (session: SessionContainer) => StoreApi<State>,
) {
  function useStore(): State;
  function useStore<Value>(selector: (state: State) => Value): Value;
  // Without a selector the view gets the whole state and is drawn again on each change of it.
  function useStore(selector: (state: State) => unknown = (state) => state): unknown {
    return useZustandStore(pick(useRequiredSession()), selector);
  }

  // Null means that nobody is signed in; getState below throws instead, and setState does nothing.
  const getStateSafe = (): State | null => {
    const session = tryGetSession();
    return session && pick(session).getState();
  };
  return {
    useStore: Object.assign(useStore, {
      getState(): State {
        const state = getStateSafe();
        if (!state) throw new Error('[SessionStoreHook.getState] no active session');
        return state;
      },
      setState(partial: Partial<State> | ((state: State) => Partial<State>)): void {
        const session = tryGetSession();
        if (session) pick(session).setState(partial);
      },
    }),
    getStateSafe,
  };
}
