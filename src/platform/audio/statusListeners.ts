import type { PlayerStatus } from './types';

type Listener = (status: PlayerStatus) => void;

/** Who is told of a player's status. A failure is told also to whoever begins to listen after it. */
export function createStatusListeners(status: () => PlayerStatus) {
  const listeners = new Set<Listener>();
  return {
    report(change: Partial<PlayerStatus> = {}) {
      const reported = { ...status(), ...change };
      for (const listener of [...listeners]) listener(reported);
    },
    add(listener: Listener) {
      listeners.add(listener);
      if (status().error !== null)
        queueMicrotask(() => {
          if (listeners.has(listener)) listener(status());
        });
      return () => listeners.delete(listener);
    },
    clear: () => listeners.clear(),
  };
}
