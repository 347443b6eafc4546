import { serverClock } from './serverClock';

const NOW = Date.UTC(2030, 0, 1, 12, 0, 0, 400);
const HOUR = 3_600_000;
const headerAt = (time: number) => new Date(time).toUTCString();

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  serverClock.learn(headerAt(NOW), NOW);
});
afterEach(() => jest.useRealTimers());

test('a right clock stays as it is, although headers have whole seconds and replies take their time', () => {
  for (let wait = 0; wait < 5000; wait += 700) {
    const sentAt = Date.now();
    jest.advanceTimersByTime(wait);
    const date = headerAt(Date.now());
    jest.advanceTimersByTime(wait);
    serverClock.learn(date, sentAt);
    expect(serverClock.toDeviceTime(NOW)).toBe(NOW);
  }
});

test.each([-8760 * HOUR, -HOUR, 24 * HOUR])('a clock that is %i ms behind the server is found out', (behind) => {
  serverClock.learn(headerAt(NOW + behind), NOW);
  expect(Math.abs(serverClock.toDeviceTime(NOW + behind) - NOW)).toBeLessThan(1000);
  serverClock.learn(null, NOW);
  serverClock.learn('yesterday', NOW);
  expect(Math.abs(serverClock.toDeviceTime(NOW + behind) - NOW)).toBeLessThan(1000);
});
