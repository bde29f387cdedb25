import { createQueue } from '@/async';
import { createLog } from '@/log';
import { keyValue } from '@/platform/keyValue/keyValue';
import { notifications } from '@/platform/notifications/notifications';

const log = createLog('NotificationService');

export interface ReminderSettings {
  enabled: boolean;
  /** The time of day on the device's clock. */
  hour: number;
  minute: number;
}

const SETTINGS_KEY = '@quillory/reminder_settings';
const DEFAULT_SETTINGS: ReminderSettings = { enabled: false, hour: 20, minute: 0 };
const ENCOUNTER_ID = 'encounter-word';

/** The daily reminder begins by cancelling everything, so nothing else may be scheduled meanwhile. */
const inTurn = createQueue();

/** Shows notifications also while the application is open. */
export function initNotifications(): void {
  notifications.showInForeground();
}

export async function requestPermission(): Promise<boolean> {
  return (await notifications.isPermitted()) || (await notifications.askPermission());
}

export const scheduleDailyReminder = (hour: number, minute: number): Promise<void> =>
  inTurn(() => replaceAll({ hour, minute }));

/** The encounter notice goes as well. */
export const cancelAllReminders = (): Promise<void> => inTurn(() => notifications.cancelAll());

/** Never fails: what can't be read counts as never set. */
export async function getReminderSettings(): Promise<ReminderSettings> {
  try {
    const stored = JSON.parse((await keyValue.get(SETTINGS_KEY)) || '{}') as object | null;
    return { ...DEFAULT_SETTINGS, ...stored };
  } catch {
    return DEFAULT_SETTINGS;
  }
}

/**
 * Resolves to whether the learner will be reminded. Without the permission the wish is kept, and the
 * next start of the application asks again.
 */
export const setReminderSettings = (settings: ReminderSettings): Promise<boolean> =>
  inTurn(async () => {
    await keyValue.set(SETTINGS_KEY, JSON.stringify(settings));
    if (!settings.enabled) await notifications.cancelAll();
    return remind(settings);
  });

/** Schedules the reminder anew, if the learner wants one. */
export const restoreReminders = (): Promise<boolean> =>
  inTurn(async () => remind(await getReminderSettings()));

/** Shows a sentence with a word learned a few days ago, every day at ten. Never fails. */
export const scheduleEncounterNotification = ({
  word,
  example,
}: {
  word: string;
  example: string;
}): Promise<void> =>
  inTurn(async () => {
    try {
      if (!(await requestPermission())) return log.warn('通知权限未授予，跳过遭遇通知');
      await notifications
        .cancel(ENCOUNTER_ID)
        .catch((error: unknown) => log.warn('取消遭遇通知失败:', error));
      await notifications.createChannel({
        id: ENCOUNTER_ID,
        name: '单词遭遇提醒',
        importance: 'default',
      });
      await notifications.scheduleDaily({
        identifier: ENCOUNTER_ID,
        channelId: ENCOUNTER_ID,
        title: example,
        body: `"${word}" — 你最近学的词，还记得吗？`,
        hour: 10,
        minute: 0,
      });
    } catch (error) {
      log.warn('调度遭遇通知失败:', error);
    }
  });

async function remind({ enabled, ...time }: ReminderSettings): Promise<boolean> {
  if (!enabled || !(await requestPermission())) return false;
  await replaceAll(time);
  return true;
}

async function replaceAll({ hour, minute }: Pick<ReminderSettings, 'hour' | 'minute'>) {
  await notifications.cancelAll();
  const channelId = 'daily-reminder';
  await notifications.createChannel({ id: channelId, name: '每日学习提醒', importance: 'high' });
  await notifications.scheduleDaily({
    channelId,
    title: '该学习啦！',
    body: '今天的单词还没复习完哦，来看看吧',
    hour,
    minute,
  });
}
