/*
 * Takes one learner through two days on a running server whose clock is a variable of the test.
 * Pushed day counts complete the tasks, claims go over HTTP, and one step of the clock makes
 * everything lapse. The steps build on each other, so their order matters.
 */
import type { DailyTaskList } from '@/api/dailyGoals';
import { ENDPOINTS } from '@/api/endpoints';
import { DAY_MS, getLocalDateString } from '@/localDate';

import { createServer } from './createServer';
import { signInTestUser } from './testing/testUser';

test('pays each completed task and the bonus once, and only on its day', async () => {
  // The next day is a Monday, so moving the clock by one day ends both the day and the week.
  let now = Date.parse('2024-03-10T04:00:00Z'); // a Sunday
  // The token has to outlive that jump, or the later requests would no longer be signed in.
  const server = await createServer({ now: () => now, tokens: { accessTokenMs: 30 * DAY_MS } });
  const ann = await signInTestUser(server, '13800000001');
  const getTasks = async () =>
    (await ann.send('GET', ENDPOINTS.TASKS_DAILY)).body.data as unknown as DailyTaskList;
  const claim = async (taskId: string) =>
    (await ann.send('POST', `${ENDPOINTS.TASKS_CLAIM}/${taskId}/claim`)).body.data;
  const claimBonus = async () => (await ann.send('POST', ENDPOINTS.TASKS_DAILY_BONUS)).body.data;
  const study = (learnedCount: number, masteredCount: number) =>
    ann.send('POST', ENDPOINTS.STATS_PUSH, {
      events: [],
      dailyStats: [
        { date: getLocalDateString(now), learnedCount, masteredCount, phonemePracticedCount: 1 },
      ],
    });

  await study(10, 4);
  const [learn, review, practice] = (await getTasks()).daily;
  expect([learn, review, practice]).toMatchObject([
    { currentValue: 10, isCompleted: true, isClaimed: false },
    { currentValue: 4, isCompleted: false },
    { isCompleted: true },
  ]);
  expect(await claim(learn!.id)).toMatchObject({ success: true, xpGained: 20 });
  // Three reasons to refuse: already claimed, not completed, and no such task.
  for (const refused of [learn!.id, review!.id, 'unknown'])
    expect(await claim(refused)).toMatchObject({ success: false });
  expect(await claimBonus()).toMatchObject({ success: false });

  // A push replaces the day's counts instead of adding to them, which is why the weekly figure
  // below is 10 after two pushes.
  await study(10, 10);
  const tasks = await getTasks();
  expect(tasks.daily[0]!.isClaimed).toBe(true);
  expect(tasks.dailyBonus).toMatchObject({ allCompleted: true, isClaimed: false });
  expect(await claimBonus()).toMatchObject({ success: true });
  expect(await claimBonus()).toMatchObject({ success: false });
  expect((await getTasks()).weekly).toMatchObject([{ currentValue: 1 }, { currentValue: 10 }, {}]);

  now += DAY_MS;
  // This task was completed but not claimed in time. Its id names yesterday, so it isn't in
  // today's list.
  expect(await claim(practice!.id)).toMatchObject({ success: false });
  const next = await getTasks();
  expect([...next.daily, ...next.weekly].map(({ currentValue }) => currentValue)).toEqual(
    Array(6).fill(0),
  );
  await server.close();
});
