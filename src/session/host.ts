import type { KeyValue } from '@/platform/keyValue/types';
import type { CreateSessionSync } from '@/sync';
import type { AppState } from '@/platform/appState/types';

/** What sessions take from the device and from the rest of the application. */
export interface SessionHost {
  keyValue: Pick<KeyValue, 'get' | 'set' | 'remove'>;
  appState: Pick<AppState, 'onChange'>;
  /** The screen or tab that the user is on; "" without one. */
  getCurrentRouteName(): string;
  /** What the server lists only for a signed-in user; never fails. */
  loadAuthenticatedResources(): Promise<void>;
  /** Another synchronisation than the application's own. */
  createSync?: CreateSessionSync;
  createSocket?(url: string): WebSocket;
}

let host: SessionHost | null = null;

export function setSessionHost(newHost: SessionHost): void {
  host = newHost;
}

export function getSessionHost(): SessionHost {
  if (!host) throw new Error('connectSessions must come before the first session');
  return host;
}
