/*
 * Turns the system's notifications into push events, both for the push that started the app and
 * for those that arrive or are tapped later. Both paths share the id of the starting push, so
 * `getInitialEvent` has to run first for the listener to skip that one.
 */
import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getLastNotificationResponse,
  type Notification,
} from 'expo-notifications';
import type { Push, PushEvent } from './types';

type Trigger = {
  type?: string;
  payload?: Record<string, unknown>;
  remoteMessage?: { data?: Record<string, unknown> };
} | null;

/** Converts a remote push to an event; undefined for local notifications. */
const toEvent = ({ request: { content, trigger } }: Notification): PushEvent | undefined => {
  const { type, payload, remoteMessage } = (trigger ?? {}) as NonNullable<Trigger>;
  if (type !== 'push') return undefined;
  // Later spreads win: a `deeplink` in the content's data replaces one from the payload, and that
  // one replaces the remote message's. A source that is missing adds nothing.
  const { deeplink } = { ...remoteMessage?.data, ...payload, ...content.data } as PushEvent;
  return { deeplink, body: content.body ?? undefined };
};

/** Id of the push that launched the app, which the system may report to a listener as well. */
let startedBy: string | undefined;

export const push: Push = {
  async getInitialEvent() {
    const starting = getLastNotificationResponse();
    const event = starting && toEvent(starting.notification);
    if (!event) return undefined;
    startedBy = starting.notification.request.identifier;
    // Otherwise the next call would find the same response and return the start's event again.
    clearLastNotificationResponse();
    return event;
  },
  subscribe(listener) {
    const report = (notification: Notification) => {
      const event = toEvent(notification);
      // Local notifications have no event and end here, as does a repeat of the push that started
      // the app.
      if (event && notification.request.identifier !== startedBy) listener(event);
    };
    const subscriptions = [
      addNotificationReceivedListener(report),
      addNotificationResponseReceivedListener(({ notification }) => report(notification)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
};
