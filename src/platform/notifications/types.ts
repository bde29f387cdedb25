export interface NotificationChannel {
  id: string;
  name: string;
  importance: 'default' | 'high';
}
export interface ScheduledNotification {
  identifier: string;
  title: string;
  body: string;
  hour: number;
  minute: number;
  repeats: boolean;
}
export interface Notifications {
  /** Shows notifications also while the application is open. */
  showInForeground(): void;
  isPermitted(): Promise<boolean>;
  askPermission(): Promise<boolean>;
  createChannel(channel: NotificationChannel): Promise<void>;
  scheduleDaily(notification: {
    identifier?: string;
    channelId: string;
    title: string;
    body: string;
    hour: number;
    minute: number;
  }): Promise<string>;
  scheduleOnce(notification: {
    identifier?: string;
    channelId: string;
    title: string;
    body: string;
    at: number;
  }): Promise<string>;
  list(): Promise<ScheduledNotification[]>;
  cancel(identifier: string): Promise<void>;
  cancelAll(): Promise<void>;
}
