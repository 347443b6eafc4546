export type NotificationRequest = {
  /** A notification with the same id gives way to this one. */
  id?: string;
  title: string;
  message: string;
  date: Date;
  /** The number on the app's icon, on iOS. */
  badge?: number;
  /** Under which name the player finds our notifications in Android's settings. */
  channel?: string;
};

/** `denied` may be asked again, `blocked` only in the system's settings. */
export type NotificationPermission = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';

/** Notifications that the device shows by itself at a later time. */
export type Notifications = {
  schedule: (request: NotificationRequest) => Promise<void>;
  cancel: (id: string) => Promise<void>;
  /** Calls with the id of each notification that the player opens, also of the one that started the app. */
  onOpened: (handler: (id: string) => void) => () => void;
  readBadgeNumber: () => Promise<number>;
  checkPermission: () => Promise<NotificationPermission>;
  requestPermission: () => Promise<NotificationPermission>;
  /** Android's page on which the player lets an app notify on time. */
  openAlarmSettings: () => Promise<void>;
};
