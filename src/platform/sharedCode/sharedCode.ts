import type { SharedCode } from './types';

// The phone has everything in one bundle.
export const sharedCode: SharedCode = { load: async () => {} };
