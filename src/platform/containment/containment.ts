/*
 * Adds no style at all, so rows are laid out as usual.
 */
import type { Containment } from './types';

export const containment: Containment = {};
