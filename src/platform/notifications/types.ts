export interface NotificationChannel {
  id: string;
  name: string;
  importance: 'default' | 'high';
}
/** Shown every day at this time of the device's clock, also after a restart of the device. */
export interface ScheduledNotification {
  identifier: string;
  title: string;
  body: string;
  hour: number;
  minute: number;
}
export interface Notifications {
  /** Shows notifications also while the application is open. */
  showInForeground(): void;
  isPermitted(): Promise<boolean>;
  askPermission(): Promise<boolean>;
  createChannel(channel: NotificationChannel): Promise<void>;
  /** Replaces the one with the same identifier; makes one up when none is given. */
  scheduleDaily(notification: {
    identifier?: string;
    channelId: string;
    title: string;
    body: string;
    hour: number;
    minute: number;
  }): Promise<string>;
  list(): Promise<ScheduledNotification[]>;
  cancel(identifier: string): Promise<void>;
  cancelAll(): Promise<void>;
}
