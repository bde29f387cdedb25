import type { AppState, AppStateName } from '@/platform/appState/types';
import type { Network } from '@/platform/network/types';

function createListeners<T>() {
  const listeners = new Set<(value: T) => void>();
  return {
    tell: (value: T) => [...listeners].forEach((listener) => listener(value)),
    add(listener: (value: T) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/** An application that goes to the background and comes back when the test says so. */
export function createFakeAppState(
  initial: AppStateName = 'active',
): AppState & { become(state: AppStateName): void } {
  let state = initial;
  const { add, tell } = createListeners<AppStateName>();
  return {
    current: () => state,
    onChange: add,
    become: (next) => tell((state = next)),
  };
}

/** A network that the test switches on and off. */
export function createFakeNetwork(
  initial = true,
): Network & { setConnected(connected: boolean): void } {
  let connected = initial;
  const { add, tell } = createListeners<boolean>();
  return {
    isConnected: async () => connected,
    onChange: add,
    setConnected: (next) => tell((connected = next)),
  };
}
