import { act, screen } from '@testing-library/react-native';

import { renderScreen } from '../../../test/screens';

import { apiClient } from '@/api/apiClient';
import { i18n } from '@/i18n';
import { lightTheme } from '@/theme';

import { HomeHeader } from './HomeHeader';
import type { useHome } from './useHome';

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const SUBTITLE = '今天也要加油学习英语哦 💪';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

type Greetings = { 'zh-CN': string; 'en-US': string };

async function show(user: object, greetings: Greetings | null, streakDays = 0) {
  const getGreeting = jest.spyOn(apiClient, 'getDailyGreeting');
  if (greetings) getGreeting.mockResolvedValue({ success: true, data: { greetings } });
  else getGreeting.mockRejectedValue(new Error('offline'));
  const home = { t: i18n.t, user, streakDays, openStudyStats() {} } as ReturnType<typeof useHome>;
  renderScreen(<HomeHeader home={home} theme={lightTheme} />);
  await pass(0);
}

it.each([
  [{ nickname: '小雀', username: 'u1' }, '你好，小雀'],
  [{ nickname: '', username: 'u1' }, '你好，u1'],
  [{}, '你好，学习者'],
])('greets %j', async (user, text) => {
  await show(user, null);
  expect(screen.getByRole('heading')).toHaveTextContent(text);
  expect(screen.queryByRole('button')).toBeNull();
});

it.each([
  ['in both languages', { 'zh-CN': '早上好', 'en-US': 'Good morning' }, ['早上好', 'Good morning']],
  ['in the one it has', { 'zh-CN': '早上好', 'en-US': '' }, ['早上好', SUBTITLE]],
  ['with its own line when there is none', null, [SUBTITLE, SUBTITLE]],
])('speaks %s, in turn', async (_, greetings, [first, second]) => {
  await show({}, greetings, 1);
  expect(screen.getByRole('button')).toHaveTextContent('🔥 1');
  await pass(450);
  for (const line of [first!, second!, first!]) {
    expect(screen.getByText(line)).toBeOnTheScreen();
    await pass(7900); // its time is up, but it fades out first
    expect(screen.getByText(line)).toBeOnTheScreen();
    await pass(100);
  }
});
