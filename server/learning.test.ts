/*
 * Checks over the endpoints how learning data is merged and read back: favourites, daily counts
 * and events, word status, runs of a sound, and achievements. Each test gets a new server with a
 * fixed clock and two users; Ben stays idle and shows that nothing of Ann's leaks into his pulls.
 * Most checks push or post something and then compare what pull collects.
 */
import { ENDPOINTS } from '@/api/endpoints';

import { createServer, type RunningServer } from './createServer';
import { signInTestUser, type TestUser } from './testing/testUser';

/**
 * The clock stands still, so whatever separates new records from old ones in a pull has to work
 * within a single millisecond.
 */
const now = 1_700_000_000_000;
let server: RunningServer;
let ann: TestUser;
let ben: TestUser;

beforeEach(async () => {
  server = await createServer({ now: () => now });
  ann = await signInTestUser(server, '13800000001');
  ben = await signInTestUser(server, '13800000002');
});
afterEach(() => server.close());

/** Reads every page as a device does. */
async function pull(user: TestUser, path: string, list: string, request: object = {}) {
  const items: Record<string, unknown>[] = [];
  let cursor: unknown;
  // The first request goes without a cursor, and each later one carries the cursor of the page
  // before. The time returned is that of the last page, which a later pull can pass as
  // afterServerTime.
  for (;;) {
    const { body } = await user.send('POST', path, { ...request, cursor });
    items.push(...(body.data[list] as Record<string, unknown>[]));
    cursor = body.data.nextCursor ?? undefined;
    if (!cursor) return { items, serverTime: body.data.serverTime };
  }
}

test('a pull brings every favourite once, page by page, and later only the new ones', async () => {
  // One of them is a name that every plain object knows.
  const words = ['constructor', 'apple', 'pear', 'plum', 'fig'];
  for (const wordId of words) await ann.send('POST', ENDPOINTS.WORDS_FAVORITES, { wordId });
  // Adding apple again must neither double it nor move it: it is still second in the list below.
  await ann.send('POST', ENDPOINTS.WORDS_FAVORITES, { wordId: 'apple' });
  await ann.send('DELETE', `${ENDPOINTS.WORDS_FAVORITES}/pear`);

  // Four favourites remain, so pages of two make the cursor necessary.
  const first = await pull(ann, ENDPOINTS.FAVORITES_SYNC, 'favorites', { limit: 2 });
  expect(first.items.map(({ wordId }) => wordId)).toEqual(['constructor', 'apple', 'plum', 'fig']);

  await ann.send('POST', ENDPOINTS.WORDS_FAVORITES, { wordId: 'lime' });
  const later = { afterServerTime: first.serverTime };
  const second = await pull(ann, ENDPOINTS.FAVORITES_SYNC, 'favorites', later);
  expect(second.items.map(({ wordId }) => wordId)).toEqual(['lime']);

  expect((await pull(ben, ENDPOINTS.FAVORITES_SYNC, 'favorites')).items).toEqual([]);
});

test('a push that arrives twice counts once, and two devices add up', async () => {
  const date = '2023-11-15';
  // The id depends on the word alone, so event('b') is the same event on the phone and on the
  // tablet.
  const event = (word: string) => ({
    id: `${word}-1`,
    eventType: 'word_learned',
    entityType: 'word',
    entityId: word,
    quantity: 1,
    eventDate: date,
    eventTime: now,
  });
  const day = (learnedCount: number) => ({ date, learnedCount, phonemePracticedCount: 2 });
  const fromPhone = { events: [event('a'), event('b')], dailyStats: [day(2)] };
  const fromTablet = { events: [event('b'), event('c')], dailyStats: [day(2)] };
  // The phone's push is sent twice, as after a lost reply, and has to succeed both times.
  for (const push of [fromPhone, fromPhone, fromTablet])
    expect((await ann.send('POST', ENDPOINTS.STATS_PUSH, push)).body.success).toBe(true);

  const days = await pull(ann, ENDPOINTS.DAILY_STATS_SYNC, 'dailyStats');
  // The events a, b and c make 3, more than the 2 that each device claims. No event stands behind
  // the phoneme count, so it stays at 2 instead of adding up to 6.
  expect(days.items).toMatchObject([{ date, learnedCount: 3, phonemePracticedCount: 2 }]);
  const events = await pull(ann, ENDPOINTS.TODAY_EVENTS_SYNC, 'events', { date });
  expect(events.items.map(({ entityId }) => entityId)).toEqual(['a', 'b', 'c']);
  expect((await pull(ben, ENDPOINTS.DAILY_STATS_SYNC, 'dailyStats')).items).toEqual([]);
});

test.each([
  ['leaves a mastered word mastered', false, 'mastered'],
  ['has a word learned that was only called known', true, 'learned'],
])('a later "learned" %s', async (_, isSkipped, status) => {
  // Sent before and after the mastering; only the second call shows whether the status is kept or
  // replaced.
  const learned = () => ann.send('POST', ENDPOINTS.WORDS_PROGRESS_LEARNED, { wordId: 'apple' });
  await learned();
  await ann.send('POST', ENDPOINTS.WORDS_PROGRESS_MASTERED, { wordId: 'apple', isSkipped });
  await learned();
  const { items } = await pull(ann, ENDPOINTS.WORD_PROGRESS_SYNC, 'progress');
  expect(items).toMatchObject([{ wordId: 'apple', status, isSkipped: false }]);
});

test('a phone that knows few runs of a sound leaves the many of another phone alone', async () => {
  const push = (practiceCount: number, updatedAt: number, avgScore: number) => {
    const run = { phonemeSymbol: 'θ', practiceCount, listenTotalCount: 0, updatedAt, avgScore };
    return ann.send('POST', ENDPOINTS.PHONEME_PROGRESS_PUSH, { progress: [run] });
  };
  const read = async () =>
    (await pull(ann, ENDPOINTS.PHONEME_PROGRESS_SYNC, 'progress')).items.map((run) => run.avgScore);
  // The number of runs decides first: one run loses against six although it is newer.
  await push(6, now, 60);
  await push(1, now + 1000, 10);
  expect(await read()).toEqual([60]);
  // With equal runs the later updatedAt wins, so 61 replaces 60, and 62 with the earlier time is
  // dropped.
  await push(6, now + 1000, 61);
  await push(6, now, 62);
  expect(await read()).toEqual([61]);
  await push(7, 1, 70); // its clock is far behind
  expect(await read()).toEqual([70]);
});

test('the tenth word unlocks an achievement that rides on the reply and waits as a notice', async () => {
  const learn = (wordId: string) => ann.send('POST', ENDPOINTS.WORDS_PROGRESS_LEARNED, { wordId });
  // Nine words stay below the threshold, and their replies carry no event at all.
  for (let word = 1; word < 10; word += 1)
    expect((await learn(`w${word}`)).body.achievementEvent).toBeUndefined();
  const id = 'words-learned-10';
  expect((await learn('w10')).body.achievementEvent).toMatchObject({ newAchievements: [{ id }] });

  const notices = () => ann.send('GET', ENDPOINTS.ACHIEVEMENT_NOTIFICATIONS);
  expect((await notices()).body.data).toMatchObject([{ achievementId: id }]);
  // The notice stays until it is marked as read, which is a step of its own: the event in the
  // reply doesn't clear it.
  await ann.send('POST', ENDPOINTS.ACHIEVEMENT_NOTIFICATIONS_READ, { achievementIds: [id] });
  expect((await notices()).body.data).toEqual([]);
});
