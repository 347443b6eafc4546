import { runInThisContext } from 'node:vm';
import { isOtherDay } from './isOtherDay';

const MINUTE = 60_000;
const DAY = 86_400_000;

// Jest's `process.env` is a copy, which does not change the time zone.
const { env } = runInThisContext('process') as typeof process;
const { TZ } = env;
afterAll(() => {
  if (TZ === undefined) delete env.TZ;
  else env.TZ = TZ;
});

/** The local times at which a player who looks in every ten minutes, for two days from noon, finds a new day. */
const newDays = (date: string) => {
  const noon = Date.parse(`${date}T12:00`);
  const found: string[] = [];
  let last = noon;
  for (let now = noon; now < noon + 2 * DAY; now += 10 * MINUTE) {
    if (!isOtherDay(last, now)) continue;
    last = now;
    found.push(new Date(now).toTimeString().slice(0, 5));
  }
  return found.join(' ');
};

test.each([
  ['UTC', '2026-03-10', '00:00 00:00'],
  ['Asia/Tokyo', '2026-03-10', '00:00 09:00 00:00 09:00'],
  ['America/New_York', '2026-03-10', '20:00 00:00 20:00 00:00'],
  ['Pacific/Kiritimati', '2026-03-10', '14:00 00:00 14:00 00:00'],
  ['Pacific/Pago_Pago', '2026-03-10', '13:00 00:00 13:00 00:00'],
  // The clocks change in the first night.
  ['Europe/Vienna', '2026-03-28', '00:00 01:00 00:00 02:00'],
  ['Europe/Vienna', '2026-10-24', '00:00 02:00 00:00 01:00'],
])('%s, from %s on: a new day at %s', (zone, date, times) => {
  env.TZ = zone;
  expect(newDays(date)).toBe(times);
});

test.each([
  ['data that never came', 0, '2026-03-10T12:00Z'],
  ['the same date of another month', Date.parse('2026-03-05T12:00Z'), '2026-04-05T12:00Z'],
  ['a clock that was set back', Date.parse('2026-03-11T12:00Z'), '2026-03-10T12:00Z'],
])('%s: another day', (_what, last, now) => expect(isOtherDay(last, Date.parse(now))).toBe(true));
