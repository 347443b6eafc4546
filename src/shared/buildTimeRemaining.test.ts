/*
 * Checks the text and the danger flag of `buildTimeRemaining` for each kind of counter, with
 * single letters in place of the translated units. The rows cover the switch points and times
 * already past.
 */
import { buildTimeRemaining } from './buildTimeRemaining';
import type { CounterType } from './countdown';

const UNITS = { TIMER_LEFT_DAY: 'd', TIMER_LEFT_HOUR: 'h', TIMER_LEFT_MINUTE: 'm' };
const [SECOND, MINUTE, HOUR, DAY] = [1000, 60_000, 3_600_000, 86_400_000];

// Some expected texts end in a space, because the hours part brings its own separator. Past times
// differ by counter: empty for a clock or mission card, zeros for the other two.
test.each<[CounterType | undefined, number, string, boolean]>([
  [undefined, 3 * HOUR + 2 * MINUTE + 5 * SECOND, '03:02:05', false],
  [undefined, 100 * HOUR, '100:00:00', false],
  ['SNEAK_PEEK', 0, '00:00:00', false],
  [undefined, -1, '', false],
  ['MISSION_CARD', 3 * HOUR + 2 * MINUTE + 5 * SECOND, '03h 02m', false],
  ['MISSION_CARD', 59 * MINUTE, '00h 59m', true],
  ['MISSION_CARD', -SECOND, '', false],
  ['MISSION_GRAND_CARD', DAY + 5 * HOUR, '01d 05h ', false],
  ['MISSION_GRAND_CARD', 5 * HOUR, '00d 05h ', true],
  ['MISSION_GRAND_CARD', -3 * DAY, '00d 00h ', true],
  ['EVENTS', 2 * DAY + 5 * HOUR + MINUTE, '02d 05h ', false],
  ['EVENTS', 5 * HOUR + 7 * MINUTE, '05h 07m', false],
  ['EVENTS', -3 * DAY, '00h 00m', false],
])('%s with %d ms left shows "%s"', (counterType, left, timeString, isTimeInDanger) => {
  const from = new Date('2030-05-06T07:08:09Z');
  // Passes a `Date` and a number, so both forms of `Instant` are exercised.
  const remaining = buildTimeRemaining(from, from.getTime() + left, counterType, (key) => UNITS[key]);
  expect(remaining).toEqual({ timeString, isTimeInDanger });
});
