/*
 * Feeds `Date` headers to the shared `serverClock` under a frozen device clock, and checks which
 * differences change its offset.
 */
import { serverClock } from './serverClock';

const NOW = Date.UTC(2030, 0, 1, 12, 0, 0, 400);
const HOUR = 3_600_000;
const learn = (time: number) => serverClock.learn(new Date(time).toUTCString());

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  learn(NOW);
});
afterEach(() => jest.useRealTimers());

test('a right clock stays as it is, although headers have whole seconds and replies take their time', () => {
  for (const delay of [0, 700, 30_000]) learn(NOW - delay);
  expect(serverClock.toDeviceTime(NOW)).toBe(NOW);
});

// A negative value means that the device is ahead.
test.each([-8760 * HOUR, -HOUR, 24 * HOUR])('a clock that is %i ms behind the server is found out', (behind) => {
  learn(NOW + behind);
  learn(NOW + behind - 5000);
  serverClock.learn(null);
  serverClock.learn('yesterday');
  // The header drops NOW's 400 ms, so the result is 400 ms off. The 5-second lag and unparsable
  // dates change nothing.
  expect(Math.abs(serverClock.toDeviceTime(NOW + behind) - NOW)).toBeLessThan(1000);
  // Set right while the app is open.
  learn(NOW);
  expect(Math.abs(serverClock.toDeviceTime(NOW) - NOW)).toBeLessThan(1000);
});
