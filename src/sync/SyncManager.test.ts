/*
 * Runs SyncManager with its real syncers against a test server, a fresh test database and a fake
 * network and application state. A test plants faults or replaces single API methods, triggers
 * pulls or pushes, and then reads the requests that the server recorded and the manager's state.
 * The server is shared by all tests, while the database, the sign-in and the manager are made anew
 * for each.
 */
import { createServer, type RunningServer } from '../../server/createServer';
import { createFakeAppState, createFakeNetwork } from '../../test/fakes/device';
import { waitUntil } from '../../test/waitUntil';
import { connectTestApi, signInTestUser } from '../../test/signedInApi';

import { apiClient, ENDPOINTS } from '@/api';
import { savePhonemeSessionResult } from '@/database/phonemeProgress';
import { recordPhonemePractice, recordWordLearned } from '@/database/statistics';
import { createTestDatabase, wordId } from '@/database/testing/createTestDatabase';
import type { UserId } from '@/ids';
import type { Connection } from '@/platform/sqlite/types';

import { connectSync } from './device';
import { enqueueOutbox } from './outbox';
import { createSync, SyncManager } from './SyncManager';
import type { Syncer } from './types';

const network = createFakeNetwork();
const appState = createFakeAppState();
let server: RunningServer;
let connection: Connection;
let anna: UserId;
let manager: SyncManager;

beforeAll(async () => {
  server = await createServer();
});
afterAll(() => server.close());

beforeEach(async () => {
  connection = await createTestDatabase();
  await connectTestApi(server);
  anna = await signInTestUser(server);
  connectSync({ network, appState });
  server.faults.clear();
  // Cleared after signing in, so that the lists hold only what the test itself causes.
  server.requests.clear();
  manager = new SyncManager(anna);
  for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
});
afterEach(() => {
  // Ends the intervals and listeners that a started manager leaves behind; they would otherwise go
  // on pushing during the next test.
  manager.stop();
  jest.restoreAllMocks();
});

const listPaths = () => server.requests.list().map(({ path }) => path);

test('pulls every kind in order; one that fails is named and stops no other', async () => {
  server.faults.add({ path: ENDPOINTS.DIFFICULT_SYNC, kind: 'status', status: 500 });
  const started = manager.start();
  // The first call set isInitializing before its first wait, so this one returns at once and seven
  // requests are made, not fourteen.
  await manager.start(); // the first one goes on alone
  await started;
  // The order comes from the priorities by which the constructor sorts the syncers.
  expect(listPaths()).toEqual([
    ENDPOINTS.FAVORITES_SYNC,
    ENDPOINTS.DIFFICULT_SYNC,
    ENDPOINTS.WORD_PROGRESS_SYNC,
    ENDPOINTS.PHONEME_PROGRESS_SYNC,
    ENDPOINTS.DAILY_STATS_SYNC,
    ENDPOINTS.TODAY_EVENTS_SYNC,
    ENDPOINTS.VOCABULARY_TESTS_SYNC,
  ]);
  // The time is set even though one kind failed; failedSyncers tells which one must be pulled
  // again.
  expect(manager.state).toEqual({
    isInitializing: false,
    isPushing: false,
    lastSyncAt: expect.any(Number),
    error: '1 个同步器初始化失败: difficult',
    failedSyncers: ['difficult'],
  });
});

test('what a pull could not get comes as soon as the network returns', async () => {
  const onLatePull = jest.fn();
  // Made anew because the manager from beforeEach has no event handlers.
  manager = createSync(anna, { onLatePull }) as SyncManager;
  server.faults.add({ path: ENDPOINTS.WORD_PROGRESS_SYNC, kind: 'cut' });
  await manager.start();
  expect(manager.state.failedSyncers).toEqual(['word-progress']);
  server.requests.clear();
  // Reaches the listener that the push loop registered at the end of start. With a failed syncer
  // on record, renewing runs the whole initial pull again.
  network.setConnected(true);
  // The renewal runs detached, so there is no promise to await. The callback comes after the pull
  // has ended, when the state is settled.
  await waitUntil(() => onLatePull.mock.calls.length > 0);
  expect(listPaths()).toContain(ENDPOINTS.WORD_PROGRESS_SYNC);
  expect(manager.state.failedSyncers).toEqual([]);
});

test('after stop nothing is pulled or pushed any more', async () => {
  // Stops the manager in the middle of the first pull: the page is not stored, and the loop over
  // the syncers ends before the second kind.
  const pullFavorites = jest.spyOn(apiClient, 'pullFavorites').mockImplementation(async () => {
    manager.stop();
    return { success: true, data: { favorites: [], serverTime: 1 } };
  });
  await manager.start();
  await manager.start();
  await manager.triggerPush();
  expect(pullFavorites).toHaveBeenCalledTimes(1);
  // Even the favorites are missing here, because the mock answers without reaching the server.
  expect(listPaths()).toEqual([]);
  // Stopping restored the initial state, and later changes to it are ignored.
  expect(manager.state).toMatchObject({ lastSyncAt: null, failedSyncers: [] });
  expect(() => new SyncManager('' as UserId)).toThrow('[SyncManager] userId is required');
});

test('a slow look at the network lets no second pass in', async () => {
  await enqueueOutbox(anna, 'difficult_wrong', { wordId: wordId('a') });
  // The placeholder is replaced at once, since a promise runs its executor synchronously.
  let answer = (_: boolean) => {};
  const slow = new Promise<boolean>((resolve) => (answer = resolve));
  jest.spyOn(network, 'isConnected').mockReturnValueOnce(slow);
  // The first call marks its pass as running before the network answers, so the second finds it
  // and returns. Were it marked after the answer, both would send the entry.
  const passes = [manager.triggerPush(), manager.triggerPush()];
  answer(true);
  await Promise.all(passes);
  expect(listPaths()).toEqual([ENDPOINTS.WORDS_DIFFICULT_WRONG]);
});

test('a push that failed three times rests until the counts are cleared', async () => {
  const push = jest.fn().mockRejectedValue(new Error('no'));
  const syncer: Syncer = {
    name: 'test',
    priority: 1,
    strategy: 'merge',
    pushMode: 'push-loop',
    initSync: async () => undefined,
    push,
  };
  // Its own list replaces the real syncers, so that only this push is counted.
  const tired = new SyncManager(anna, [syncer]);
  for (let pass = 0; pass < 5; pass++) await tired.triggerPush();
  // Passes one to three raise the count from 0 to 3; passes four and five leave the syncer out.
  expect(push).toHaveBeenCalledTimes(3);
  tired.failCounts.clear();
  await tired.triggerPush();
  expect(push).toHaveBeenCalledTimes(4);
});

test.each([
  ['the network returns', () => network.setConnected(true)],
  ['the application comes to the foreground', () => appState.become('active')],
  ['five minutes have passed', () => jest.advanceTimersByTime(300_000)],
])('an entry without any tries left is sent when %s', async (_, happen) => {
  await enqueueOutbox(anna, 'word_learned', { wordId: wordId('a') });
  // The entry is out of tries and also not due for another 40 seconds, so an ordinary pass must
  // leave it alone.
  await connection.execute('UPDATE sync_outbox SET attempts = 5, scheduled_at = ?', [
    Date.now() + 40_000,
  ]);
  // Must come before the loop starts, so that its intervals are fake ones. Date stays real:
  // advancing the timers by five minutes doesn't make the entry due by itself.
  jest.useFakeTimers({
    doNotFake: ['nextTick', 'setImmediate', 'setTimeout', 'clearTimeout', 'Date', 'performance'],
  });
  try {
    manager.startPushLoop();
    // Shows that a pass without renewal sends nothing, so what is sent later is owed to the event.
    await manager.triggerPush();
    expect(listPaths()).toEqual([]);
    happen();
    await waitUntil(() => listPaths().length > 0);
    expect(listPaths()).toEqual([ENDPOINTS.WORDS_PROGRESS_LEARNED]);
  } finally {
    // Also after a failed expectation, or the next tests would run on fake timers.
    jest.useRealTimers();
  }
});

test('whoever learned a lot offline needs one pass to send it', async () => {
  // 60 is more than one batch of 50 events: the first push takes 50 and asks for more, the second
  // takes 10, which is less than a full batch, and ends the loop.
  for (let i = 0; i < 60; i++) {
    await enqueueOutbox(anna, 'word_learned', { wordId: wordId(`w${i}`) });
    await recordWordLearned(anna, wordId(`w${i}`));
  }
  await manager.triggerPush();
  expect(server.requests.list(ENDPOINTS.WORDS_PROGRESS_LEARNED)).toHaveLength(60);
  expect(
    server.requests.list(ENDPOINTS.STATS_PUSH).map(({ body }) => (body.events as []).length),
  ).toEqual([50, 10]);
});

test('events go with the counters of their days, which then go once more alone', async () => {
  await recordWordLearned(anna, wordId('a'));
  server.faults.add({ path: ENDPOINTS.STATS_PUSH, kind: 'unsuccessful' });
  // Pass one is answered without success, so its events stay unsynced and pass two sends them
  // again. Pass three sends the counters alone, and pass four finds nothing: three bodies in all.
  for (let pass = 0; pass < 4; pass++) await manager.triggerPush();
  const bodies = server.requests.list(ENDPOINTS.STATS_PUSH).map(({ body }) => body);
  const day = { date: expect.any(String), learnedCount: 1 };
  expect(bodies).toMatchObject([
    { events: [{ entityId: 'a' }], dailyStats: [day] },
    { events: [{ entityId: 'a' }], dailyStats: [day] },
    { events: [], dailyStats: [{ id: expect.any(String), ...day }] },
  ]);
  // Counters that travel with events carry no id. Those sent alone have one, but lose updatedAt
  // before sending.
  expect(bodies[1]).not.toHaveProperty('dailyStats.0.id');
  expect(bodies[2]).not.toHaveProperty('dailyStats.0.updatedAt');
});

test('what changes while it is being sent is sent again', async () => {
  const practise = async () => {
    await savePhonemeSessionResult(anna, 'θ', [{ accuracyScore: 90 }]);
    await recordPhonemePractice(anna);
  };
  await practise();
  // Taken before the spies are set, or the mocks would call themselves.
  const { pushPhonemeProgress, pushLearningData } = apiClient;
  // The new result is written after the server has taken the old one but before the syncer learns
  // of it. Marking the row as synced must not cover this change.
  jest.spyOn(apiClient, 'pushPhonemeProgress').mockImplementationOnce(async (body) => {
    const reply = await pushPhonemeProgress(body);
    await savePhonemeSessionResult(anna, 'θ', [{ accuracyScore: 90 }]);
    return reply;
  });
  jest.spyOn(apiClient, 'pushLearningData').mockImplementationOnce(async (body) => {
    const reply = await pushLearningData(body);
    await recordPhonemePractice(anna);
    return reply;
  });
  // Pass one sends a count of 1, pass two the 2 that arose meanwhile, and pass three nothing.
  for (let pass = 0; pass < 3; pass++) await manager.triggerPush();
  const list = (path: string) => server.requests.list(path).map(({ body }) => body);
  expect(list(ENDPOINTS.PHONEME_PROGRESS_PUSH)).toMatchObject([
    { progress: [{ practiceCount: 1 }] },
    { progress: [{ practiceCount: 2 }] },
  ]);
  expect(list(ENDPOINTS.STATS_PUSH)).toMatchObject([
    { dailyStats: [{ phonemePracticedCount: 1 }] },
    { dailyStats: [{ phonemePracticedCount: 2 }] },
  ]);
});

test('a pass with nothing to send asks one indexed question per kind', async () => {
  const execute = jest.spyOn(connection, 'execute');
  const transaction = jest.spyOn(connection, 'transaction');
  await manager.triggerPush();
  // Copied, because the EXPLAIN statements below go through the same spy and would lengthen the
  // list while it is being walked.
  const statements = [...execute.mock.calls];
  expect(transaction).not.toHaveBeenCalled();

  const plans: string[] = [];
  for (const [sql, params] of statements) {
    const { rows } = await connection.execute(`EXPLAIN QUERY PLAN ${sql}`, params);
    // Sorting steps are dropped: only the way in which rows are found matters here.
    plans.push(
      ...rows.map(({ detail }) => String(detail)).filter((step) => !/ORDER BY/.test(step)),
    );
  }
  // In the order of the pass: the syncers by priority, then the outbox.
  expect(plans).toEqual([
    expect.stringMatching(/^SEARCH phoneme_progress USING INDEX/),
    // These two grow for years, so their indexes must find what waits, not all that the user has.
    expect.stringMatching(/^SEARCH learning_events USING INDEX idx_learning_events_sync/),
    expect.stringMatching(/^SEARCH daily_stats USING INDEX idx_daily_stats_unsynced/),
    expect.stringMatching(/^SEARCH sync_outbox USING INDEX idx_outbox_user/),
  ]);
});
