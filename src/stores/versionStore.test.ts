/*
 * Checks the version store against a running test server, so verdicts come from a real exchange.
 * Each test sets the versions the server knows and moves a clock of its own, which takes the place
 * of Date.now.
 */
import { createServer, type RunningServer } from '../../server/createServer';
import { release } from '../../server/release';
import { connectTestApi } from '../../test/signedInApi';

import { ENDPOINTS } from '@/api';

import { useVersionStore } from './versionStore';

const HOUR_MS = 3_600_000;
const { checkVersion, dismissUpdateModal, reset } = useVersionStore.getState();
const isShown = () => useVersionStore.getState().showUpdateModal;

let server: RunningServer;
let now: number;

beforeAll(async () => {
  server = await createServer();
  await connectTestApi(server); // as version 1.2.3
});
afterAll(() => server.close());
beforeEach(() => {
  now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  reset();
});
afterEach(() => jest.restoreAllMocks());

/**
 * Changes the server's record in place; it holds until the next offer.
 */
const offer = (versions: { latestVersion: string; oldestVersion: string }) =>
  Object.assign(server.store.shared(release), versions);

it('offers a newer version once a day, and whenever the learner asks', async () => {
  offer({ latestVersion: '1.3.0', oldestVersion: '1.0.0' });
  expect([await checkVersion(), isShown()]).toEqual(['optional', true]);
  dismissUpdateModal();
  // The rows build on each other, as the clock keeps adding up. Exactly 24 hours is still too
  // soon, a manual check ignores that, and 24.1 hours after it the offer returns by itself.
  for (const [hours, manual, shown] of [
    [24, false, false],
    [24, true, true],
    [24.1, false, true],
  ] as const) {
    // Closed first, so that an open window can only come from the check below.
    dismissUpdateModal();
    now += hours * HOUR_MS;
    await checkVersion({ manual });
    expect([hours, manual, isShown()]).toEqual([hours, manual, shown]);
  }
});

it('lets nobody go on with a version that is too old', async () => {
  offer({ latestVersion: '2.0.0', oldestVersion: '2.0.0' });
  expect(await checkVersion()).toBe('forced');
  dismissUpdateModal();
  expect(isShown()).toBe(true);
});

it('changes nothing when it gets no verdict', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  jest.spyOn(console, 'warn').mockReturnValue();
  offer({ latestVersion: '1.3.0', oldestVersion: '1.0.0' });
  await checkVersion();
  const before = useVersionStore.getState();
  for (const kind of ['unsuccessful', 'cut'] as const) {
    server.faults.add({ kind, path: ENDPOINTS.VERSION_CHECK });
    expect(await checkVersion()).toBe('failed');
  }
  // Compares the object itself, so even setting equal values would be noticed.
  expect(useVersionStore.getState()).toBe(before);
});
