/*
 * Checks what becomes of a bonus link that the attribution service reports while nobody listens.
 * The mocked subscription keeps its callback in `report`, so a test can play the service.
 * `listenForLinks()()` in the setup starts a listener and ends it at once, which leaves only the
 * subscription. That happens once per module, so the callback caught before the first test serves
 * the later ones too.
 */
import { makeStore } from '#/app/store/store';
import { attribution } from '#/platform/attribution';
import type { AttributionData } from '#/platform/attribution/types';
import { clearToken, setToken } from '#/state/session';
import { store } from '#/state/store';
import { listenForLinks } from './attributionListeners';

/** What the attribution service does when a link opens the app. */
let report!: (link: { data: AttributionData }) => void;
const subscribe = jest.spyOn(attribution, 'onAppOpenAttribution').mockImplementation((callback) => {
  report = callback;
  return () => {};
});

const bonus = { type: 'BONUS_LINK', id: '77', hash: 'ab12' };
const tapBonus = () => report({ data: { blink_id: '77', blink_hash: 'ab12', inviteLinkId: '4' } });
const waiting = () => store.getState().pendingMessages;

beforeEach(() => {
  makeStore();
  listenForLinks()();
});

test('a link that comes while nobody listens is handed over once', () => {
  tapBonus();
  expect(waiting()).toEqual([]);
  listenForLinks()();
  expect(waiting()).toEqual([bonus]);

  // Logging out empties the pending messages, so a second hand-over of the same link would show up
  // below.
  store.dispatch(clearToken());
  listenForLinks()();
  expect(waiting()).toEqual([]);
  expect(subscribe).toHaveBeenCalledTimes(1);
});

test.each([
  ['tapped by a player who has left is not for the next one', 'first', []],
  ['tapped before the log-in is for who logs in', '', [bonus]],
])('a bonus link %s', (_case, token, expected) => {
  if (token) store.dispatch(setToken(token));
  tapBonus();
  if (token) store.dispatch(clearToken());
  store.dispatch(setToken('next'));
  listenForLinks()();
  expect(waiting()).toEqual(expected);
  // Expected in both cases: the invite is kept even where the bonus is dropped because its player
  // has left.
  expect(store.getState().playerInfo.inviteLink).toBe('4');
});
