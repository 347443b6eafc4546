/*
 * Presses server-defined buttons by their action strings and records what follows, in order.
 * `press` collects parameter changes as objects and navigations as arrays in one list, so a case
 * also proves that the popup closes before the screen changes. The tests share one parameter store
 * and one set of entry flows, so what one of them sets is still there for the next.
 */
import { makeStore } from '#/app/store/store';
import { BuildConfig } from '#/shared/buildConfig';
import { Routes } from '#/shared/routes';
import { DynamicAction, registerEntryFlows } from './dynamicAction';
import { queryParamProxy, type Params } from './queryParamProxy';

makeStore();

/** Runs an action and returns the parameter changes and navigations that it caused. */
const press = async (action: string) => {
  const done: unknown[] = [];
  const hear = (params: Params) => void done.push(params);
  const navigator = { navigate: (...target: unknown[]) => void done.push(target) };
  const callback = DynamicAction.getActionCallback(action, navigator, 'notices');
  queryParamProxy.on('ROUTE_PARAM_CHANGE', hear);
  // Creating the callback must change nothing; only calling it may.
  expect(done).toEqual([]);
  await callback();
  queryParamProxy.off('ROUTE_PARAM_CHANGE', hear);
  return done;
};

const closed = { m: undefined };

// An unknown key just closes the popup, and so does "toString", which a lookup in a plain object
// would have found. Only the first colon separates the argument, so an address keeps its port and
// later colons. `toEqual` ignores undefined values, so "game:42" matches although it also clears
// the sneak peek's end date.
test.each<[string, ...unknown[]]>([
  ['', closed],
  ['challenge:7', closed],
  ['toString', closed],
  ['gotoStore', { m: Routes.Shop }],
  ['offer', { m: Routes.Shop }],
  ['vippass:600', { m: Routes.PurchaseSucceeded }],
  ['upgradeGuestAccount', { m: Routes.UpgradeAccountFlow, ut: 'combined' }],
  ['game:42', closed, { gid: '42' }, [Routes.Game, { gid: '42' }]],
  ['sneakPeek:42,1900000000,x', { m: undefined, sped: '1900000000' }, { gid: '42' }, [Routes.Game, { gid: '42' }]],
  ['sneakPeek', closed],
  ['gameroom', closed, [Routes.Tables, undefined]],
  ['missions', closed, [Routes.Missions, undefined]],
  ['url:https://a.example:8080/b?c=d:e', { exturl: 'https://a.example:8080/b?c=d:e' }],
  ['url:a.example/b', { exturl: 'https://a.example/b' }],
  ['url', closed],
])('"%s" does what it says', async (action, ...expected) => expect(await press(action)).toEqual(expected));

test('a game that follows a sneak peek has no end date', async () => {
  await press('sneakPeek:42,1900000000');
  // The end date has to be there first, or its absence after the next game would prove nothing.
  expect(queryParamProxy.findParam('sped')).toBe('1900000000');
  await press('game:7');
  expect(queryParamProxy.findParam('sped')).toBeUndefined();
});

test.each([
  ['true', Routes.LinkAccount],
  ['false', Routes.LinkAccountForm],
])('with single sign-on %s a loyalty card is linked by %s', async (SSO_ENABLED, m) => {
  // The action reads the setting when it is pressed, so changing the shared object is enough.
  Object.assign(BuildConfig, { SSO_ENABLED });
  expect(await press('linkLoyaltyCard')).toEqual([{ m }]);
});

test('"rewards" and "eventCard" run the entry flows that the app has registered, and throw without them', async () => {
  // Has to come before `registerEntryFlows`, which replaces the throwing defaults for the rest of
  // the run.
  await expect(press('rewards')).rejects.toThrow('before the app had set it');
  const flows = { rewards: jest.fn(async () => {}), eventCard: jest.fn(async () => {}) };
  registerEntryFlows(flows);
  await press('rewards');
  await press('eventCard:7');
  expect(flows.rewards).toHaveBeenCalledWith(expect.anything(), 'notices');
  // The part after the colon arrives as a string.
  expect(flows.eventCard).toHaveBeenCalledWith(expect.anything(), 'notices', '7');
});
