/*
 * Checks how learning events become daily counts, totals and streaks, and how both are exchanged
 * with a server. Before each test the database is made anew and Date.now is fixed at MIDNIGHT, so
 * time moves only where a test sets `now`. Most tests call the statistics functions directly and
 * play the server's part with plain objects; the describe block runs a real test server and signs
 * a user in.
 */
import { apiClient, ENDPOINTS } from '@/api';
import type { UserId, WordId } from '@/ids';
import { getLocalDateString } from '@/localDate';
import { generateShortId } from '@/shortId';

import { createServer, type RunningServer } from '../../server/createServer';
import { connectTestApi, signInTestUser } from '../../test/signedInApi';

import { type DayCounter, incrementDailyStatsOnly } from './dailyStats';
import * as statistics from './statistics';
import { calculateStreakDays } from './streak';
import { createTestDatabase, wordId } from './testing/createTestDatabase';
import { upsertWordProgressFromServer } from './wordProgress';

const USER = 'u1' as UserId;
/**
 * China has no daylight saving time, so adding this moves the date there by exactly one day.
 */
const DAY_MS = 86_400_000;
/** Midnight in China, and the afternoon before in London. */
const MIDNIGHT = Date.parse('2026-03-10T16:00:00Z');

/**
 * These ids aren't in the test dictionary, which matters only where words are looked up.
 */
const word = (i: number) => `w${i}` as WordId;

let now: jest.SpyInstance<number>;
beforeEach(async () => {
  await createTestDatabase([{ word: 'apple' }, { word: 'pear' }]);
  now = jest.spyOn(Date, 'now').mockReturnValue(MIDNIGHT);
});
// Gives back the real Date.now, and console.error where a test has silenced it.
afterEach(() => jest.restoreAllMocks());

test('counts an event once for all time, on its day in China', async () => {
  const { recordWordLearned, recordWordMastered, recordGrammarPracticed } = statistics;
  // One millisecond before midnight is still 10 March in China. The second call falls on 11 March
  // but gives false, as the day isn't part of what makes an event unique.
  expect(await recordWordLearned(USER, word(1), MIDNIGHT - 1)).toBe(true);
  expect(await recordWordLearned(USER, word(1))).toBe(false);
  expect(await recordWordMastered(USER, word(1))).toBe(true);
  expect(await recordGrammarPracticed(USER, 'w1')).toBe(true);
  // Practice of a phoneme names no entity, so both calls count.
  await statistics.recordPhonemePractice(USER);
  await statistics.recordPhonemePractice(USER);

  // Both ends of the range are included, the earlier day first.
  const [yesterday, today] = await statistics.getDailyStatsRange(USER, MIDNIGHT - 1, MIDNIGHT);
  expect(yesterday).toMatchObject({ date: '2026-03-10', learnedCount: 1, masteredCount: 0 });
  expect(today).toEqual({
    date: '2026-03-11',
    learnedCount: 0,
    masteredCount: 1,
    reviewedCount: 0,
    grammarPracticedCount: 1,
    grammarMasteredCount: 0,
    phonemePracticedCount: 2,
  });
  expect(await statistics.getTodayStats(USER)).toEqual({ userId: USER, ...today });
  // Two events of this day concern 'w1', yet the id comes back once.
  expect(await statistics.getEventsForDate(USER, MIDNIGHT)).toEqual(['w1']);
  expect(await statistics.getLearnedWordsOnDate(USER, MIDNIGHT)).toEqual([]);

  // Nothing is written for the new day; its zeros have to come from the absence of a row.
  now.mockReturnValue(MIDNIGHT + DAY_MS);
  const tomorrow = await statistics.getTodayStats(USER);
  expect(tomorrow).toMatchObject({
    date: '2026-03-12',
    masteredCount: 0,
    phonemePracticedCount: 0,
  });
});

test('the totals count words, whose events may be on another device, and no day that has yet to come', async () => {
  const progress = { id: 's', status: 'learned' as const, learnedAt: 5, masteredAt: null };
  // The first word is learned and the second mastered, which counts as learned too. The third was
  // skipped and appears in neither total.
  await upsertWordProgressFromServer(USER, [
    { ...progress, wordId: word(1), updatedAt: 1 },
    { ...progress, id: 't', wordId: word(2), status: 'mastered', updatedAt: 1 },
    {
      ...progress,
      id: 'u',
      wordId: word(3),
      status: 'mastered',
      learnedAt: null,
      updatedAt: 1,
      isSkipped: true,
    },
  ]);
  // The last was learned while a clock ran four days ahead.
  for (const [i, ahead] of [-1, 0, 4].entries())
    await statistics.recordWordLearned(USER, word(i), MIDNIGHT + ahead * DAY_MS);
  // Events lie on 10, 11 and 15 March, while today is the 11th. The 15th is left out, which makes
  // two days and a streak of two.
  expect(await statistics.getOverviewStats(USER)).toEqual({
    totalLearned: 2,
    totalMastered: 1,
    totalDays: 2,
    streakDays: 2,
  });
});

// Today is 11 March. A streak that ended yesterday still stands, one that ended on the 9th is
// over, and the gap at the 9th ends the count after two days.
test.each([
  ['nothing', [], 0],
  ['yesterday only', ['2026-03-10'], 1],
  ['a run that broke', ['2026-03-09', '2026-03-08'], 0],
  ['a gap', ['2026-03-11', '2026-03-10', '2026-03-08'], 2],
])('counts the streak: %s', (_, dates, streak) => {
  expect(calculateStreakDays(dates, MIDNIGHT)).toBe(streak);
});

test('refuses what is no counter or no kind of event, and stores nothing', async () => {
  // The casts get past the compiler, so it is the check at run time that has to refuse both
  // values.
  const injected = 'learned_count = 9, id' as DayCounter;
  await expect(incrementDailyStatsOnly(USER, '2026-03-11', injected)).rejects.toThrow('counter');
  const unknown = 'word_seen' as 'word_learned';
  await expect(statistics.recordLearningEvent(USER, unknown, 'w1')).rejects.toThrow('counter');
  // Neither an event nor a day may remain, so a refusal can't leave half a recording behind.
  expect(await statistics.getPendingEventsCount(USER)).toBe(0);
  expect(await statistics.getUnsyncedDailyStatsForPush(USER)).toEqual([]);
});

test('loses nothing when 200 recordings meet running pushes', async () => {
  const sent = new Set<string>();
  const push = async () => {
    const { events, dailyStats } = await statistics.getUnsyncedEventsWithDailyStats(USER, 7);
    for (const { id } of events) sent.add(id);
    const counted = dailyStats.reduce((sum, { learnedCount }) => sum + learnedCount, 0);
    // Events and days have to be read as one state: an event that is visible before its day was
    // raised would make this sum too small.
    expect(counted).toBeGreaterThanOrEqual(events.length);
    // Marks just the ids that were read, so events recorded in the meantime stay pending.
    await statistics.markEventsSynced(events.map(({ id }) => id));
  };
  // The promises aren't awaited one by one, so recordings and pushes overlap. A push joins at 0,
  // 5, 10 and so on up to 195: 40 pushes and 200 recordings make 240.
  const work: Promise<unknown>[] = [];
  for (let i = 0; i < 200; i++) {
    work.push(statistics.recordWordLearned(USER, word(i)));
    if (i % 5 === 0) work.push(push());
  }
  expect(await Promise.all(work)).toHaveLength(240);
  // Sends what the overlapping pushes left over. The set then holds 200 different ids, however
  // often one was sent.
  while ((await statistics.getPendingEventsCount(USER)) > 0) await push();
  expect(sent.size).toBe(200);
  expect(await statistics.getTodayStats(USER)).toMatchObject({ learnedCount: 200 });
});

test('sends a day again that changed during its upload, even with a clock behind the server', async () => {
  const { getUnsyncedDailyStatsForPush, markDailyStatsSynced, recordPhonemePractice } = statistics;
  // The server's time is 9 ms ahead of the fixed clock, so a local change stamped with plain
  // Date.now() would look older than the sync.
  await statistics.upsertDailyStatsFromServer(USER, [
    {
      date: '2026-03-11',
      learnedCount: 4,
      masteredCount: 0,
      reviewedCount: 0,
      updatedAt: MIDNIGHT + 9,
    },
  ]);
  expect(await getUnsyncedDailyStatsForPush(USER)).toEqual([]);

  await recordPhonemePractice(USER);
  // This copy has one practice, and the next is recorded before the copy is marked. Marking it
  // must not cover the second practice, though the clock hasn't moved between them.
  const sent = await getUnsyncedDailyStatsForPush(USER);
  await recordPhonemePractice(USER);
  await markDailyStatsSynced(sent);
  const again = await getUnsyncedDailyStatsForPush(USER);
  // The server's 4 learned words remain beside the 2 local practices.
  expect(again).toMatchObject([{ learnedCount: 4, phonemePracticedCount: 2 }]);
  await markDailyStatsSynced(again);
  expect(await getUnsyncedDailyStatsForPush(USER)).toEqual([]);
});

test("keeps this device's events and days when the server has others", async () => {
  await statistics.recordWordLearned(USER, word(1));
  const event = {
    id: 's1',
    eventType: 'word_learned',
    entityType: 'word',
    entityId: 'w1',
    quantity: 1,
    eventDate: '2026-03-11',
    eventTime: MIDNIGHT,
  };
  // 's1' is the local event under another id, so only 's2' is new and the result is 1.
  const others = [event, { ...event, id: 's2', entityId: 'w2' }];
  expect(await statistics.upsertEventsFromServer(USER, others)).toBe(1);
  const day = {
    date: '2026-03-11',
    learnedCount: 9,
    masteredCount: 9,
    reviewedCount: 9,
    updatedAt: 1,
  };
  // The server's day has updatedAt 1, far older than the local one, and is ignored.
  expect(await statistics.upsertDailyStatsFromServer(USER, [day])).toBe(0);
  expect(await statistics.getTodayStats(USER)).toMatchObject({ learnedCount: 1 });
  // The local event still waits for upload; 's2' came from the server and doesn't.
  expect(await statistics.getPendingEventsCount(USER)).toBe(1);

  // event_time is NOT NULL, so this event can't be stored. It comes first in the list to show that
  // the one after it is still saved.
  const broken = { ...event, id: 's4', entityId: 'w4', eventTime: null as unknown as number };
  const withBroken = [broken, { ...event, id: 's3', entityId: 'w3' }];
  expect(await statistics.upsertEventsFromServer(USER, withBroken)).toBe(1);
  expect(await statistics.getEventsForDate(USER, MIDNIGHT)).toEqual(['w1', 'w2', 'w3']);
});

describe('the words of a day', () => {
  let server: RunningServer;
  let user: UserId;
  beforeAll(async () => {
    server = await createServer();
  });
  afterAll(() => server.close());
  // Runs after the outer beforeEach, so the database exists before the sign-in. The request list
  // is cleared last, to hold none of the sign-in's own requests.
  beforeEach(async () => {
    await connectTestApi(server);
    user = await signInTestUser(server);
    server.requests.clear();
  });

  const learnedOn = async (day: number) =>
    (await statistics.getLearningWordsByDate(user, day, 'word_learned')).map(({ id }) => id);

  test('come from this device, else from the server', async () => {
    await statistics.recordWordLearned(user, wordId('pear'));
    // This word isn't in the dictionary, so the lists below leave it out although its event
    // counts.
    await statistics.recordWordLearned(user, word(1), MIDNIGHT + 5);
    const { events } = await statistics.getUnsyncedEventsWithDailyStats(user);
    // Puts the events on the server directly, without marking them as synced on the device.
    await apiClient.pushLearningData({
      events: events.map((event) => ({ ...event, entityId: event.entityId! })),
      dailyStats: [],
    });
    expect(await learnedOn(MIDNIGHT + DAY_MS - 1)).toEqual(['pear']);
    // The device had events for the day, so the server wasn't asked.
    expect(server.requests.list(`${ENDPOINTS.STATS_EVENTS}/2026-03-11`)).toEqual([]);

    await createTestDatabase([{ word: 'pear' }]); // the same user on a new device
    expect(await learnedOn(MIDNIGHT)).toEqual(['pear']);
    // A day without events in either place gives an empty list, not an error.
    expect(await learnedOn(MIDNIGHT - 1)).toEqual([]);
  });

  test('are not taken for none when the server fails', async () => {
    const error = jest.spyOn(console, 'error').mockImplementation();
    const path = `${ENDPOINTS.STATS_EVENTS}/2026-03-11`;
    server.faults.add({ path, kind: 'status', status: 400, error: 'No such day' });
    // An empty list here would look like a day on which nothing was learned, so the error has to
    // reach the caller.
    await expect(learnedOn(MIDNIGHT)).rejects.toThrow('No such day');
    expect(error).toHaveBeenCalledWith('[StatsService] 从服务端获取历史事件失败:', 'No such day');
  });
});

test('of two words whose events have the same short id each counts', async () => {
  const words = ['word-112789', 'word-349192'] as WordId[];
  const [first, second] = words.map((id) =>
    generateShortId(`${USER}_word_learned_word_${id}_${getLocalDateString()}`, 0),
  );
  // Makes sure that the two ids really collide. If generateShortId changes, this fails instead of
  // letting the test pass without its case.
  expect(first).toBe(second);
  // A shared short id must not make the second word look recorded already; repeating either word
  // still gives false.
  for (const id of words) expect(await statistics.recordWordLearned(USER, id)).toBe(true);
  for (const id of words) expect(await statistics.recordWordLearned(USER, id)).toBe(false);
  expect(await statistics.getTodayStats(USER)).toMatchObject({ learnedCount: 2 });
});
