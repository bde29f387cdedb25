import type { Outliving } from './types';

/** A phone lets an application finish what it has begun. */
export const outliving: Outliving = {};
