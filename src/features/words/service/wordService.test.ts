/*
 * Checks which learned words are scheduled as a reminder, using a test database and notifications
 * kept in memory. Each case stores one word, schedules, and compares the titles that are then
 * listed.
 */
import { updateWordProgress } from '@/database';
import { createTestDatabase, wordId } from '@/database/testing/createTestDatabase';
import type { UserId } from '@/ids';
import { DAY_MS } from '@/localDate';
import { notifications } from '@/platform/notifications/notifications';

import { scheduleWordEncounterNotification } from './wordService';

// Jest lifts this mock above the imports, so the factory fetches the fake itself with
// `requireActual`.
jest.mock('@/platform/notifications/notifications', () => {
  const { createMemoryNotifications } = jest.requireActual(
    '../../../../test/fakes/memoryNotifications',
  );
  return { notifications: createMemoryNotifications() };
});
jest.mock('@/platform/keyValue/keyValue', () => ({}));

const userId = 'u1' as UserId;
const brave = { en: 'Be brave.', cn: '勇敢点。' };

// The first case also shows that an example without English is passed over for the next one.
it.each([
  ['a word learned five days ago', 5, [{ en: '', cn: '空' }, brave], ['Be brave.']],
  ['no word of yesterday', 1, [brave], []],
  ['no word without an English sentence', 5, [{ en: '', cn: '空' }], []],
])('has the learner meet %s again', async (_case, daysAgo, examples, titles) => {
  // The fake is shared by all cases, so leftovers of the previous one must go first.
  await notifications.cancelAll();
  await createTestDatabase([{ word: 'brave', examples }]);
  const learnedAt = Date.now() - daysAgo * DAY_MS;
  await updateWordProgress(userId, wordId('brave'), { status: 'learned', learnedAt }, null);
  await scheduleWordEncounterNotification(userId);
  expect((await notifications.list()).map(({ title }) => title)).toEqual(titles);
});
