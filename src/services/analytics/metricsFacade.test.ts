/*
 * Checks that the facade puts a player id and a session id in the store, and that later calls keep
 * them.
 */
import { makeStore } from '#/app/store/store';
import { MetricsFacade } from './metricsFacade';

test('ids of the player and of the session are made once', () => {
  const store = makeStore();
  MetricsFacade.assignUserUUID();
  MetricsFacade.initializeSessionUUID();
  const { user_uuid, session_uuid } = store.getState().purchase;
  // The fourth group starts with 8 + (digit % 4), hence 8, 9, a or b.
  expect(user_uuid).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect(session_uuid).not.toBe(user_uuid);
  MetricsFacade.assignUserUUID();
  MetricsFacade.initializeSessionUUID();
  expect(store.getState().purchase).toMatchObject({ user_uuid, session_uuid, actionTrigger: '' });
});
