/*
 * Drives one guest through a lost reply, a refused session restart and a restart cut off by a
 * dropped connection. The tests share the `app` opened in `beforeAll`, so what one leaves behind
 * is where the next begins, and their order matters. Faults are set through `app.operate`, and
 * `asked` then shows from the request log what the phone sent.
 */
import NetInfo from '@react-native-community/netinfo';
import { act, screen, waitFor } from '@testing-library/react-native';
import { enterAsGuest, press, whenGone } from './support/openApp';

let app: Awaited<ReturnType<typeof enterAsGuest>>;
beforeAll(async () => {
  app = await enterAsGuest();
});

/**
 * The log may already hold requests for the path, so callers take a count first and expect that
 * count plus one.
 */
const asked = async (path: string) =>
  (await app.operate<{ path: string }[]>('GET', 'requests')).filter((request) => request.path === path).length;
/**
 * 600,000 ms is ten minutes, so a held reply does not arrive while the test is still looking.
 */
const hold = (path: string) => app.operate('POST', 'faults', { path, delayMs: 600_000 });

test('who signs out and in again has games, though the last visit still waits for some', async () => {
  const { fetchGameRooms } = await import('#/features/games/public');
  await hold('/v2/getgamerooms');
  const before = await asked('/v2/getgamerooms');
  // `void` drops the promise, so `act` does not wait for the held reply. Awaiting it would stall
  // the test here.
  await act(async () => void fetchGameRooms(true));
  await waitFor(async () => expect(await asked('/v2/getgamerooms')).toBe(before + 1));
  await press(screen.findByLabelText('Settings'));
  await press(screen.findByTestId('settings-sign-out-button'));
  await press(screen.findByTestId('notification-modal-confirm-button'));
  await press(screen.findByTestId('login-guest-button'));
  await whenGone('login-guest-button');
  await screen.findByLabelText('Pearl Hollow');
});

test('a restart refused in unknown words does not shut a guest out, who gets the account back from a sound server', async () => {
  const refusal = { path: '/v2/restartsession/', status: 403, body: { message: 'Your session has expired' }, times: 9 };
  await app.operate('POST', 'faults', refusal);
  await app.operate('POST', `sessions/${app.playerId}/expire`, { restart: 'allow' });
  const { getPlayerProfile } = await import('#/features/accounts/public');
  await act(async () => void getPlayerProfile());
  await press(screen.findByLabelText('SESSION EXPIRED'));
  await press(screen.findByTestId('login-guest-button'));
  await press(screen.findByTestId('notification-modal-confirm-button'));
  // The refusal may be used nine times, so it has to be lifted before the last press on the guest
  // button can succeed.
  await app.operate('DELETE', 'faults');
  await press(screen.findByTestId('login-guest-button'));
  await screen.findByLabelText('Pearl Hollow');
  // One player in the list shows that the guest got the old account back and no second one was
  // made.
  expect(await app.operate('GET', 'players')).toHaveLength(1);
});

test('a session restart that loses its line goes on with the next one, and asks for what the start needs', async () => {
  // The first listener given to the mocked NetInfo is called by hand, as the device would call it
  // when the connection changes.
  const [tell] = jest.mocked(NetInfo.addEventListener).mock.calls[0]!;
  const setConnected = (isConnected: boolean) => act(async () => tell({ isConnected, type: 'wifi' } as never));
  await hold('/v2/restartsession/');
  await app.operate('POST', `sessions/${app.playerId}/expire`, { restart: 'allow' });
  const { getPlayerProfile } = await import('#/features/accounts/public');
  const restarts = await asked('/v2/restartsession/');
  await act(async () => void getPlayerProfile());
  await waitFor(async () => expect(await asked('/v2/restartsession/')).toBe(restarts + 1));
  await setConnected(false);
  // Counted while the phone is offline, so the one request more must come from the return of the
  // connection.
  const urls = await asked('/v2/getUrls');
  await setConnected(true);
  await screen.findByLabelText('Pearl Hollow');
  await waitFor(async () => expect(await asked('/v2/getUrls')).toBe(urls + 1));
  expect(app.complaints()).toEqual([]);
});
