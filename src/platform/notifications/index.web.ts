/*
 * Simulates local notifications with a pending list, kept as JSON in the key-value store and shown
 * to the outside world after each change. Scheduling, cancelling and taps all go through `change`,
 * which queues them. Permission is one stored answer, filled in by an alert that stands in for the
 * system's question.
 */
import { askInAlert } from '#/platform/alert';
import { IS_IOS } from '#/platform/device/platformChecks';
import { keyValue } from '#/platform/keyValue';
import { outsideWorld } from '#/platform/simulator/outsideWorld';
import { recordCall } from '#/platform/simulator/recordCall';
import { BuildConfig } from '#/shared/buildConfig';
import type { NotificationPermission, NotificationRequest, Notifications } from './types';

const PENDING = 'simulatedNotifications';
const PERMISSION = 'simulatedNotificationPermission';

/**
 * The date is kept as ISO text, since JSON has no date type.
 */
type Pending = Omit<NotificationRequest, 'date'> & { id: string; date: string };

const readPending = async () => JSON.parse((await keyValue.getItem(PENDING)) ?? '[]') as Pending[];

const rewrite = async (step: (pending: Pending[]) => Pending[]) => {
  const pending = step(await readPending());
  await keyValue.setItem(PENDING, JSON.stringify(pending));
  await outsideWorld.showNotifications(pending);
};
let last = Promise.resolve();
/** Serialises changes: concurrent read-modify-writes would overwrite each other. */
const change = (step: (pending: Pending[]) => Pending[]) => {
  // The `catch` lets the queue go on after a failed change, while the caller of that change still
  // gets its rejection through the returned promise.
  last = last.catch(() => {}).then(() => rewrite(step));
  return last;
};
const without = (id: string) => (pending: Pending[]) => pending.filter((other) => other.id !== id);

/** The simulated Android grants the permission by default; the simulated iPhone asks first. */
const checkPermission = async () =>
  ((await keyValue.getItem(PERMISSION)) as NotificationPermission | null) ?? (IS_IOS ? 'denied' : 'granted');

/** Nothing fires in the browser: the console page lists the pending notifications and simulates taps on them. */
export const notifications: Notifications = {
  // Filtering out the id first makes a second request replace the pending one and take its place
  // at the end.
  schedule: ({ id = crypto.randomUUID(), date, ...request }) =>
    change((pending) => [...without(id)(pending), { ...request, id, date: date.toISOString() }]),
  cancel: (id) => change(without(id)),
  onOpened: (handler) =>
    outsideWorld.on('tap', (data) => {
      const id = String((data as { id?: unknown } | null)?.id);
      // Not awaited: the handler runs before the shortened list is stored.
      void change(without(id));
      handler(id);
    }),
  readBadgeNumber: async () => 0,
  checkPermission,
  async requestPermission() {
    const known = await checkPermission();
    // Only `denied` leads to the question. Once the player has chosen "Don't Allow", `blocked` is
    // stored and comes back here without another alert.
    if (known !== 'denied') return known;
    const answer = await askInAlert<NotificationPermission>({
      title: `"${BuildConfig.APPLICATION_NAME}" would like to send you notifications`,
      buttons: [
        { text: "Don't Allow", answer: 'blocked' },
        { text: 'Allow', answer: 'granted' },
      ],
    });
    await keyValue.setItem(PERMISSION, answer);
    return answer;
  },
  openAlarmSettings: async () => recordCall('device', 'openAlarmSettings'),
};
