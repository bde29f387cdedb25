/*
 * Sets the CSS `contain` property, with a cast because the `overflow`-only type doesn't know it.
 */
import type { Containment } from './types';

export const containment = { contain: 'layout paint style' } as unknown as Containment;
