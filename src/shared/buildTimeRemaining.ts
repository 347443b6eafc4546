/*
 * Turns the distance between two instants into a countdown text, with the layout chosen by the
 * kind of counter.
 */
import { counterTypes, type CounterType } from './countdown';

type Instant = number | Date;
type GetUnit = (key: 'TIMER_LEFT_DAY' | 'TIMER_LEFT_HOUR' | 'TIMER_LEFT_MINUTE') => string;

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** Formats the time left (no text once it is over), and says whether the end is near. */
export const buildTimeRemaining = (
  from: Instant,
  until: Instant,
  counterType: CounterType | undefined,
  getText: GetUnit,
) => {
  // Milliseconds, negative once the end has passed; `seconds` is clamped to 0, so no layout shows
  // a minus sign.
  const left = Number(until) - Number(from);
  const seconds = Math.max(0, left) / 1000;
  const minutes = () => `${twoDigits((seconds % HOUR) / MINUTE)}${getText('TIMER_LEFT_MINUTE')}`;
  // Hours are not wrapped at 24 here: 30 hours give `30`. `daysAndHours` passes in the remainder
  // of the day instead.
  const hoursOf = (time: number) => `${twoDigits(time / HOUR)}${getText('TIMER_LEFT_HOUR')} `;
  const daysAndHours = () => `${twoDigits(seconds / DAY)}${getText('TIMER_LEFT_DAY')} ${hoursOf(seconds % DAY)}`;

  if (counterType === counterTypes.MISSION_GRAND_CARD) {
    return { timeString: daysAndHours(), isTimeInDanger: seconds < DAY };
  }
  if (counterType === counterTypes.EVENTS) {
    return { timeString: seconds < DAY ? hoursOf(seconds) + minutes() : daysAndHours(), isTimeInDanger: false };
  }
  // Must follow the two branches above, which show zeros after the end. Exactly 0 still counts as
  // running.
  if (left < 0) return { timeString: '', isTimeInDanger: false };
  if (counterType === counterTypes.MISSION_CARD) {
    return { timeString: hoursOf(seconds) + minutes(), isTimeInDanger: seconds < HOUR };
  }
  // 10,925 seconds give 3, 2 and 5 after rounding down, hence `03:02:05`.
  const clock = [seconds / HOUR, (seconds % HOUR) / MINUTE, seconds % MINUTE].map(twoDigits);
  return { timeString: clock.join(':'), isTimeInDanger: false };
};
