import type { ServerContext } from './context';

export const PUSH_PATH = '/ws/push';

export interface PushMessage {
  channel: 'achievement' | 'assistant' | 'social';
  type: string;
  payload: object;
}

/** Reaches the user's devices that are connected now; the others ask when they come back. */
export const push = (server: ServerContext, userId: string, message: PushMessage): number =>
  server.connections.send(PUSH_PATH, userId, message);
