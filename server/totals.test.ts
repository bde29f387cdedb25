/*
 * Tests the totals and XP of a learner on a server whose clock the test moves. The first test
 * sends small reports over HTTP and compares the figures with and without a first day. The second
 * fills the store directly and measures that the cost of one more word doesn't grow with the
 * number of words known.
 */
import { ENDPOINTS } from '@/api/endpoints';
import type { UserId } from '@/ids';
import { DAY_MS, getLocalDateString } from '@/localDate';

import { createServer, type RunningServer } from './createServer';
import { learningEvents, wordProgress } from './learning';
import { getXp } from './rewards';
import { signInTestUser, type TestUser } from './testing/testUser';
import { getTotals } from './totals';

/**
 * Shared by the tests and not set back: the server is new for each test, but the clock stays where
 * the test before left it.
 */
let now = Date.parse('2024-03-10T04:00:00Z');
let server: RunningServer;

beforeEach(async () => {
  // Long enough for the token to survive the week that is skipped below.
  server = await createServer({ now: () => now, tokens: { accessTokenMs: 30 * DAY_MS } });
});
afterEach(() => server.close());

const learn = (user: TestUser, wordId: string) =>
  user.send('POST', ENDPOINTS.WORDS_PROGRESS_LEARNED, { wordId });
const master = (user: TestUser, wordId: string, isSkipped: boolean) =>
  user.send('POST', ENDPOINTS.WORDS_PROGRESS_MASTERED, { wordId, isSkipped });
const studied = (user: TestUser, date: string, learnedCount: number, masteredCount: number) =>
  user.send('POST', ENDPOINTS.STATS_PUSH, {
    events: [],
    dailyStats: [{ date, learnedCount, masteredCount }],
  });

test('counts what was learned, whatever order it came in, and what of it falls into the last days', async () => {
  const ann = await signInTestUser(server, '13800000001');
  await learn(ann, 'apple');
  await learn(ann, 'apple');
  await learn(ann, 'pear');
  await master(ann, 'pear', false);
  await master(ann, 'fig', true); // only called known
  await studied(ann, '2024-02-01', 5, 1);
  await studied(ann, '2024-03-09', 2, 1);
  await studied(ann, '2024-03-10', 1, 0);
  await studied(ann, '2024-03-10', 3, 0); // a later push of the same day
  // Apple counts once although it was sent twice, pear counts as learned and as mastered, and fig
  // as neither. The study days are 1 February, 9 March and 10 March; the last two form the streak.
  expect(getTotals(server, ann.id)).toMatchObject({
    learned: 2,
    mastered: 1,
    studyDays: 3,
    streakDays: 2,
  });
  // From a given day on, the figures come from the day records, not from the words: 2 + 3 learned,
  // as the second push for 10 March replaced the first. 1 February lies outside.
  const lately = { learned: 5, mastered: 1, studyDays: 2 };
  expect(getTotals(server, ann.id, '2024-03-04')).toMatchObject(lately);

  const before = getXp(server, ann.id);
  now += 7 * DAY_MS;
  await studied(ann, getLocalDateString(now), 200, 0);
  expect(getXp(server, ann.id)).toBeGreaterThan(before);
  // What was gained since 17 March is exactly the difference. Counting from 10 March gives
  // everything, as the clock stood at no earlier day when XP was gained.
  expect(getXp(server, ann.id, '2024-03-17')).toBe(getXp(server, ann.id) - before);
  expect(getXp(server, ann.id, '2024-03-10')).toBe(getXp(server, ann.id));
});

/** A learner who has known so many words for long. */
function fill(userId: UserId, count: number): void {
  // Writes into the tables directly; sending 16,000 words over HTTP would take far too long.
  const words = server.store.ofUser(userId, wordProgress);
  const events = server.store.ofUser(userId, learningEvents);
  for (let index = 0; index < count; index++) {
    const wordId = `old${index}`;
    const times = { updatedAt: 1, changedAt: 1 };
    const word = { id: wordId, wordId, learnedAt: 1, masteredAt: null, isSkipped: false };
    words[wordId] = { ...word, ...times, status: 'learned' };
    // The dates repeat after 500 days, so 16,000 events make 32 a day and 100 events one a day.
    events[wordId] = {
      id: wordId,
      eventType: 'word_learned',
      entityType: 'word',
      entityId: wordId,
      quantity: 1,
      eventDate: getLocalDateString((index % 500) * DAY_MS),
      eventTime: 1,
      changedAt: 1,
    };
  }
}

test('one more word costs as much with 16,000 known as with 100', async () => {
  const few = await signInTestUser(server, '13800000001');
  const many = await signInTestUser(server, '13800000002');
  fill(few.id, 100);
  fill(many.id, 16_000);
  const measure = async (user: TestUser, round: number): Promise<number> => {
    const start = performance.now();
    // Times both ways in which a word arrives: the word marked as learned, and the pushed event
    // about it.
    await learn(user, `new${round}`);
    const event = { eventType: 'word_learned', entityType: 'word', quantity: 1, eventTime: now };
    const id = `new${round}`;
    const eventDate = getLocalDateString(now);
    await user.send('POST', ENDPOINTS.STATS_PUSH, {
      events: [{ ...event, id, entityId: id, eventDate }],
      dailyStats: [],
    });
    return performance.now() - start;
  };
  const times: Record<'few' | 'many', number[]> = { few: [], many: [] };
  // The two learners take turns, so a slow moment of the machine affects both alike.
  for (let round = 0; round < 60; round++) {
    times.few.push(await measure(few, round));
    times.many.push(await measure(many, round));
  }
  // The upper of the two middle values of 60. Unlike a mean, it is hardly moved by a few slow
  // rounds.
  const median = (list: number[]) => list.sort((a, b) => a - b)[30]!;
  expect(median(times.many) / median(times.few)).toBeLessThan(1.5);
});
