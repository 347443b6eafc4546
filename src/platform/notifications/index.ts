/*
 * Schedules local notifications through Expo and reports an opened one by the id it was scheduled
 * with. Checking and requesting permission share one mapping from Expo's status to the app's own
 * states.
 */
import * as Expo from 'expo-notifications';
import { Linking } from 'react-native';
import { IS_ANDROID } from '#/platform/device/platformChecks';
import type { NotificationPermission, Notifications } from './types';

const { PROVISIONAL, EPHEMERAL } = Expo.IosAuthorizationStatus;

const toPermission = ({ granted, canAskAgain, ios }: Expo.NotificationPermissionsStatus): NotificationPermission => {
  // Comes first, so that a provisional or ephemeral permission counts as `limited` whatever
  // `granted` says.
  if (ios && (ios.status === PROVISIONAL || ios.status === EPHEMERAL)) return 'limited';
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

/**
 * Pushes from a server are left out; a notification without a trigger counts as ours.
 */
const isOurs = ({ notification }: Expo.NotificationResponse) =>
  (notification.request.trigger as { type?: string } | null)?.type !== 'push';

export const notifications: Notifications = {
  async schedule({ id, title, message, date, badge, channel }) {
    if (IS_ANDROID && channel)
      await Expo.setNotificationChannelAsync(channel, { name: channel, importance: Expo.AndroidImportance.HIGH });
    await Expo.scheduleNotificationAsync({
      identifier: id,
      content: { title, body: message, badge, data: { id } },
      trigger: { type: Expo.SchedulableTriggerInputTypes.DATE, date, channelId: channel },
    });
  },
  cancel: (id) => Expo.cancelScheduledNotificationAsync(id),
  onOpened(handler) {
    let last = '';
    const open = (response: Expo.NotificationResponse) => {
      const { request, date } = response.notification;
      // The date is included because an id can be scheduled again: the same id with a new date is
      // a new opening, while an exact repeat of the last one is dropped.
      const opening = `${request.identifier} ${date}`;
      if (!isOurs(response) || opening === last) return;
      last = opening;
      handler(request.identifier);
    };
    const starting = Expo.getLastNotificationResponse();
    if (starting && isOurs(starting)) {
      // Cleared so that a later call of `onOpened` does not report the same launch again.
      Expo.clearLastNotificationResponse();
      open(starting);
    }
    const subscription = Expo.addNotificationResponseReceivedListener(open);
    return () => subscription.remove();
  },
  readBadgeNumber: () => Expo.getBadgeCountAsync(),
  checkPermission: async () => toPermission(await Expo.getPermissionsAsync()),
  requestPermission: async () =>
    toPermission(await Expo.requestPermissionsAsync({ ios: { allowAlert: true, allowSound: true, allowBadge: true } })),
  openAlarmSettings: () => Linking.sendIntent('android.settings.REQUEST_SCHEDULE_EXACT_ALARM'),
};
