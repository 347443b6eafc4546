/*
 * Drives the sign-on hook without a web view: `visit` reports URLs to `mayLoad`, and the tests
 * check its answers, the codes sent and the resulting screen. Whether `pageAddress.leaveFor`
 * exists decides between the phone's way and the browser's. It is removed before each test and put
 * back afterwards, because the object is shared; the last test sets a mock instead.
 */
import { act, waitFor } from '@testing-library/react';
import { openTestScreen, type TestScreen } from '#/app/navigation/testScreen';
import { pageAddress } from '#/platform/pageAddress';
import { replyCache } from '#/services/http/replyCache';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';
import { setAuthCallbackIntent } from '#/state/purchases';
import { useSsoLogin } from './useSsoLogin';

const CALLBACK = 'http://127.0.0.1:4000/sso-callback';
const { leaveFor } = pageAddress;

let app: TestScreen<ReturnType<typeof useSsoLogin>>;
const open = async () => {
  app = await openTestScreen(useSsoLogin, Routes.SSOLogin);
  // In the browser the URL stays empty, so waiting for it there would fail.
  if (!pageAddress.leaveFor) await waitFor(() => expect(app.hook.current.destinationUrl).toContain('/sign-on?'));
};
beforeEach(() => {
  // As on phones, which use a web view instead.
  pageAddress.leaveFor = undefined;
});
afterEach(async () => {
  pageAddress.leaveFor = leaveFor;
  await app.close();
});

/**
 * Reports all the addresses within one `act`, so that no render comes between them, and returns
 * the answer to each.
 */
const visit = (...addresses: string[]) => {
  let answers: boolean[] = [];
  act(() => {
    answers = addresses.map((address) => app.hook.current.mayLoad(address));
  });
  return answers;
};
/** Creates a valid code, like those that the sign-on page issues. */
const newCode = async () => {
  const reply = await app.post(Endpoints.SSO_SIGNUP, { email: 'ada@test.example', password: 'secret1' });
  return String(reply.ssoRefreshToken);
};
const sent = () => app.sent(Endpoints.SSO_LOGIN);

test('the page shows, and its code signs the player in, once, however often it is reported', async () => {
  await open();
  const address = `${CALLBACK}?code=${await newCode()}`;
  // The sign-on page may load. The first callback is blocked and starts the exchange; the second
  // is let through because that exchange is still running, and it starts no other.
  expect(visit(app.hook.current.destinationUrl, address, address)).toEqual([true, false, true]);
  await waitFor(() => expect(app.route()?.name).toBe(Routes.Lobby));
  expect(await sent()).toHaveLength(1);
});

test('after a lost connection the player can sign on again, but the old code is not sent again', async () => {
  await open();
  const [first, second] = [`${CALLBACK}?code=${await newCode()}`, `${CALLBACK}?code=other`];
  app.cutLine(true);
  visit(first);
  await waitFor(() => expect(app.notice()).toContain('Something went wrong'));
  app.cutLine(false);
  // The code was noted before it was sent, so it is blocked without a new exchange even though the
  // first one failed.
  expect(visit(first)).toEqual([false]);
  expect(await sent()).toEqual([]);
  visit(second);
  // The server did answer this time, so the refusal is shown on the start screen and not as a
  // notice here.
  await waitFor(() => expect(app.route()).toMatchObject({ name: Routes.Start, params: { sm: expect.any(String) } }));
  expect(await sent()).toMatchObject([{ tokenValue: 'other', tokenType: 'authCode' }]);
});

test('a new account is activated on a page of its own', async () => {
  await open();
  const page = 'http://127.0.0.1:4000/sign-on/activate?ticket=1';
  // A refusal with an activation URL makes that URL the web view's next destination, and the
  // player stays on this screen.
  const body = { success: false, error_code: 'nwq3api_ssolog_2', ssoAccountActivationRedirectionURL: page };
  await app.answer(Endpoints.SSO_LOGIN, { body });
  visit(`${CALLBACK}?code=1`);
  await waitFor(() => expect(app.hook.current.destinationUrl).toBe(page));
  expect(app.route()?.name).toBe(Routes.SSOLogin);
});

test('a code that is to link a loyalty card signs nobody in; going back forgets the card', async () => {
  await open();
  act(() => void app.store.dispatch(setAuthCallbackIntent('link')));
  visit(`${CALLBACK}?code=card`);
  // The stored intent is checked before anything is awaited, so the route has changed by the time
  // `visit` returns.
  expect(app.route()).toMatchObject({ name: Routes.LinkLoyaltyCard, params: { code: 'card' } });
  expect(await sent()).toEqual([]);
  app.navigate(Routes.SSOLogin);
  act(() => app.hook.current.goBack());
  // With the intent cleared, a later code would sign the player in and not link a card.
  expect(app.store.getState().callbackIntent.auth).toBe('');
  expect(app.route()?.name).toBe(Routes.Start);
});

test('without the address of the page the player is back at the start, and told', async () => {
  // Opens with a working connection first, because `open` waits for the URL. The cache is then
  // cleared so that the second visit has to fetch the links again, over the cut line.
  await open();
  app.navigate(Routes.Start);
  app.cutLine(true);
  replyCache.clear();
  app.navigate(Routes.SSOLogin);
  // The notice comes a moment after the way back.
  await waitFor(() => expect(app.notice()).toContain('Something went wrong'));
  expect(app.route()?.name).toBe(Routes.Start);
});

test('the browser leaves for the page', async () => {
  // Set before the screen opens, because the hook looks for it as soon as the links have arrived.
  pageAddress.leaveFor = jest.fn();
  await open();
  await waitFor(() => expect(pageAddress.leaveFor).toHaveBeenCalledWith(expect.stringContaining('/sign-on?')));
  expect(app.hook.current.destinationUrl).toBe('');
});
