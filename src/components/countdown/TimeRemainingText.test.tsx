/*
 * Runs countdowns against a real store and a fake clock, and checks their text, what an end
 * triggers and the top bar's warning. `beforeEach` sets the clock and makes the store before a
 * test calls `draw`; `pass` then moves time inside `act`, so the resulting renders are done before
 * the next check.
 */
import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { makeStore } from '#/app/store/store';
import { setModal } from '#/state/interface';
import { setShowMissionsProgressBar } from '#/state/missions';
import { TimeRemainingText } from './TimeRemainingText';

type Props = Parameters<typeof TimeRemainingText>[0];

const MINUTE = 60_000;
let store: ReturnType<typeof makeStore>;

const draw = (props: Props) => {
  const tree = (now: Props) => (
    <Provider store={store}>
      <TimeRemainingText {...now} />
    </Provider>
  );
  const { rerender, container } = render(tree(props));
  // Updates the mounted countdown, so its state and refs survive. Changes are merged into the
  // first props, not into those of an earlier change.
  return { container, change: (changed: Props) => rerender(tree({ ...props, ...changed })) };
};
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const openPopup = (name: string | null) =>
  act(() => {
    store.dispatch(setModal(name));
  });
const tooltip = () => store.getState().tooltip.tooltipDetails.tooltipDetails?.animationState;

beforeEach(() => {
  jest.useFakeTimers({ now: 1_800_000_000_000 });
  store = makeStore();
});
afterEach(() => jest.useRealTimers());

test('ticks down to its end', () => {
  const { container } = draw({ until: Date.now() + 3000, prefix: 'in ', postfix: '!' });
  expect(container.textContent).toBe('in 00:00:03!');
  pass(1000);
  expect(container.textContent).toBe('in 00:00:02!');
  pass(2000);
  // Prefix and postfix vanish with the time: an ended countdown without a type shows bare dots.
  expect(container.textContent).toBe('...');
});

test('runs what follows an end once, and again for a later end', () => {
  const endTimerCallback = jest.fn();
  const { change } = draw({ until: Date.now() + 2000, counterType: 'SNEAK_PEEK', endTimerCallback });
  // Two seconds to the end and eight of further ticks, which must not repeat the callback.
  pass(10_000);
  expect(endTimerCallback).toHaveBeenCalledTimes(1);
  change({ until: Date.now() + 5000 });
  pass(4000);
  expect(endTimerCallback).toHaveBeenCalledTimes(1);
  pass(10_000);
  expect(endTimerCallback).toHaveBeenCalledTimes(2);
});

test('the top bar warns once that the mission ends soon, as soon as no popup is open, and goes after the end', () => {
  store.dispatch(setShowMissionsProgressBar(true));
  openPopup('Shop');
  draw({ until: Date.now() + 30 * MINUTE, counterType: 'MISSION_CARD', inNavBar: true });
  expect(tooltip()).toBeUndefined();
  openPopup(null);
  expect(tooltip()).toBe('in');
  pass(3000);
  expect(tooltip()).toBe('out');
  // Opening and closing a popup makes the warning due again, yet the tooltip must stay "out".
  openPopup('Shop');
  openPopup(null);
  expect(tooltip()).toBe('out');
  pass(30 * MINUTE);
  expect(store.getState().missions.showMissionsProgressBar).toBe(false);
  expect(screen.getByText('00h 00m')).toBeTruthy();
});

test.each(['MISSION_CARD', undefined] as const)(
  'a %s mission countdown that has ended warns of nothing',
  (counterType) => {
    store.dispatch(setShowMissionsProgressBar(true));
    // An ended `MISSION_CARD` countdown still counts as in danger, so the warning must also check
    // that time is left. Without a type no `MissionWatch` is drawn.
    draw({ until: Date.now() - MINUTE, counterType, inNavBar: true });
    expect(tooltip()).toBeUndefined();
  },
);
