/*
 * Drives `apiGet` and `apiPost` through the real HTTP client against a back-end in the same
 * process. The tests look at what arrived there, at what the caller gets back and at
 * `device.isConnected` in the store. That flag and `baseUrl` together decide whether a failure is
 * rethrown, replaced by a general message or turned into an empty result.
 */
import { connectivity } from '#/platform/connectivity';
import { DeviceInfoAccessor } from '#/platform/device/DeviceInfoAccessor';
import { Endpoints } from '#/shared/endpoints';
import { setIsConnected } from '#/state/device';
import { httpBaseQuery } from './httpBaseQuery';
import { httpHandlers } from './httpHandlers';
import { apiGet, apiPost } from './requestHelper';
import { openTestClient, type TestClient } from './testClient';

let client: TestClient;
beforeEach(async () => {
  client = await openTestClient();
});
afterEach(() => client.close());

const isConnected = () => client.store.getState().device.isConnected;
/**
 * `baseUrl` selects the branch for other servers in `onFailure` and keeps the device's fields out.
 * The test client routes by path alone, so the in-process back-end still answers.
 */
const helpDesk = {
  endpoint: '/api/v2/requests.json',
  baseUrl: 'http://help.example',
  headers: { 'Content-Type': 'application/json' },
  raw: true,
  body: { a: 1 },
};
const MESSAGE = 'An unexpected error has occurred, please try again later.';

test('a POST carries its fields and the device, a GET nothing', async () => {
  await client.signIn();
  const body = { promocode: 'WIN', device: 'not mine to say' };
  await apiPost({ endpoint: Endpoints.UPDATE_PLAYER_PROFILE, body }).catch(() => {});
  await apiGet({ endpoint: Endpoints.GET_PLAYER_PROFILE, body });
  // The skipped first entry is the sign-in.
  const [, post, get] = await client.requests();
  // `dataOf` spreads the device's fields over the caller's, so the caller's `device` loses here,
  // although `getRequestData` by itself lets the caller win.
  expect(post!.body).toMatchObject({
    promocode: 'WIN',
    device: DeviceInfoAccessor.getDevice(),
    bundlever: DeviceInfoAccessor.getBundleVer(),
  });
  expect(get!.body).toBeNull();
});

test('a field may have any name, those of the request options included', async () => {
  // If these were mixed with the options, `raw: 'yes'` would switch the body to JSON and the
  // non-empty `isBinary: 'no'` would count as true.
  const fields = { subject: 'Hi', body: 'Hello', raw: 'yes', isBinary: 'no', data: '1', timeout: '2' };
  await apiPost({ endpoint: Endpoints.INIT_APP, body: fields }).catch(() => {});
  await httpBaseQuery({ url: Endpoints.INIT_APP, method: 'post', body: { data: fields } }, {} as never, {});
  const bodies = (await client.requests()).map(({ body }) => body);
  expect(bodies).toEqual([expect.objectContaining(fields), expect.objectContaining(fields)]);
});

test("unwrapped, a call gives its own result out of the server's reply", async () => {
  const { playerId } = await client.signIn();
  expect(await apiGet({ endpoint: Endpoints.GET_PLAYER_PROFILE }, true)).toMatchObject({ playerId });
  // The path starts with 0 because the whole reply keeps the result in slot `CALL_RESPONSE`.
  expect(await apiGet({ endpoint: Endpoints.GET_PLAYER_PROFILE })).toHaveProperty('0.playerId', playerId);
});

test('a failure reaches the caller while the device is online, and is no reply while it is offline', async () => {
  await expect(apiGet({ endpoint: '/v2/nothing' })).rejects.toMatchObject({ status: 404 });
  client.store.dispatch(setIsConnected(false));
  await expect(apiGet({ endpoint: '/v2/nothing' })).resolves.toBe(false);
  // `onFailure` returns false here as well, but false is no reply, so unwrapping gives undefined.
  await expect(apiGet({ endpoint: '/v2/nothing' }, true)).resolves.toBeUndefined();
});

test('a refusal of the help desk leaves the device online', async () => {
  await client.operate('POST', 'faults', { path: helpDesk.endpoint, status: 422 });
  await expect(apiPost(helpDesk)).rejects.toMatchObject({ message: MESSAGE, status: 422 });
  // A failure with a status proves that a server answered, so the platform is not asked and the
  // flag stays.
  expect(isConnected()).toBe(true);
  const [request] = await client.requests();
  expect(request!.headers).not.toHaveProperty('authentication');
  expect(request!.body).toEqual({ a: 1 });
});

test('after a lost line the platform says whether the device is online; start data come once it is again', async () => {
  const initApp = jest.fn(() => Promise.reject(new Error('reported elsewhere')));
  httpHandlers.initApp = initApp;
  const loseLine = async () => {
    // Only the next fetch fails. The failure has no status, which makes `onFailure` ask
    // `connectivity`.
    jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new TypeError('Failed to fetch'));
    await expect(apiPost(helpDesk)).rejects.toThrow(MESSAGE);
  };
  await loseLine();
  expect(isConnected()).toBe(true);

  const online = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  expect(connectivity.now().isConnected).toBe(false);
  await loseLine();
  expect(isConnected()).toBe(false);
  online.mockReturnValue(true);
  window.dispatchEvent(new Event('online'));
  // Nobody is signed in.
  expect(initApp).not.toHaveBeenCalled();

  online.mockReturnValue(false);
  await client.signIn();
  // Needed before the next loss: with the flag still false, `onFailure` would return false at
  // once, the call would not reject and no listener would be added.
  client.store.dispatch(setIsConnected(true));
  await loseLine();
  online.mockRestore();
  window.dispatchEvent(new Event('online'));
  // The second event must find no listener left, so one lost line loads the start data once.
  window.dispatchEvent(new Event('online'));
  expect(initApp).toHaveBeenCalledTimes(1);
});
