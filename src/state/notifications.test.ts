/*
 * Checks which toast is on screen after adding and removing, and which id it gets. The id counter
 * outlives the states built here, so the first test reckons from the id it received.
 */
import { addNotif, removeNotif, updateUnreadMessageCount } from './notifications';
import { stateAfter } from './stateAfter';

test('a new toast replaces the one before; only its own id removes it', () => {
  const before = stateAfter([updateUnreadMessageCount(3), addNotif({ message: 'one' })]);
  const [first] = before.notifications.toasts;
  const after = stateAfter([addNotif({ message: 'two' }), removeNotif(first!.id)], before);
  expect(after.notifications.toasts).toEqual([{ message: 'two', id: first!.id + 1 }]);
  expect(stateAfter([removeNotif(first!.id + 1)], after).notifications).toEqual({ unreadMessagesCount: 3, toasts: [] });
});

test('a toast never gets the id of one that is left from an earlier run', () => {
  const restored = { unreadMessagesCount: 0, toasts: [{ id: 50, message: 'old' }] };
  const { toasts } = stateAfter([addNotif({ message: 'new' })], { notifications: restored }).notifications;
  // One above the restored 50, because the counter itself is still lower at this point.
  expect(toasts).toEqual([{ id: 51, message: 'new' }]);
});

test('a damaged toast from an earlier run does not spoil the id of the next', () => {
  const restored = { unreadMessagesCount: 0, toasts: [{ message: 'old' } as never] };
  const { toasts } = stateAfter([addNotif({ message: 'new' })], { notifications: restored }).notifications;
  expect(toasts).toEqual([{ id: expect.any(Number), message: 'new' }]);
  // `expect.any(Number)` also accepts NaN, which a missing id could cause in `Math.max`; this
  // comparison rules it out.
  expect(toasts[0]!.id).toBeGreaterThan(0);
});
