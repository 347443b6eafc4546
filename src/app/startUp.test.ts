/*
 * Checks with fake timers that deferred work starts once the first screen is shown, or after five
 * seconds if none comes.
 */
import { renderHook } from '@testing-library/react';
import { startUp } from '#/shared/startUp';
import { useMoment } from './moments';

const LONGEST_WAIT_MS = 5000;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['the first usable screen', 100, true],
  ['five seconds without one', LONGEST_WAIT_MS, false],
])('work that the first screen does not need waits for %s', async (_name, ms, isShown) => {
  const work = jest.fn();
  startUp.begin();
  void startUp.over().then(work);
  const { rerender } = renderHook((hasCome: boolean) => useMoment('lobby', hasCome), { initialProps: false });
  // Stops 1 ms short: at 99 of 100 or 4999 of 5000 the work must still be waiting.
  await jest.advanceTimersByTimeAsync(ms - 1);
  expect(work).not.toHaveBeenCalled();
  rerender(isShown);
  await jest.advanceTimersByTimeAsync(1);
  expect(work).toHaveBeenCalled();
});
