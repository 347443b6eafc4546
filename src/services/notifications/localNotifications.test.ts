/*
 * Checks which reminders are cancelled and scheduled, and for which moment, with the platform's
 * functions replaced by spies and the clock frozen. Each row of the table runs one scheduling call
 * and compares the ids and times that reached those spies. The last test covers the way back, from
 * an opened notification to the analytics event.
 */
import { makeStore } from '#/app/store/store';
import { notifications } from '#/platform/notifications';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { saveDeviceInfo } from '#/state/device';
import { setFeatureFlags } from '#/state/featureFlags';
import { store } from '#/state/store';
import { LocalNotifications, PushNotification } from './localNotifications';

const NOW = 1_700_000_000_000;
const HOUR = 3_600_000;
const schedule = jest.spyOn(notifications, 'schedule').mockResolvedValue();
const cancel = jest.spyOn(notifications, 'cancel').mockResolvedValue();

const missYou = (flag: object) => {
  store.dispatch(setFeatureFlags({ fe_missyou_notification: { enabled: true, title: 'Hi', body: 'Come!', ...flag } }));
  return LocalNotifications.scheduleMissYouNotification();
};
/**
 * The reminder is due one hour before the end: 3 hours left gives NOW + 2 hours, while 0.5 gives a
 * time half an hour past, so nothing is scheduled.
 */
const mission = (hoursLeft: number) =>
  LocalNotifications.scheduleMissionReminderNotification(NOW / 1000 + hoursLeft * 3600, 1);

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  makeStore();
  // Ids derive from this value: the part before the dash, `f9e8`, keeps its digits 98, and the
  // type's digit goes in front, giving 198, 298 and 398.
  store.dispatch(saveDeviceInfo({ id_value: 'f9e8-1234', device: '', os_version: '' }));
  jest.clearAllMocks();
});

test.each([
  ['miss-you', () => missYou({ inactivityHours: 72 }), '198', NOW + 72 * HOUR],
  ['miss-you, switched off', () => missYou({ enabled: false, inactivityHours: 72 }), '198', undefined],
  ['miss-you without its hours', () => missYou({}), '198', undefined],
  ['a mission', () => mission(3), '298', NOW + 2 * HOUR],
  ['a mission that ends within the hour', () => mission(0.5), '298', undefined],
  ['the timed bonus', () => LocalNotifications.scheduleTimedBonusNotification('90'), '398', NOW + 90_000],
  ['the timed bonus without a time', () => LocalNotifications.scheduleTimedBonusNotification(''), '398', undefined],
])('%s', async (_what, remind, id, at) => {
  await remind();
  // The old reminder must go even when no new one follows, or a feature switched off would still
  // notify.
  expect(cancel.mock.calls).toEqual([[id]]);
  expect(schedule.mock.calls.map(([{ id: scheduled, date }]) => [scheduled, date.getTime()])).toEqual(
    at ? [[id, at]] : [],
  );
});

test('only an opened miss-you notification is an event, and is reported once', async () => {
  const sendEvent = jest.spyOn(MetricsFacade, 'sendEvent');
  const onOpened = jest.spyOn(notifications, 'onOpened').mockReturnValue(() => {});
  await PushNotification.configure();
  // Both calls want to listen, but a flag in the module lets only the first register. It is not
  // reset between tests, so an earlier test that listened would leave this spy uncalled.
  LocalNotifications.popInitialNotification();
  expect(onOpened).toHaveBeenCalledTimes(1);
  for (const id of ['298', '398', '198']) onOpened.mock.lastCall![0](id);
  expect(sendEvent.mock.calls).toEqual([['MISS_YOU_NOTIFICATION_INTERACTION', {}]]);
});
