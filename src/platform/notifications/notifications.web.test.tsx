/*
 * Runs the browser's reminders against a fake clock and a mocked `Notification`, from scheduling
 * through two showings to cancelling.
 */
import { notifications } from './notifications';

const show = jest.fn();
const texts = { channelId: 'daily', title: '该学习啦！', body: '来看看吧' };

beforeEach(() => {
  // A local time on the last day of a month, so the next showing has to cross into a new one.
  jest.useFakeTimers({ now: new Date(2026, 0, 31, 20, 0) });
  localStorage.clear();
  window.Notification = Object.assign(show, { permission: 'granted' }) as never;
});
afterEach(() => jest.useRealTimers());

it('shows a reminder every day at its time until it is cancelled', async () => {
  await notifications.scheduleDaily({ ...texts, identifier: 'old', hour: 20, minute: 30 });
  // The same identifier replaces the 20:30 entry, so the list holds one.
  await notifications.scheduleDaily({ ...texts, identifier: 'old', hour: 20, minute: 0 });
  expect(await notifications.list()).toMatchObject([{ identifier: 'old', hour: 20, minute: 0 }]);
  const hours = (count: number) => jest.advanceTimersByTime(count * 60 * 60 * 1000);
  hours(23);
  expect(show).toHaveBeenCalledTimes(0); // 20:00 had just passed
  hours(1);
  expect(show).toHaveBeenCalledWith('该学习啦！', { body: '来看看吧' });
  hours(24);
  expect(show).toHaveBeenCalledTimes(2);
  await notifications.cancel('old');
  hours(48);
  expect(show).toHaveBeenCalledTimes(2);
});
