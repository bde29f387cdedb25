/*
 * Answers "here" at every call, so there is no change to report.
 */
import type { OneTab } from './types';

export const oneTab: OneTab = { place: () => 'here', onChange: () => () => {}, useHere() {} };
