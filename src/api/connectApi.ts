import type { SecureStore } from '@/platform/secureStore/types';

import { apiClient } from './apiClient';
import type { ClientDevice } from './Client';
import { tokenManager } from './tokenManager';

/** Gives the API what it needs of the device; to be called once, before the first request. */
export function connectApi(device: ClientDevice & { secureStore: SecureStore }): void {
  tokenManager.connect(device);
  apiClient.connect(device);
}
