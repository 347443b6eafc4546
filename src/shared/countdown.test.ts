/*
 * Checks polling intervals and the validity of ends, given in seconds, against a frozen clock; the
 * exact figures need a server clock with no offset from the device's.
 */
import { getTimestamp, validateTimestamp } from './countdown';
import { MAX_INT } from './numberFormat';

const now = 1_900_000_000;
beforeEach(() => void jest.useFakeTimers({ now: now * 1000 }));
afterEach(() => void jest.useRealTimers());

// Five seconds ago leaves -5000 ms, which is raised to 30,000; 90 days are 7,776,000,000 ms, which
// is cut to MAX_INT.
test.each([
  ['the earliest end comes', now + 3600, 3_600_000],
  ['an end is near or just over: never at once', now - 5, 30_000],
  ['an end is further away than a timer can wait', now + 90 * 86_400, MAX_INT],
  ['there is no end', Infinity, 0],
])('asks the server again when %s', (_when, end, interval) => expect(getTimestamp(end)).toBe(interval));

test('an end is valid until it has passed', () => {
  expect([now + 1, now, now - 1].map(validateTimestamp)).toEqual([true, false, false]);
});
