import type { UserId } from '@/ids';
import { createLog } from '@/log';

import { FALLBACK_QUERY_CLIENT } from './queryClients';
import { SessionContainer } from './SessionContainer';

const log = createLog('SessionRegistry');

let current: SessionContainer | null = null;
let teardown: Promise<void> | null = null;
const listeners = new Set<() => void>();

/**
 * Gives the user's session. Another user's one ends completely before.
 * `whenLive` runs as soon as the session is there and before anybody hears of it.
 */
export async function startSession(
  userId: UserId,
  whenLive?: () => void,
): Promise<SessionContainer> {
  for (let live = tryGetSession(); live || teardown; live = tryGetSession()) {
    if (live?.userId === userId) {
      whenLive?.();
      return live;
    }
    await endSession();
  }
  const started = new SessionContainer(userId);
  current = started;
  whenLive?.();
  notify();
  return started;
}

/** The screens lose the session at once; resolves when nothing of it runs any more. Never fails. */
export async function endSession(): Promise<void> {
  if (!teardown && current) {
    const ended = current;
    current = null;
    notify();
    teardown = tearDown(ended);
  }
  await teardown;
}

async function tearDown(ended: SessionContainer): Promise<void> {
  try {
    await ended.destroy();
  } catch (error) {
    log.error('destroy session failed:', error);
  }
  FALLBACK_QUERY_CLIENT.clear();
  teardown = null;
}

export function getSession(): SessionContainer {
  const session = tryGetSession();
  if (!session) throw new Error('[SessionRegistry] no active session');
  return session;
}

export const tryGetSession = (): SessionContainer | null =>
  current && !current.isDestroyed ? current : null;

export const getSessionSnapshot = tryGetSession;

/** The listener is called whenever a session has started or has been detached. */
export function subscribeSession(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function notify(): void {
  for (const listener of listeners) {
    try {
      listener();
    } catch (error) {
      log.error('listener error:', error);
    }
  }
}
