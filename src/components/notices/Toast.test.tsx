/*
 * Runs the toast against a real store with fake timers. Messages go in through `add`, `pass` moves
 * the clock, and most checks read the store rather than the screen, because a toast counts as gone
 * only when its record has been removed. Each test gets a fresh store and a fresh render.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { makeStore } from '#/app/store/store';
import { addNotif } from '#/state/notifications';
import { useAppSelector } from '#/state/store';
import { Toast } from './Toast';

const FirstToast = () => {
  const [first] = useAppSelector(({ notifications }) => notifications.toasts);
  return first && <Toast data={first} />;
};

let store: ReturnType<typeof makeStore>;
const add = (message: string, timeout?: number) =>
  act(() => {
    store.dispatch(addNotif({ message, timeout }));
  });
/** Advances in small steps, so that timers set by a re-render run too. */
const pass = (ms: number) => {
  for (let step = 0; step < ms / 100; step += 1) act(() => jest.advanceTimersByTime(100));
};
const messages = () => store.getState().notifications.toasts.map(({ message }) => message);

beforeEach(() => {
  jest.useFakeTimers();
  store = makeStore();
  render(
    <Provider store={store}>
      <FirstToast />
    </Provider>,
  );
});
afterEach(() => jest.useRealTimers());

test('closes itself after its time and is then removed', () => {
  add('Saved');
  // The default stay of 5000 ms and the removal delay of 1000 ms make 6000, so the record is still
  // there at 5900 and gone at 6100.
  pass(5900);
  expect(messages()).toEqual(['Saved']);
  pass(200);
  expect(messages()).toEqual([]);
});

test('stays until the player closes it', () => {
  // A timeout of 0 or less starts no countdown.
  add('Your member ID is 4711', -1);
  pass(60_000);
  expect(messages()).toHaveLength(1);
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  pass(1100);
  expect(messages()).toEqual([]);
});

test('one that replaces a closing one stays its own full time', () => {
  add('first', 1000);
  // The first toast was dismissed at 1000 ms, but its removal is due only at 2000. That late
  // removal must not take the second one along, whose own time runs out at 4500 and whose removal
  // follows at 5500.
  pass(1500);
  add('second', 3000);
  pass(2900);
  expect(messages()).toEqual(['second']);
  pass(1200);
  expect(messages()).toEqual([]);
});

test.each([1, { id: 1, message: null }])(
  'a damaged record from an earlier run (%j) does not crash the app',
  (record) => {
    expect(() => act(() => void store.dispatch(addNotif(record as never)))).not.toThrow();
    add('Saved');
    expect(screen.getByText('Saved')).toBeTruthy();
  },
);
