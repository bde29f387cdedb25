/*
 * Keeps the texts in the browser's `localStorage`, under unprefixed keys.
 */
import { createStorageKeyValue } from './createStorageKeyValue';
import type { KeyValue } from './types';

export const keyValue: KeyValue = createStorageKeyValue(() => localStorage);
