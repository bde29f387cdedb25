import type { Outliving } from './types';

/** A browser cuts off all other requests together with their page. */
export const outliving: Outliving = { adapter: 'fetch', fetchOptions: { keepalive: true } };
