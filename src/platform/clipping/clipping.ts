/*
 * Gives a view the style that cuts off what overflows it.
 */
import type { Clipping } from './types';

export const clipping: Clipping = { overflow: 'hidden' };
