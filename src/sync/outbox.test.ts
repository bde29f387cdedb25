/*
 * Takes entries through the outbox: they are enqueued, sent to a test server by processOutbox and,
 * when they fail, tried again later or after renewAttempts. A delivered entry leaves sync_outbox,
 * so the tests judge by the rows that remain and by the requests that the server recorded. Time
 * stands still unless a test moves `now`, which makes the waits between tries exact.
 */
import { createServer, type RunningServer } from '../../server/createServer';
import { difficultWords, favorites } from '../../server/learning';
import { createFakeAppState, createFakeNetwork } from '../../test/fakes/device';
import { connectTestApi, signInTestUser } from '../../test/signedInApi';

import { apiClient, ENDPOINTS } from '@/api';
import { OUTBOX_OPERATIONS, type OutboxOpType } from '@/database/outboxOperations';
import { readRows, runWriteTransaction } from '@/database/query';
import { createTestDatabase } from '@/database/testing/createTestDatabase';
import type { UserId, WordId } from '@/ids';

import { connectSync } from './device';
import {
  enqueueOutbox,
  getDeliveryState,
  getPendingEntries,
  insertOutboxEntry,
  type OutboxEntry,
  renewAttempts,
} from './outbox';
import { processOutbox } from './outboxProcessor';

const network = createFakeNetwork();
let server: RunningServer;
let anna: UserId;
/**
 * What Date.now gives during a test.
 */
let now: number;

beforeAll(async () => {
  server = await createServer();
});
afterAll(() => server.close());

beforeEach(async () => {
  await createTestDatabase();
  await connectTestApi(server);
  anna = await signInTestUser(server);
  connectSync({ network, appState: createFakeAppState() });
  server.faults.clear();
  server.requests.clear();
  now = 1_700_000_000_000;
  // Reads the variable at each call, so a changed `now` counts at once. Timers are not affected.
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

/**
 * The cast is needed because each kind has its own payload type; without a word the payload is
 * empty, as for difficult_clear.
 */
const enqueue = (opType: OutboxOpType, word?: string) =>
  enqueueOutbox(anna, opType, (word ? { wordId: word as WordId } : {}) as never);

/**
 * Shows all rows of the user, including those that getPendingEntries holds back because they are
 * not due or have no tries left.
 */
const readEntries = () =>
  readRows<OutboxEntry>('SELECT * FROM sync_outbox WHERE user_id = ? ORDER BY id', [anna]);

/** What the server was asked, such as "POST favorites a". */
const listRequests = () =>
  server.requests
    .list('/api/words/*')
    .map(({ method, path, body }) =>
      [method, path.replace('/api/words/', ''), body.wordId].filter(Boolean).join(' '),
    );

/**
 * Refuses this user's requests only, once by default; after that the server accepts them again.
 */
const refuse = (path: string, times: number | 'always' = 1) =>
  server.faults.add({ path, kind: 'status', status: 500, times, userId: anna });

test('tries a failed entry five times, at growing distances, and again in the next session', async () => {
  refuse(ENDPOINTS.WORDS_PROGRESS_LEARNED, 5);
  await enqueue('word_learned', 'a');
  await enqueue('favorite_add', 'b');
  expect(await processOutbox(anna)).toBe(1); // the failure doesn't stop the others
  // The waits double from 3 to 24 seconds. One millisecond early the entry is not pending, and on
  // the millisecond it is. With the try above, these four make five.
  for (const delay of [3000, 6000, 12_000, 24_000]) {
    now += delay - 1;
    expect(await getPendingEntries(anna)).toEqual([]);
    now += 1;
    expect(await processOutbox(anna)).toBe(0);
  }
  // A day is far longer than any wait, so it is the spent tries that hold the entry back.
  now += 86_400_000;
  expect(await getPendingEntries(anna)).toEqual([]);
  expect(await readEntries()).toMatchObject([{ attempts: 5, last_error: 'Refused with 500' }]);

  await renewAttempts(anna);
  // All five refusals are used up, so the sixth try gets through.
  expect(await processOutbox(anna)).toBe(1);
  expect(await readEntries()).toEqual([]);
});

test('a clock that was ahead holds up neither new entries nor those that failed under it', async () => {
  refuse(ENDPOINTS.WORDS_FAVORITES);
  // One hour ahead: the refused entry gets its next time, and the new one its first, from this
  // clock.
  now += 3_600_000;
  await enqueue('favorite_add', 'a');
  await processOutbox(anna);
  await enqueue('word_learned', 'b');
  // Both times now lie about an hour in the future, yet neither entry may wait for them.
  now -= 3_600_000;
  await enqueue('favorite_remove', 'a');
  await processOutbox(anna);
  // The first line is the refused try. The other three come from the last pass, in the order in
  // which they were enqueued.
  expect(listRequests()).toEqual([
    'POST favorites a',
    'POST favorites a',
    'POST progress/learned b',
    'DELETE favorites/a',
  ]);
});

test('lets no later action overtake an earlier one about the same word', async () => {
  refuse(ENDPOINTS.WORDS_FAVORITES);
  await enqueue('favorite_add', 'a');
  await enqueue('favorite_remove', 'a');
  await enqueue('favorite_add', 'b');
  // Adding a is refused, so removing it must wait, while b goes through.
  await processOutbox(anna);
  // After one second the wait of three is not over, and the removal still stands behind it.
  now += 1000;
  await processOutbox(anna);
  // Four seconds after the refusal both go in one pass, the addition first.
  now += 3000;
  await processOutbox(anna);
  expect(listRequests()).toEqual([
    'POST favorites a',
    'POST favorites b',
    'POST favorites a',
    'DELETE favorites/a',
  ]);
  // Had the removal overtaken the addition, a would still be there.
  expect(Object.keys(server.store.ofUser(anna, favorites))).toEqual(['b']);
});

test('a delivery whose reply is lost counts once, and so does the next one like it', async () => {
  const wrong = { path: ENDPOINTS.WORDS_DIFFICULT_WRONG, userId: anna };
  // The server does the work, but its answer never arrives, so the sender has to repeat a request
  // that already counted.
  server.faults.add({ ...wrong, kind: 'lostReply', times: 2 });
  await enqueue('difficult_wrong', 'a');
  await enqueue('difficult_wrong', 'a');
  await processOutbox(anna);
  expect(await readEntries()).toHaveLength(2);
  for (let tries = 0; tries < 3; tries++) {
    // Longer than any wait that arises here, so whatever still has tries is due in each round.
    now += 48_000;
    await processOutbox(anna);
  }
  expect(await readEntries()).toEqual([]);
  // Three requests for the first entry, two of them without an answer, and one for the second.
  // Still the server counts 2, not 4.
  expect(server.requests.list(wrong.path)).toHaveLength(4);
  expect(server.store.ofUser(anna, difficultWords).a).toMatchObject({ wrongCount: 2 });
});

test('what the server refuses for good is told apart from what waits, and waits for the next renewal', async () => {
  const report = {
    pointCode: 'a',
    isMastered: true,
    result: { score: 80, totalCount: 10, correctCount: 8 },
  };
  // insertOutboxEntry writes within the caller's transaction and gives the id by which
  // getDeliveryState is asked.
  const store = (pointId: string) =>
    runWriteTransaction((execute) =>
      insertOutboxEntry(execute, anna, 'grammar_practice', { ...report, pointId }),
    );
  const unknown = await store('no such point');
  const known = await store('grammar-simple_past');
  expect(await getDeliveryState(known)).toBe('waiting');
  await processOutbox(anna);
  expect(await getDeliveryState(unknown)).toBe('refused');
  expect(await getDeliveryState(known)).toBe('delivered');
  // An ordinary failure would be due again after three seconds; a refused entry isn't, even after
  // a minute.
  now += 60_000;
  expect(await getPendingEntries(anna)).toEqual([]);
  await renewAttempts(anna);
  expect(await getDeliveryState(unknown)).toBe('waiting');
});

test('every kind of entry marks its request', async () => {
  // Read from the table of operations, so a newly added kind is covered without a change here.
  const kinds = Object.keys(OUTBOX_OPERATIONS) as OutboxOpType[];
  const payload = { wordId: 'a', id: 'a', isSkipped: true, result: {} };
  for (const opType of kinds)
    await enqueueOutbox(anna, opType, { ...payload, pointId: opType } as never);
  await processOutbox(anna);
  const ids = server.requests.list().map(({ headers }) => headers['x-request-id']);
  expect(ids).not.toContain(undefined);
  // As many different ids as kinds: each entry was sent, and no two share a mark.
  expect(new Set(ids).size).toBe(kinds.length);
  // A call that doesn't come from the outbox carries no mark, so the id must not linger on the
  // shared client.
  await apiClient.getUserLevel();
  expect(server.requests.list().at(-1)?.headers).not.toHaveProperty('x-request-id');
});

test('sends nothing more once the session has ended', async () => {
  for (const word of ['a', 'b', 'c']) await enqueue('word_learned', word);
  let isSignedIn = true;
  const { markWordLearned } = apiClient;
  // The session ends after the server has answered but before the outbox handles the reply. The
  // first entry still counts as delivered, and the other two stay for a later session.
  jest.spyOn(apiClient, 'markWordLearned').mockImplementation(async (wordId) => {
    const reply = await markWordLearned(wordId);
    isSignedIn = false;
    return reply;
  });
  expect(await processOutbox(anna, () => isSignedIn)).toBe(1);
  expect(listRequests()).toEqual(['POST progress/learned a']);
  expect(await readEntries()).toHaveLength(2);
});

test('entries that wait for others leave room for those that need not', async () => {
  refuse(ENDPOINTS.WORDS_DIFFICULT_WRONG);
  // Only the first of these may go; the other 24 stand behind it. Were they to fill the batch, the
  // word learned after them would not be reached.
  for (let i = 0; i < 25; i++) await enqueue('difficult_wrong', 'a');
  await enqueue('word_learned', 'b');
  await processOutbox(anna);
  await processOutbox(anna);
  // The clock stands still, so the refused entry is not due again in the second pass.
  expect(listRequests()).toEqual(['POST difficult/wrong a', 'POST progress/learned b']);
});

test('clearing the difficult words needs no earlier answer to arrive, and takes it along', async () => {
  // Refused each time, so that the earlier entry cannot leave the table by being delivered.
  refuse(ENDPOINTS.WORDS_DIFFICULT_WRONG, 'always');
  await enqueue('difficult_wrong', 'a');
  await processOutbox(anna);
  await enqueue('difficult_clear');
  // Only the clearing counts as delivered; the earlier entry is removed with it, unsent.
  expect(await processOutbox(anna)).toBe(1);
  expect(await readEntries()).toEqual([]);
});

test('ends with the session: nothing more is sent, and no try is counted', async () => {
  for (const word of ['a', 'b', 'c']) await enqueue('word_learned', word);
  let isLive = true;
  const session = new AbortController();
  apiClient.setSessionSignalProvider(() => session.signal);
  const send = jest.spyOn(apiClient, 'markWordLearned');
  send.mockImplementationOnce(async () => undefined);
  // The request is already under way when its signal aborts, so it fails because the session
  // ended. That must not cost the entry a try.
  send.mockImplementationOnce((wordId) => {
    const request = apiClient.api.post(ENDPOINTS.WORDS_PROGRESS_LEARNED, { wordId });
    session.abort();
    isLive = false;
    return request;
  });
  expect(await processOutbox(anna, () => isLive)).toBe(1);
  // The client is shared, so the aborted signal must not reach later requests.
  apiClient.setSessionSignalProvider(() => null);
  // The third entry was not attempted at all.
  expect(send).toHaveBeenCalledTimes(2);
  expect(await readEntries()).toMatchObject([{ attempts: 0 }, { attempts: 0 }]);
});

test('sends nothing offline, and drops what was delivered or is unknown to it', async () => {
  await enqueue('word_learned', 'a');
  await enqueueOutbox('ben' as UserId, 'word_learned', { wordId: 'of-ben' as WordId });
  // Each plain object inherits a toString, so a simple lookup by name would take this for a known
  // kind.
  await enqueue('toString' as never);
  network.setConnected(false);
  // Offline the entries are left as they are and cost no request.
  expect(await processOutbox(anna)).toBe(0);
  network.setConnected(true);
  server.faults.add({ path: ENDPOINTS.WORDS_PROGRESS_LEARNED, kind: 'unsuccessful' });
  // Counts the word, although its reply reports no success, and the unknown kind, which is dropped
  // without a request. The entry of the other user is not touched.
  expect(await processOutbox(anna)).toBe(2);
  expect(listRequests()).toEqual(['POST progress/learned a']);
  await expect(enqueueOutbox('' as UserId, 'difficult_clear', {})).rejects.toThrow(
    '[OutboxDB] enqueueOutbox: userId is required',
  );
});
