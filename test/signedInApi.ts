import { connectApi, tokenManager } from '@/api';
import type { UserId } from '@/ids';

import type { RunningServer } from '../server/createServer';

import { createMemoryKeyValue } from './fakes/memoryKeyValue';

/** Lets the application's own client speak to the test's server; nobody is signed in. */
export async function connectTestApi({ url: baseUrl }: RunningServer) {
  const secureStore = createMemoryKeyValue();
  connectApi({ secureStore, appVersion: '1.2.3', toPlayable: async (uri) => uri, baseUrl });
  await tokenManager.clear();
  return secureStore;
}

/** Signs a new user in and gives the id. */
export async function signInTestUser({ accounts }: RunningServer): Promise<UserId> {
  const { id } = accounts.create({});
  await tokenManager.setTokens(accounts.issueTokens(id));
  return id;
}
