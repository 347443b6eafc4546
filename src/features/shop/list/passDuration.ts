import { getText } from '#/services/texts/getText';
import { TEXT_KEY } from '#/services/texts/textKeys';

const UNITS = {
  Sec: { one: TEXT_KEY.SECONDS, many: TEXT_KEY.SECONDS, next: { unit: 'Min', divisor: 60 } },
  Min: { one: TEXT_KEY.MINUTE, many: TEXT_KEY.MINUTES, next: { unit: 'Hr', divisor: 60 } },
  Hr: { one: TEXT_KEY.HOUR, many: TEXT_KEY.HOURS, next: { unit: 'Day', divisor: 24 } },
  Day: { one: TEXT_KEY.DAY, many: TEXT_KEY.DAYS, next: undefined },
} as const;

type Unit = keyof typeof UNITS;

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
  return `${Number(value.toFixed(2))} ${getFullUnitName(unit, value)}`;
};
