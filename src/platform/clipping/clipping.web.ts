import type { Clipping } from './types';

/** A browser would still scroll "hidden" content to whatever gets the focus. */
export const clipping = { overflow: 'clip' } as unknown as Clipping;
