import { store } from '#/state/store';

/** The first digit of a notification's id. */
export const NOTIFICATION_TYPE_IDS = { missYou: 1, missionReminder: 2, timedBonus: 3 } as const;

type TypeId = (typeof NOTIFICATION_TYPE_IDS)[keyof typeof NOTIFICATION_TYPE_IDS];

/** One id per type and device, so that a new notification replaces the previous one. */
export const notificationId = (type: TypeId) => {
  const uid = store.getState().device.deviceInfo.deviceInfo?.id_value ?? '';
  const digits = uid.split('-')[0]!.replace(/\D/g, '');
  return `${type}${digits.slice(0, 7)}`;
};
