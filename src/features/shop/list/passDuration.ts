/*
 * Turns a number of seconds into a short text in the largest unit that fits.
 */
import { getText } from '#/services/texts/getText';

const UNITS = {
  Sec: { one: 'SECONDS', many: 'SECONDS', next: { unit: 'Min', divisor: 60 } },
  Min: { one: 'MINUTE', many: 'MINUTES', next: { unit: 'Hr', divisor: 60 } },
  Hr: { one: 'HOUR', many: 'HOURS', next: { unit: 'Day', divisor: 24 } },
  Day: { one: 'DAY', many: 'DAYS', next: undefined },
} as const;

type Unit = keyof typeof UNITS;

/**
 * Climbs one unit per call until the value is below the next divisor: 5400 seconds become 90
 * minutes, then 1.5 hours, and stop there because 1.5 is less than 24.
 */
const transformUnits = (value: number, unit: Unit): { value: number; unit: Unit } => {
  const { next } = UNITS[unit];
  return next && value >= next.divisor ? transformUnits(value / next.divisor, next.unit) : { value, unit };
};

const getFullUnitName = (unit: Unit, value: number) => {
  const name = getText(value > 1 ? UNITS[unit].many : UNITS[unit].one);
  return name.charAt(0).toUpperCase() + name.slice(1).toLowerCase();
};

/** "1 Day", "1.5 Hours". Two decimals at most, so that it fits a tile. */
export const passDuration = (seconds: number) => {
  const { value, unit } = transformUnits(seconds, 'Sec');
  // Number drops the trailing zeros that toFixed adds, so "1.50" is shown as 1.5.
  return `${Number(value.toFixed(2))} ${getFullUnitName(unit, value)}`;
};
