import type { Page } from '@playwright/test';

/** Steers the server from a test; its controls are described in server/controls.ts. */
export const steer = (page: Page) => {
  const post = (path: string, data: object) => page.request.post(`/dev/${path}`, { data });
  return {
    /** Give it a `userId`: other tests use the same server at the same time. */
    addFault: (fault: { path: string; kind: string; userId?: string; [option: string]: unknown }) =>
      post('faults', fault),
    push: (userId: string, message: { channel: string; type: string; payload: object }) =>
      post('sockets/send', { userId, message }),
  };
};
