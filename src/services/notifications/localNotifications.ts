import { IS_ANDROID, IS_IOS } from '#/platform/device/platformChecks';
import { notifications } from '#/platform/notifications';
import type { NotificationRequest } from '#/platform/notifications/types';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { getText } from '#/services/texts/getText';
import { BuildConfig } from '#/shared/buildConfig';
import { normalizeTimestamp } from '#/shared/countdown';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { store } from '#/state/store';
import { NOTIFICATION_TYPE_IDS, notificationId } from './notificationIds';

const HOUR_MS = 3_600_000;

const { missYou, missionReminder, timedBonus } = NOTIFICATION_TYPE_IDS;

const reportOpened = (id: string) => {
  if (id.startsWith(String(missYou))) MetricsFacade.sendEvent(EVENT_TYPES.MISS_YOU_NOTIFICATION_INTERACTION, {});
};

let isListening = false;
const listen = () => {
  if (isListening) return;
  isListening = true;
  notifications.onOpened(reportOpened);
};

const scheduleNotification = async (request: NotificationRequest) => {
  if (IS_IOS) await notifications.schedule({ ...request, badge: (await notifications.readBadgeNumber()) + 1 });
  else await notifications.schedule({ ...request, channel: BuildConfig.APP_ID });
};

/** Runs a step and swallows its failure. */
const quietly = async (step: () => Promise<void>) => {
  try {
    await step();
  } catch {
    // Ignored: a lost reminder does no harm.
  }
};

const cancel = (id: string) => quietly(() => notifications.cancel(id));

/** Replaces the notification with this id. If the time is past or invalid, only cancels the old one. */
const replace = async (id: string, at: number, title?: string, message?: string) => {
  await cancel(id);
  if (at > Date.now() && title && message)
    await quietly(() => scheduleNotification({ id, title, message, date: new Date(at) }));
};

/** Reminders that the device shows while the app is closed. */
export const LocalNotifications = {
  /** Whether the notification permission was granted when last checked. */
  notificationsEnabled: false,

  scheduleMissYouNotification() {
    const flag = store.getState().featureFlags.enabledFeatures[FeatureFlagKeys.FE_MISSYOU_NOTIFICATION];
    const { title, body, inactivityHours = NaN } = flag?.enabled ? flag : {};
    return replace(notificationId(missYou), Date.now() + inactivityHours * HOUR_MS, title, body);
  },

  /** `end` in seconds since 1970. */
  scheduleMissionReminderNotification(end: number, hoursBefore: number) {
    return replace(
      notificationId(missionReminder),
      normalizeTimestamp(end) - hoursBefore * HOUR_MS,
      getText('PUSH_NOTIFICATION_MISSION_ALMOST'),
      getText('PUSH_NOTIFICATION_MISSION_ALMOST_TEXT'),
    );
  },
  cancelMissionReminderNotification: () => cancel(notificationId(missionReminder)),

  scheduleTimedBonusNotification(seconds: number | string) {
    return replace(
      notificationId(timedBonus),
      Date.now() + parseInt(String(seconds), 10) * 1000,
      getText('PUSH_NOTIFICATION_TIME_BONUS_READY'),
      getText('PUSH_NOTIFICATION_TIME_BONUS_LOGIN'),
    );
  },

  /** Reports the notification that opened the app, and each one that the player opens later. */
  popInitialNotification: listen,
};

/** Initialises notifications at start-up. */
export const PushNotification = {
  initialize: () =>
    quietly(async () => {
      LocalNotifications.notificationsEnabled = (await notifications.checkPermission()) === 'granted';
    }),
  /** Requests the permission on Android. On iOS the app's own prompt asks later, at a better moment. */
  async configure() {
    listen();
    if (!IS_ANDROID) return;
    await quietly(async () => {
      LocalNotifications.notificationsEnabled = (await notifications.requestPermission()) === 'granted';
    });
  },
};
