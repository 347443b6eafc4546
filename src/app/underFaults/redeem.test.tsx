/*
 * Plays the reward purchase through replies that never come and requests that arrive late, and
 * compares what the player is told with what the back-end recorded. Before each test a new lobby
 * is opened and led to the redeem button; afterwards it is closed. The waiting is done by
 * `app.pass`, so the long pauses take no real time.
 */
import { act } from '@testing-library/react';
import { forgetPlayer } from '#/features/accounts/public';
import { NavigationService } from '#/services/navigation/navigationService';
import { getActiveRouteName } from '#/services/navigation/navState';
import { Routes } from '#/shared/routes';
import { holdReply, holdRequest } from './lineFaults';
import { openTestLobby, type TestLobby } from './openTestLobby';
import { PAYERS } from './payers';

jest.mock('#/platform/sound/speaker', () => ({
  speaker: { context: () => undefined, whenAwake() {}, hasTimeForLongSounds: async () => {} },
}));
jest.mock('#/app/useFetchAhead', () => ({ useFetchAhead() {} }));
jest.setTimeout(60_000);

/**
 * What is left after the named parts goes to `openTestLobby` as the arrangement.
 */
const { request, control, looksPaid, looksFailed, open, ...arrangement } = PAYERS.redeem!;
const PATIENCE_MS = 15_000;

let app: TestLobby;
const press = () => act(() => control(app)?.click());
const bought = async () => {
  const { coins, loyalty } = await app.record();
  return { coins, loyalty, sent: await app.count(request) };
};

beforeEach(async () => {
  app = await openTestLobby(arrangement);
  await open!(app);
  await app.until(() => control(app));
});
afterEach(() => app.close());

test('a reward whose reply does not come is told as soon as the balances show it', async () => {
  const reply = holdReply(request);
  press();
  await app.pass(PATIENCE_MS);
  // The reply is still held at this point, so the success can only have been found by way of the
  // balances.
  expect([reply.isHeld(), looksPaid(app)]).toEqual([true, true]);
  // The price of 60 leaves 90 of the 150 points, and the 900 coins come on top of 100,000.
  expect(await bought()).toEqual({ coins: 100_900, loyalty: 90, sent: 1 });
});

test('a reward whose reply does not come is found although a game has changed the coins', async () => {
  holdReply(request);
  press();
  // With the coins changed from elsewhere, their total no longer equals the old one plus 900.
  await app.operate('PATCH', `players/${app.playerId}`, { coins: 50_000 });
  await app.pass(PATIENCE_MS);
  expect(looksPaid(app)).toBe(true);
});

test('a request that is late is told as a failure, is not sent again meanwhile, and its success is told in the end', async () => {
  const late = holdRequest(request);
  press();
  await app.pass(PATIENCE_MS);
  expect(looksFailed!(app)).toBe(true);
  await app.press(() => app.button('OK'));
  await app.pass(1000);
  // Pressed while the first request is still held back. The count of 1 at the end shows that this
  // press sent nothing.
  press();
  await app.pass(1000);
  late.release();
  await app.until(() => looksPaid(app));
  expect(await bought()).toEqual({ coins: 100_900, loyalty: 90, sent: 1 });
});

test('a request that is late does not take anyone out of the log-in form after a sign-out', async () => {
  const late = holdRequest(request);
  press();
  // The request must be under way before the sign-out, or there would be nothing late to disturb
  // the form.
  await app.until(late.isHeld);
  act(forgetPlayer);
  await app.pass(1000);
  act(() => NavigationService.navigate(Routes.Login));
  await app.pass(PATIENCE_MS);
  expect(getActiveRouteName(NavigationService.getCurrentRoute())).toBe(Routes.Login);
});
