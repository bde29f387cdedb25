/*
 * Runs the reminder functions against in-memory fakes of the notification platform and the
 * key-value store, then compares what is left scheduled, written as title and time. Both fakes
 * live as long as the module, so they are emptied before each test.
 */
import { keyValue } from '@/platform/keyValue/keyValue';
import { notifications } from '@/platform/notifications/notifications';

import {
  getReminderSettings,
  restoreReminders,
  scheduleEncounterNotification,
  setReminderSettings,
} from './reminders';

// Jest lifts these mocks above the imports, so each factory has to load its fake itself.
jest.mock('@/platform/notifications/notifications', () => {
  const { createMemoryNotifications } = jest.requireActual('../../test/fakes/memoryNotifications');
  return { notifications: createMemoryNotifications() };
});
jest.mock('@/platform/keyValue/keyValue', () => {
  const { createMemoryKeyValue } = jest.requireActual('../../test/fakes/memoryKeyValue');
  return { keyValue: createMemoryKeyValue() };
});

const KEY = '@quillory/reminder_settings';
/**
 * Minutes are not padded: 20:00 reads as `20:0`.
 */
const listTimes = async () =>
  (await notifications.list()).map(({ title, hour, minute }) => `${title} ${hour}:${minute}`);
const REMINDER = '该学习啦！';

beforeEach(async () => {
  await notifications.cancelAll();
  await keyValue.remove(KEY);
  jest.spyOn(console, 'warn').mockImplementation();
});

// Absent and empty text both parse as `{}`, broken JSON falls into the catch, and a partial object
// is laid over the defaults.
it.each([
  [null, { enabled: false, hour: 20, minute: 0 }],
  ['', { enabled: false, hour: 20, minute: 0 }],
  ['{oops', { enabled: false, hour: 20, minute: 0 }],
  ['{"enabled":true}', { enabled: true, hour: 20, minute: 0 }],
])('reads the stored text %j', async (text, settings) => {
  if (text !== null) await keyValue.set(KEY, text);
  expect(await getReminderSettings()).toEqual(settings);
  await restoreReminders();
  expect(await listTimes()).toEqual(settings.enabled ? [`${REMINDER} 20:0`] : []);
});

it('keeps one reminder, at the newest time, until it is switched off', async () => {
  expect(await setReminderSettings({ enabled: true, hour: 7, minute: 30 })).toBe(true);
  expect(await setReminderSettings({ enabled: true, hour: 21, minute: 5 })).toBe(true);
  expect(await listTimes()).toEqual([`${REMINDER} 21:5`]);
  // Adds a second notice, so that switching off must clear more than the reminder.
  await scheduleEncounterNotification({ word: 'calm', example: 'Stay calm.' });
  expect(await setReminderSettings({ enabled: false, hour: 21, minute: 5 })).toBe(false);
  expect(await listTimes()).toEqual([]);
});

it('tells when the permission is missing, and reminds once it is there', async () => {
  // Both must refuse, since a false `isPermitted` leads on to `askPermission`. The settings are
  // stored before either is called, which is why the restore below finds 8:00.
  const answers = (['isPermitted', 'askPermission'] as const).map((question) =>
    jest.spyOn(notifications, question).mockResolvedValue(false),
  );
  expect(await setReminderSettings({ enabled: true, hour: 8, minute: 0 })).toBe(false);
  await scheduleEncounterNotification({ word: 'calm', example: 'Stay calm.' });
  expect(await listTimes()).toEqual([]);
  answers.forEach((answer) => answer.mockRestore());
  await restoreReminders();
  expect(await listTimes()).toEqual([`${REMINDER} 8:0`]);
});

it('does not wipe a notice that is scheduled while the reminder is being restored', async () => {
  await keyValue.set(KEY, '{"enabled":true}');
  // The queue runs these in call order: the restore cancels everything first, then each notice
  // replaces the one with the same identifier, so only the second sentence remains.
  await Promise.all([
    restoreReminders(),
    scheduleEncounterNotification({ word: 'calm', example: 'Stay calm.' }),
    scheduleEncounterNotification({ word: 'brave', example: 'Be brave.' }),
  ]);
  expect(await listTimes()).toEqual([`${REMINDER} 20:0`, 'Be brave. 10:0']);
});
