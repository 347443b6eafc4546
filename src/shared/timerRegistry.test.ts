/*
 * Runs the registry on fake timers, which move `Date.now()` and `setTimeout` together unless a
 * test sets the system time by itself.
 */
import { TimerRegistry } from './timerRegistry';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

test('calls back once, after delays that last for weeks too', () => {
  const [short, long] = [jest.fn(), jest.fn()];
  TimerRegistry.register(0, short);
  // 60 days are 5,184,000,000 ms, more than the 2,147,483,647 that `setTimeout` can take, so the
  // registry must wait in stages.
  TimerRegistry.register(60 * DAY, long);
  jest.advanceTimersByTime(60 * DAY - 1);
  expect([short, long].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  jest.advanceTimersByTime(60 * DAY);
  expect([short, long].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

test('what is called off never comes, even after the first weeks of its delay', () => {
  const callback = jest.fn();
  const id = TimerRegistry.register(60 * DAY, callback);
  jest.advanceTimersByTime(30 * DAY);
  TimerRegistry.unregister(id);
  // Cancelling twice, or without an id, must do nothing.
  TimerRegistry.unregister(id);
  TimerRegistry.unregister(undefined);
  jest.advanceTimersByTime(60 * DAY);
  expect(callback).not.toHaveBeenCalled();
});

test('after hours in which the timers stood still, what has ended calls back and the rest keeps its time', () => {
  const [ended, later] = [jest.fn(), jest.fn()];
  TimerRegistry.register(3 * HOUR, ended);
  TimerRegistry.register(9 * HOUR, later);
  // Moves the date without running timers, as on a sleeping phone. 3 - 8 hours leaves a negative
  // delay, due at once; the other has one hour left.
  jest.setSystemTime(Date.now() + 8 * HOUR);
  TimerRegistry.catchUp();
  jest.advanceTimersByTime(0);
  expect([ended, later].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  jest.advanceTimersByTime(HOUR);
  TimerRegistry.catchUp();
  jest.advanceTimersByTime(DAY);
  expect([ended, later].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
