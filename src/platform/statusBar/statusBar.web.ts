import type { StatusBar } from './types';

/** A page has none. */
export const statusBar: StatusBar = { setStyle() {}, setHidden() {} };
