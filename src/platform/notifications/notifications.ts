/*
 * Schedules daily reminders through expo-notifications and reads them back in the application's
 * own shape. The library holds the list, so nothing is stored here, and `cancel` needs just the
 * identifier that `scheduleDaily` resolved to.
 */
import {
  AndroidImportance,
  cancelAllScheduledNotificationsAsync,
  cancelScheduledNotificationAsync,
  getAllScheduledNotificationsAsync,
  getPermissionsAsync,
  type DailyTriggerInput,
  requestPermissionsAsync,
  SchedulableTriggerInputTypes,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import type { Notifications } from './types';

const IMPORTANCE = { default: AndroidImportance.DEFAULT, high: AndroidImportance.HIGH };

export const notifications: Notifications = {
  showInForeground() {
    // Without a handler the library doesn't present a notification that arrives while the
    // application is in the foreground.
    setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: true,
        shouldSetBadge: false,
      }),
    });
  },
  isPermitted: async () => (await getPermissionsAsync()).granted,
  askPermission: async () => (await requestPermissionsAsync()).granted,
  async createChannel({ id, name, importance }) {
    // Without a sound of its own the channel has the system's.
    await setNotificationChannelAsync(id, { name, importance: IMPORTANCE[importance] });
  },
  // `time` is what remains beside the texts: `hour`, `minute` and also `channelId`, which the
  // library expects in the trigger, not in the content.
  scheduleDaily: ({ identifier, title, body, ...time }) =>
    scheduleNotificationAsync({
      identifier,
      content: { title, body, sound: 'default' },
      trigger: { type: SchedulableTriggerInputTypes.DAILY, ...time },
    }),
  async list() {
    const requests = await getAllScheduledNotificationsAsync();
    // The library's title and body may be null and become empty texts; the time is taken from the
    // trigger, where `scheduleDaily` put it.
    return requests.map(({ identifier, content, trigger }) => {
      const { hour, minute } = trigger as DailyTriggerInput; // nothing else is ever scheduled
      return { identifier, title: content.title ?? '', body: content.body ?? '', hour, minute };
    });
  },
  cancel: (identifier) => cancelScheduledNotificationAsync(identifier),
  cancelAll: () => cancelAllScheduledNotificationsAsync(),
};
