import type { KeyValue } from '../keyValue/types';

/** Persistent secrets: encrypted on the phone. Keys hold only letters, digits, ".", "-" and "_". */
export type SecureStore = Pick<KeyValue, 'getMany' | 'setMany' | 'removeMany'>;
