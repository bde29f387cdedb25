/*
 * Runs pulls from SYNCERS against a server in the same process and checks both what was stored and
 * which requests were made. The server lasts for the whole file, while every test gets its own
 * database and sign-in and starts without faults or recorded requests. The saved server time links
 * the tests: a pull that doesn't complete must leave none, so that the next one starts over.
 */
import { createServer, type RunningServer } from '../../server/createServer';
import { nextChangeTime } from '../../server/changes';
import { favorites } from '../../server/learning';
import { connectTestApi, signInTestUser } from '../../test/signedInApi';

import { apiClient, ENDPOINTS } from '@/api';
import { getFavoriteCount } from '@/database/favorites';
import { createTestDatabase } from '@/database/testing/createTestDatabase';
import type { UserId } from '@/ids';

import { SYNCERS } from './syncers';
import { getSyncServerTime } from './syncMetadata';

let server: RunningServer;
let anna: UserId;
let error: jest.SpyInstance;

beforeAll(async () => {
  server = await createServer();
});
afterAll(() => server.close());

beforeEach(async () => {
  await createTestDatabase();
  await connectTestApi(server);
  anna = await signInTestUser(server);
  server.faults.clear();
  server.requests.clear();
  error = jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

const pull = (name: string, mayGoOn?: () => boolean) =>
  SYNCERS.find((syncer) => syncer.name === name)!.initSync(anna, mayGoOn);
const listBodies = (path: string) => server.requests.list(path).map(({ body }) => body);

function giveFavorites(count: number): void {
  const records = server.store.ofUser(anna, favorites);
  for (let i = 0; i < count; i++)
    records[`w${i}`] = { wordId: `w${i}`, createdAt: i, changedAt: nextChangeTime(server) };
}

test('pulls page by page, and next time only what is new', async () => {
  // At 1000 a page this takes three requests, for 1000, 1000 and 100 records. The fourth body
  // therefore belongs to the second pull, which asks by server time instead of cursor.
  giveFavorites(2100);
  await pull('favorites');
  expect(await getFavoriteCount(anna)).toBe(2100);
  await pull('favorites');

  const bodies = listBodies(ENDPOINTS.FAVORITES_SYNC);
  const cursor = expect.any(String);
  expect(bodies.slice(0, 3)).toEqual([
    { limit: 1000 },
    { limit: 1000, cursor },
    { limit: 1000, cursor },
  ]);
  expect(bodies.slice(3)).toEqual([{ limit: 1000, afterServerTime: expect.any(Number) }]);
});

test.each([
  ['refused', { kind: 'unsuccessful' as const }],
  ['cut', { kind: 'cut' as const }],
])('a pull whose second page is %s asks for everything again', async (_, fault) => {
  giveFavorites(1100);
  // `after: 1` lets the first page through, so 1000 of the 1100 records are stored before the
  // fault strikes.
  server.faults.add({ path: ENDPOINTS.FAVORITES_SYNC, after: 1, ...fault });
  const outcome = pull('favorites');
  // A cut connection rejects, a refusal ends quietly; neither may save a server time, or the
  // missing 100 would never be asked for.
  if (fault.kind === 'cut') await expect(outcome).rejects.toThrow();
  else await outcome;
  expect(await getFavoriteCount(anna)).toBe(1000);
  expect(await getSyncServerTime(anna, 'favorites')).toBeNull();
  await pull('favorites');
  expect(await getFavoriteCount(anna)).toBe(1100);
});

test('ends between two pages when the session ends', async () => {
  giveFavorites(1100);
  let answers = 0;
  // Asked before the first request and after each reply: the session ends while the first page is stored.
  await pull('favorites', () => ++answers < 3);
  // The first two answers are true and the third is false, so the second page's 100 records are
  // not stored.
  expect(await getFavoriteCount(anna)).toBe(1000);
  expect(await getSyncServerTime(anna, 'favorites')).toBeNull();
  expect(error).not.toHaveBeenCalled();
});

test('only some kinds may leave out their list', async () => {
  const reply = { success: true, data: { serverTime: 0 } };
  jest.spyOn(apiClient, 'pullDailyStats').mockResolvedValue(reply);
  jest.spyOn(apiClient, 'pullFavorites').mockResolvedValue(reply);
  await pull('daily-stats');
  await expect(pull('favorites')).rejects.toThrow('favorites');
  // A server time of 0 counts as none: getSyncServerTime turns it into null.
  expect(await getSyncServerTime(anna, 'daily-stats')).toBeNull();
});
