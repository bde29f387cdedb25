import { createLog } from '@/log';
import type { Notifications, ScheduledNotification } from './types';

const log = createLog('Notifications');
/** The list lies in the local storage under this name, where tests may read it. */
const KEY = 'notifications';
const MAX_WAIT_MS = 60 * 60 * 1000; // looks again after a change of the clock
let timer: ReturnType<typeof setTimeout> | undefined;

const isPermitted = () => 'Notification' in window && Notification.permission === 'granted';
const read = () => JSON.parse(localStorage.getItem(KEY) ?? '[]') as ScheduledNotification[];

function getNextTime({ hour, minute }: ScheduledNotification, after: number) {
  const next = new Date(after);
  next.setHours(hour, minute, 0, 0);
  if (next.getTime() <= after) next.setDate(next.getDate() + 1);
  return next.getTime();
}

function show({ title, body }: ScheduledNotification) {
  try {
    if (isPermitted()) new Notification(title, { body });
  } catch (error) {
    log.warn('this browser shows none:', error); // Chrome on Android throws
  }
}

/** Shows what falls due while the page is open; a closed page has no way to. */
function watch(since = Date.now()) {
  clearTimeout(timer);
  const times = read().map((notification) => getNextTime(notification, since));
  if (!times.length) return;
  timer = setTimeout(
    () => {
      const now = Date.now();
      for (const notification of read())
        if (getNextTime(notification, since) <= now) show(notification);
      watch(now);
    },
    Math.min(MAX_WAIT_MS, Math.max(0, Math.min(...times) - Date.now())),
  );
}

function write(notifications: ScheduledNotification[]) {
  localStorage.setItem(KEY, JSON.stringify(notifications));
  watch();
}

export const notifications: Notifications = {
  showInForeground: () => watch(),
  isPermitted: async () => isPermitted(),
  async askPermission() {
    if ('Notification' in window) await Notification.requestPermission();
    return isPermitted();
  },
  async createChannel() {}, // only Android has them
  async scheduleDaily({ identifier = crypto.randomUUID(), title, body, hour, minute }) {
    const others = read().filter((other) => other.identifier !== identifier);
    write([...others, { identifier, title, body, hour, minute }]);
    return identifier;
  },
  list: async () => read(),
  cancel: async (identifier) => write(read().filter((other) => other.identifier !== identifier)),
  cancelAll: async () => write([]),
};
