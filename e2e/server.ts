import type { Page } from '@playwright/test';

/** Steers the server from a test; its controls are described in server/controls.ts. */
export const steer = (page: Page) => {
  const post = (path: string, data: object) => page.request.post(`/dev/${path}`, { data });
  return {
    /** Give it a `userId`: other tests use the same server at the same time. */
    addFault: (fault: { path: string; kind: string; userId?: string; [option: string]: unknown }) =>
      post('faults', fault),
    /** Ends the user's session: the next answer to him signs him out. */
    signOut: async (userId: string) => {
      await post('tokens/expire', { userId, refresh: true });
      await post('sockets/close', { userId, code: 1001 });
    },
    push: (userId: string, message: { channel: string; type: string; payload: object }) =>
      post('sockets/send', { userId, message }),
  };
};
