/*
 * Builds the store on the page's localStorage, with "secure." as prefix.
 */
import { createStorageKeyValue } from '../keyValue/createStorageKeyValue';
import type { SecureStore } from './types';

export const secureStore: SecureStore = createStorageKeyValue(() => localStorage, 'secure.');
