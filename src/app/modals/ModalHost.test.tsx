/*
 * Opens popups in a rendered ModalHost and checks how they close and answer whoever opened them.
 * Each test gets a newly signed-in client and a fresh render, sets the query parameter m to open a
 * popup, and waits for the container view to appear or vanish. Errors are collected by the client.
 */
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { queryApis } from '#/app/store/queryApis';
import { NotificationProvider } from '#/components/notices/NotificationProvider';
import { preloadDailyWheel } from '#/features/bonuses/public';
import { PurchaseProvider } from '#/features/shop/public';
import { backKey } from '#/platform/backKey';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { Routes } from '#/shared/routes';
import { TestIds } from '#/shared/testIds';
import { setIsDevUser } from '#/state/playerInfo';
import { ModalHost } from './ModalHost';
import { modalNames } from './modalRegistry';
import { KEEPING_BACK_KEY } from './testBackKey';
import { useDismissModal } from './useDismissModal';

let client: TestClient;
const turnPage = jest.fn(() => true);
// Stands for a handler of the back key outside the popups. The back key test expects that it is
// not called.
backKey.subscribe(turnPage);
/**
 * A function, so that each call looks at the current document. Null means that no popup is shown.
 */
const frame = () => screen.queryByTestId(TestIds.MODAL_CONTAINER_VIEW);

beforeEach(async () => {
  client = await openTestClient(...queryApis);
  await client.signIn();
  client.store.dispatch(setIsDevUser(true));
  // The proxy outlives a test, and the last popup may still be named in it. Cleared before
  // rendering, it cannot open in the next test.
  queryParamProxy.setQueryParams({ m: undefined });
  render(
    <Provider store={client.store}>
      <NotificationProvider>
        <PurchaseProvider>
          <ModalHost />
        </PurchaseProvider>
      </NotificationProvider>
    </Provider>,
  );
});
afterEach(() => client.close());

const prepareAll = async () => {
  // jsdom does not implement media playback.
  jest.spyOn(HTMLMediaElement.prototype, 'pause').mockReturnValue();
  jest.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
  // Without its data the wheel closes by itself.
  await act(preloadDailyWheel);
};

test('every popup opens, and closes with a result for whoever opened it', async () => {
  await prepareAll();
  for (const name of modalNames) {
    // A marker rather than undefined, because a popup may answer with undefined, which must count
    // as an answer.
    let result: unknown = 'none yet';
    const answer = queryParamProxy.setQueryParamsWithModalPromise({ m: name });
    void answer.then((value) => (result = value));
    // The name is in both arrays only so that a failure tells which popup it was.
    await waitFor(() => expect([name, frame() !== null]).toEqual([name, true]));
    expect(result).toBe('none yet');
    const close = screen.queryByTestId(TestIds.MODAL_CLOSE_BUTTON);
    // A popup without an X is closed by clearing m, which has to settle the promise too.
    if (close) fireEvent.click(close);
    else act(() => queryParamProxy.setQueryParams({ m: undefined }));
    await waitFor(() => expect([name, frame()]).toEqual([name, null]));
    expect([name, result]).not.toEqual([name, 'none yet']);
  }
  expect(client.errors()).toEqual([]);
}, 60_000);

test('the back key presses the X of a popup, and does nothing where there is none', async () => {
  await prepareAll();
  const kept: string[] = [];
  for (const name of modalNames) {
    const answer = jest.fn();
    void queryParamProxy.setQueryParamsWithModalPromise({ m: name }).then(answer);
    await waitFor(() => expect([name, frame() !== null]).toEqual([name, true]));
    await act(async () => void fireEvent.keyDown(document.body, { key: 'Escape' }));
    // If m still names the popup after Escape, the popup ignored the key. It must then have given
    // 0 answers, any other popup exactly 1.
    if (queryParamProxy.findParam('m') === name) kept.push(name);
    expect([name, answer.mock.calls.length]).toEqual([name, kept.includes(name) ? 0 : 1]);
    act(() => queryParamProxy.setQueryParams({ m: undefined }));
    await waitFor(() => expect([name, frame()]).toEqual([name, null]));
  }
  // Order counts here: KEEPING_BACK_KEY has to list its names in the order of modalNames.
  expect(kept).toEqual(KEEPING_BACK_KEY);
  expect(turnPage).not.toHaveBeenCalled();
}, 60_000);

test('an unknown popup is reported once and leaves nothing open', async () => {
  act(() => queryParamProxy.setQueryParams({ m: 'Nowhere' }));
  await waitFor(() => expect(client.errors()).toEqual([{ error: 'Unsupported Modal Type "Nowhere"' }]));
  expect([queryParamProxy.findParam('m'), frame()]).toEqual([undefined, null]);
  // Opening a known popup afterwards shows that the rejected name has not blocked the host.
  act(() => queryParamProxy.setQueryParams({ m: 'NewsScreen' }));
  await waitFor(() => expect(frame()).not.toBeNull());
});

test('the close button of a popup that slides out leaves the next one open', async () => {
  const answer = jest.fn();
  await act(async () => void queryParamProxy.setQueryParamsWithModalPromise({ m: Routes.Settings }).then(answer));
  const { result: closing } = renderHook(() => useDismissModal(undefined, false));
  await act(async () => closing.current());
  // The empty list means that the promise of Settings is still pending, so dismissing has neither
  // closed nor answered it.
  expect([queryParamProxy.findParam('m'), answer.mock.calls]).toEqual([Routes.Settings, []]);
});
