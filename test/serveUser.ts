import { createTestDatabase } from '@/database/testing/createTestDatabase';
import type { UserId } from '@/ids';

import { createServer, type RunningServer } from '../server/createServer';

import { connectTestApi, signInTestUser } from './signedInApi';

/** For a whole test file: a server, and for each test a new user with an empty database and silent logs. */
export function serveUser() {
  const served = {} as { server: RunningServer; userId: UserId };
  beforeAll(async () => {
    served.server = await createServer();
  });
  afterAll(() => served.server.close());
  beforeEach(async () => {
    for (const method of ['warn', 'error'] as const) jest.spyOn(console, method).mockReturnValue();
    await connectTestApi(served.server);
    await createTestDatabase();
    served.userId = await signInTestUser(served.server);
  });
  afterEach(() => jest.restoreAllMocks());
  return served;
}
