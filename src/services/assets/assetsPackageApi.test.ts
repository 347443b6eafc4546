/*
 * Tests the path of an asset package from the reply to the store and the image prefetch. Replies
 * are set up through the test client's fault route, the endpoints are dispatched on a real store,
 * and the results are read back through the selectors. The prefetch is mocked, so its recorded
 * calls show which addresses would have been loaded.
 */
import { imageCache } from '#/platform/imageCache';
import { replyCache } from '#/services/http/replyCache';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { selectAssets, selectAssetsOfPackage } from '#/state/assetsPackage';
import { assetsPackageApi } from './assetsPackageApi';

const prefetch = jest.spyOn(imageCache, 'prefetch').mockResolvedValue(true);
const { getAssetsPackage, getAssetsPackageList } = assetsPackageApi.endpoints;

let client: TestClient;
beforeEach(async () => {
  client = await openTestClient(assetsPackageApi);
  // Clears the recorded calls but keeps the mocked result, which imagePreload needs because it
  // calls catch on the returned promise.
  prefetch.mockClear();
});
afterEach(() => client.close());

const pack = (assetsPackageId: string, items: object, assetsPackageCategory = 'MISSIONS_FEATURE') => ({
  assetsPackageId,
  assetsPackageCategory,
  baseUrl: 'http://cdn/',
  items,
});
/**
 * Both steps are needed for a second load to see a new reply: the reply cache is emptied, and
 * forceRefetch gets past the query's own cached result.
 */
const load = async (assetsPackage: object) => {
  replyCache.clear();
  await client.operate('POST', 'faults', { path: '/assets/m1', body: { assetsPackage } });
  const argument = { assetsPackageId: 'm1' };
  await client.store.dispatch(getAssetsPackage.initiate(argument, { forceRefetch: true }) as never);
  return selectAssets(client.store.getState(), 'MISSIONS_FEATURE');
};
/**
 * Each call holds one argument, an array of addresses, so two levels are flattened: [[[a, b]],
 * [[c]]] becomes [a, b, c].
 */
const asked = () => prefetch.mock.calls.flat(2);

test('pictures with a key are there as soon as the reply is, and only changed ones are loaded again', async () => {
  const background = 'background/background.png';
  // The capitalised path has no key, because paths are matched by exact case. It is neither saved
  // nor prefetched, which leaves two addresses.
  const one = await load(pack('m1', { [background]: 3, 'Background/Background.png': 1, 'wheel/wheel-big.png': 1 }));
  expect(one).toEqual({
    BACKGROUND: { uri: 'http://cdn/background/background.png?revision=3' },
    DAILY_SPIN_WHEEL: { uri: 'http://cdn/wheel/wheel-big.png?revision=1' },
  });
  expect(asked()).toHaveLength(2);

  await load(pack('m1', { [background]: 3, 'wheel/wheel-big.png': 1 }));
  expect(asked()).toHaveLength(2);
  // The background goes from revision 3 to 4 and the notification is new, so two addresses are
  // added. The wheel stays at 1 and is skipped.
  await load(pack('m1', { 'notification/notification.png': 1, [background]: 4, 'wheel/wheel-big.png': 1 }));
  expect(asked().slice(2)).toEqual([
    'http://cdn/background/background.png?revision=4',
    'http://cdn/notification/notification.png?revision=1',
  ]);
});

test('each package of a list has pictures of its own', async () => {
  const packages = [
    pack('e1', { 'podium/podium-light.png': 1 }, 'EVENTS_FEATURE'),
    pack('e2', { 'podium/podium-light.png': 2 }, 'EVENTS_FEATURE'),
    pack('e3', { 'unknown.png': 1 }, 'EVENTS_FEATURE'),
  ];
  const assetsPackagesMap = Object.fromEntries(packages.map((each) => [each.assetsPackageId, each]));
  await client.operate('POST', 'faults', { path: '/assets/packages', body: { assetsPackagesMap } });
  await client.store.dispatch(getAssetsPackageList.initiate({ assetsPackageIds: 'e1,e2,e3' }) as never);
  const found = (id: string) => selectAssetsOfPackage(client.store.getState(), 'EVENTS_FEATURE', id);
  // The last character of an address is its revision, which tells apart the same file in e1 and
  // e2. The file of e3 has no key, so nothing is found.
  expect(['e1', 'e2', 'e3'].map((id) => found(id).EVENTS_PODIUM_LIGHT?.uri.at(-1))).toEqual(['1', '2', undefined]);
  expect(asked()).toHaveLength(2);
});

test.each([
  [{ assetsPackageId: 7 }, 'There was an error validating /assets'],
  [null, expect.any(String)],
])('a reply of another form (%j) is a failure and changes nothing', async (body, error) => {
  const before = await load(pack('m1', { 'background/background.png': 3 }));
  expect(await load(body as object)).toEqual(before);
  // The match also checks the array's length, so exactly one error may be reported.
  expect(client.errors()).toMatchObject([{ error, code: 42 }]);
});
