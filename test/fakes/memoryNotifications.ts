/*
 * Keeps the scheduled notifications in one array that scheduling, listing and cancelling share, so
 * that a test can read back what is planned.
 */
import type { Notifications, ScheduledNotification } from '@/platform/notifications/types';

/** `permission` may be changed; "ask" turns into the answer at the first question. */
export function createMemoryNotifications(
  permission: { current: 'granted' | 'denied' | 'ask'; answer?: 'granted' | 'denied' } = {
    current: 'granted',
  },
): Notifications {
  let scheduled: ScheduledNotification[] = [];
  let lastId = 0;
  // An unknown identifier leaves the entries as they were.
  const remove = (identifier: string) =>
    (scheduled = scheduled.filter((other) => other.identifier !== identifier));
  const isPermitted = async () => permission.current === 'granted';
  return {
    showInForeground() {},
    isPermitted,
    async askPermission() {
      if (permission.current === 'ask') permission.current = permission.answer ?? 'granted';
      return isPermitted();
    },
    async createChannel() {},
    async scheduleDaily({ identifier = `assigned-${++lastId}`, title, body, hour, minute }) {
      // An entry with the same identifier gives way to the new one, so there is at most one of
      // each.
      remove(identifier);
      scheduled.push({ identifier, title, body, hour, minute });
      return identifier;
    },
    // A new array, so that sorting or emptying it doesn't disturb the schedule.
    list: async () => [...scheduled],
    cancel: async (identifier) => void remove(identifier),
    cancelAll: async () => void (scheduled = []),
  };
}
