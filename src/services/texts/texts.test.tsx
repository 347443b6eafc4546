/*
 * Runs the texts from request to display against a test client whose replies each test sets up
 * beforehand. The hook's result shows the loading state, while getText and formatPrice read the
 * same store outside React. The settings or faults must be in place before watchTexts, because
 * mounting the hook sends the first request at once if there is a connection.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { Endpoints } from '#/shared/endpoints';
import { setIsConnected } from '#/state/device';
import { formatPrice } from './formatPrice';
import { getText } from './getText';
import { textsApi } from './textsApi';
import { useTexts } from './useTexts';

let client: TestClient;
beforeEach(async () => {
  client = await openTestClient(textsApi);
});
afterEach(() => client.close());

const watchTexts = () =>
  renderHook(useTexts, {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={client.store}>{children}</Provider>,
  }).result;
/**
 * Makes one request for the texts fail; call it once for each failure wanted.
 */
const failNext = () => client.operate('POST', 'faults', { path: Endpoints.TEXTS, status: 500 });
const asked = async () => (await client.requests()).length;
/**
 * Stands for the player coming back to the app, which is what makes useTexts ask again after a
 * failure.
 */
const returnToApp = async () => {
  await act(async () => {
    document.dispatchEvent(new Event('visibilitychange'));
  });
};

// Before the reply PLAY_NOW is undefined, as it has no built-in text. The empty OOPS falls back to
// the built-in one, since getText takes any falsy value as missing.
test("the back-end's texts go before the built-in ones, which stand in for missing and empty ones", async () => {
  expect([getText('TRY_AGAIN'), getText('PLAY_NOW')]).toEqual(['Try Again', undefined]);
  await client.operate('PUT', 'settings', { texts: { TRY_AGAIN: 'Once more', OOPS: '', ADBLOCK_DESCRIPTION: ['a'] } });
  const texts = watchTexts();
  expect(texts.current).toBeUndefined();
  await waitFor(() => expect(texts.current).toBe('remote'));
  expect([getText('TRY_AGAIN'), getText('PLAY_NOW'), getText('OOPS')]).toEqual(['Once more', 'PLAY NOW', 'Oops!']);
  expect(getText('ADBLOCK_DESCRIPTION')).toEqual(['a']);
  // Once the texts are loaded the hook stops watching the app's state, so the count stays at 1.
  await returnToApp();
  expect(await asked()).toBe(1);
});

// The gap goes only behind a sign that does not end with a space, so 'EUR ' never gets two.
test.each([
  ['$', '$4.90', '$ 4.90'],
  ['EUR ', 'EUR 4.90', 'EUR 4.90'],
])('with the currency sign "%s" a price is "%s"', async (sign, price, spaced) => {
  await client.operate('PUT', 'settings', { texts: { CURRENCY_SIGN: sign } });
  const texts = watchTexts();
  await waitFor(() => expect(texts.current).toBe('remote'));
  expect([formatPrice('4.90'), formatPrice('4.90', ' ')]).toEqual([price, spaced]);
});

test('a failed request draws the screens with the built-in texts and is repeated on each return to the app', async () => {
  // One failure is for the request on mounting, the other for the first return; the second return
  // succeeds.
  await failNext();
  await failNext();
  const texts = watchTexts();
  await waitFor(() => expect(texts.current).toBe('builtIn'));
  expect(client.store.getState().load.initTextsLoaded).toBe(false);
  await returnToApp();
  await waitFor(async () => expect(await asked()).toBe(2));
  expect(texts.current).toBe('builtIn');
  await returnToApp();
  await waitFor(() => expect(texts.current).toBe('remote'));
});

// While offline the hook sends nothing and reports undefined, not 'builtIn', because no request
// has failed.
test('after a start without a connection the texts come with it', async () => {
  client.store.dispatch(setIsConnected(false));
  const texts = watchTexts();
  expect(texts.current).toBeUndefined();
  act(() => void client.store.dispatch(setIsConnected(true)));
  await waitFor(() => expect(texts.current).toBe('remote'));
});
