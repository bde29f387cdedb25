/*
 * Does nothing: here the press already decides who gets the tap.
 */
import type { BindReleases } from './types';

export const bindReleases: BindReleases = () => {};
