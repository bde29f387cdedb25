/*
 * Plays through the leaderboard screen against the test server, with people and their learned
 * words put straight into the server's store. Besides the text on the screen, the tests read the
 * recorded queries, which show whether a choice reached the server and which choices went with it.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ENDPOINTS } from '@/api/endpoints';
import type { UserId } from '@/ids';
import { getLocalDateString } from '@/localDate';

import { COUNTERS, type DailyCounters, dailyStats } from '../../../server/learning';
import { serveScreens } from '../../../test/openScreen';

import { LeaderboardScreen } from './LeaderboardScreen';

// Nothing sounds here.
jest.mock('expo-audio', () => ({}));
jest.mock('react-native-audio-api', () => ({}));

const app = serveScreens();
/**
 * Every counter at zero, so `learn` can write a complete day and set only the count that matters.
 * The cast is needed because `Object.fromEntries` forgets the keys' types.
 */
const NO_COUNTS = Object.fromEntries(COUNTERS.map((counter) => [counter, 0])) as DailyCounters;
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Limited to the current user, so requests made in another's name don't disturb the comparisons.
 */
const queriesOf = (path: string) =>
  app.server.requests
    .list(path)
    .filter(({ userId }) => userId === app.userId)
    .map(({ query }) => query);

/** Words learned today. */
function learn(userId: UserId, learnedCount: number) {
  // Replaces today's entry for this user outright, so a second call on the same day would set the
  // count and not add to it.
  const days = app.server.store.ofUser(userId, dailyStats);
  const date = getLocalDateString();
  days[date] = { ...NO_COUNTS, date, learnedCount, updatedAt: 0, changedAt: 0 };
}

test('ranks everybody or friends, keeps the period through a streak, and opens a person', async () => {
  const robin = app.server.accounts.create({ nickname: 'Robin' });
  learn(robin.id, 70);
  app.server.accounts.byId(app.userId)!.nickname = 'Kim';
  learn(app.userId, 50);
  app.open({ Leaderboard: LeaderboardScreen }, 'Leaderboard');
  expect(await screen.findByText('Kim (我)')).toBeOnTheScreen();
  expect(screen.getByText('70 词')).toBeOnTheScreen();
  expect(await screen.findByText('#2')).toBeOnTheScreen();
  const first = { type: 'learned', period: 'week' };
  // A single list request and a single rank request are expected on opening, and neither carries a
  // scope.
  expect(queriesOf(ENDPOINTS.LEADERBOARD)).toEqual([first]);
  expect(queriesOf(ENDPOINTS.LEADERBOARD_RANK)).toEqual([first]);

  press('好友');
  expect(await screen.findByText('50 词')).toBeOnTheScreen();
  expect(screen.queryByText('Robin')).toBeNull();
  // The friends list leaves Robin out, yet the learner's place is still expected to read #2.
  expect(screen.getByText('#2')).toBeOnTheScreen();
  expect(queriesOf(ENDPOINTS.LEADERBOARD).at(-1)).toEqual({ ...first, scope: 'following' });
  press('全局');

  press('本月');
  press('连续天数');
  expect(await screen.findAllByText('1 天')).toHaveLength(2);
  // Streaks offer no choice of period, but the month chosen before still goes into the query and
  // holds again on the return to learned words.
  expect(screen.queryByRole('button', { name: '本月' })).toBeNull();
  expect(queriesOf(ENDPOINTS.LEADERBOARD).at(-1)).toEqual({ type: 'streak', period: 'month' });
  press('学习量');
  await waitFor(() =>
    expect(queriesOf(ENDPOINTS.LEADERBOARD).at(-1)).toEqual({ type: 'learned', period: 'month' }),
  );

  fireEvent.press(await screen.findByText('Robin'));
  await waitFor(() =>
    expect(app.navigation.getCurrentRoute()).toMatchObject({
      name: 'UserProfile',
      params: { userId: robin.id },
    }),
  );
});

test('offers to try again, and never shows what was counted by another measure', async () => {
  learn(app.userId, 30);
  const path = ENDPOINTS.LEADERBOARD;
  const { userId } = app;
  app.open({ Leaderboard: LeaderboardScreen }, 'Leaderboard');
  await screen.findByText('30 词');
  // Both failures have to be used up before the retry is pressed, as that press is expected to get
  // a good reply.
  app.server.faults.add({ path, kind: 'unsuccessful', userId, times: 2 });
  press('经验值');
  const retry = await screen.findByRole('button', { name: '重试' }, { timeout: 5000 });
  // The pattern matches 30 with any unit, so it would also catch the old count relabelled with the
  // new measure.
  expect(screen.queryByText(/^30 /)).toBeNull();
  fireEvent.press(retry);
  expect(await screen.findByText('暂无排行数据')).toBeOnTheScreen();
});
