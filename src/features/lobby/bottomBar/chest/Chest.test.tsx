/*
 * Renders the chest against a test client and follows a claim from the press to the stored reward.
 * A test puts a bonus in the store and draws the chest, presses it, waits until the client has
 * settled, and then reads the button's label, the coins, the countdown and the dialogs. The client
 * is opened anew for each test, while the animation mock is shared and has to be cleared. A
 * prepared reply must be set before the press that is to receive it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { NotificationProvider } from '#/components/notices/NotificationProvider';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { textsApi } from '#/services/texts/textsApi';
import { Endpoints } from '#/shared/endpoints';
import { setTimedBonus } from '#/state/consumables';
import { Chest } from './Chest';

let client: TestClient;
const fly = jest.fn();
const chest = (name: string) => screen.findByRole('button', { name });
const claims = async () => (await client.requests()).filter(({ path }) => path === Endpoints.CLAIM_TIMED_BONUS).length;

/**
 * The default bonus is ready at once: a time that is not later than the current moment is read as
 * 0.
 */
const draw = (bonus: object = { timeLeft: Date.now() }) => {
  client.store.dispatch(setTimedBonus(bonus as never));
  return render(
    <Provider store={client.store}>
      <NotificationProvider>
        <Chest isBlocked={false} startAnimationCallback={fly} />
      </NotificationProvider>
    </Provider>,
  );
};

/**
 * Waits inside `act`, so that the state updates caused by the reply are rendered before the next
 * expectation.
 */
const settled = () => act(() => client.settled());

/** Sets the server's next reply to a claim. */
const answer = (result: object) =>
  client.operate('POST', 'faults', { path: Endpoints.CLAIM_TIMED_BONUS, status: 200, body: { 0: result } });

beforeEach(async () => {
  fly.mockClear();
  client = await openTestClient(textsApi);
  await client.signIn();
});
afterEach(() => client.close());

test('two quick touches claim once; the coins are there, and the next bonus counts down, also when drawn anew', async () => {
  const { unmount } = draw();
  const button = await chest('Collect your bonus');
  fireEvent.click(button);
  // This press finds the first claim still running and returns early, so it neither sends a
  // request nor starts the coins again.
  fireEvent.click(button);
  await settled();
  // The next bonus is not ready yet, so this press must not claim either; the counts below cover
  // all three presses.
  fireEvent.click(await chest('Next bonus'));
  expect(await claims()).toBe(1);
  expect(fly).toHaveBeenCalledTimes(1);
  expect(client.store.getState().coin.value).toBe(110_000);
  expect(screen.getByText(/^0[23]:\d\d:\d\d$/)).toBeTruthy();
  unmount();
  // The store holds the moment at which the bonus is ready, not a remaining duration, so a newly
  // mounted chest can go on with the same countdown.
  draw(client.store.getState().consumables.timedBonus);
  expect(await chest('Next bonus')).toBeTruthy();
});

test('an answer without a time is told, and leaves the bonus as it was, to be claimed again', async () => {
  // Without `timeLeft` in the reply the claim returns before it stores anything, which is why the
  // bonus below is still the very same object.
  await answer({ success: false });
  const bonus = { timeLeft: 1 };
  draw(bonus);
  fireEvent.click(await chest('Collect your bonus'));
  await settled();
  expect(screen.getByRole('alertdialog')).toBeTruthy();
  expect(client.store.getState().consumables.timedBonus).toBe(bonus);
  fireEvent.click(await chest('Collect your bonus'));
  await settled();
  expect(await chest('Next bonus')).toBeTruthy();
  expect(client.store.getState().coin.value).toBe(110_000);
});

test('who is told to wait sees for how long, and no error', async () => {
  // 3599 seconds become a moment just under an hour away. The pattern below accepts 00:59:50 to
  // 00:59:59, which leaves room for a slow run.
  await answer({ success: false, timeLeft: 3599 });
  draw();
  fireEvent.click(await chest('Collect your bonus'));
  await settled();
  expect(await chest('Next bonus')).toBeTruthy();
  expect(screen.getByText(/^00:59:5\d$/)).toBeTruthy();
  expect(screen.queryByRole('alertdialog')).toBeNull();
  expect(client.events.map(({ type }) => type)).not.toContain('TIMED_BONUS_CLAIMED');
});

test('new start data tell the chest when it is ready', async () => {
  draw({ timeLeft: Date.now() + 60_000 });
  expect(await chest('Next bonus')).toBeTruthy();
  // A new bonus object in the store makes the hook work out the state again, without waiting for
  // the running timer.
  act(() => void client.store.dispatch(setTimedBonus({ timeLeft: Date.now() })));
  expect(await chest('Collect your bonus')).toBeTruthy();
});

test('a bonus gets ready while the player looks on', async () => {
  draw({ timeLeft: Date.now() + 1000 });
  expect(await chest('Next bonus')).toBeTruthy();
  // Nothing is dispatched here: the hook's own timer has to turn the chest. The wait must be
  // longer than the one second that the bonus needs.
  await screen.findByRole('button', { name: 'Collect your bonus' }, { timeout: 4000 });
});
