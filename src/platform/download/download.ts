import type { Download } from './types';

// The phone has its files with it.
export const download: Download = { prefetch() {} };
