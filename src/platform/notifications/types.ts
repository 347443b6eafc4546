export type NotificationRequest = {
  /** Replaces a notification with the same id. */
  id?: string;
  title: string;
  message: string;
  date: Date;
  /** The number on the app's icon, on iOS. */
  badge?: number;
  /** The Android notification channel, as named in the system settings. */
  channel?: string;
};

/** `denied` may be asked again, `blocked` only in the system's settings. */
export type NotificationPermission = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';

/** Scheduled local notifications. */
export type Notifications = {
  schedule: (request: NotificationRequest) => Promise<void>;
  cancel: (id: string) => Promise<void>;
  /** Calls the handler with the id of each notification that the player opens, including one that launched the app. */
  onOpened: (handler: (id: string) => void) => () => void;
  readBadgeNumber: () => Promise<number>;
  checkPermission: () => Promise<NotificationPermission>;
  requestPermission: () => Promise<NotificationPermission>;
  /** Opens Android's settings page for the exact-alarm permission. */
  openAlarmSettings: () => Promise<void>;
};
