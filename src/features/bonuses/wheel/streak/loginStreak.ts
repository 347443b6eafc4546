import type { BonusInfo } from '#/features/bonuses/wheel/dailyWheelData';
import { tabletPhone } from '#/theme/deviceChoice';

/** The column's rows from the bottom up, and the milestone above them. With `WHEEL_HERO` the last day is also a row. */
export const getLoginStreakList = ({ LOGIN_STREAK_BONUS_LIST: days, WHEEL_HERO }: BonusInfo) => ({
  loginStreakFinal: days.at(-1),
  loginStreakList: WHEEL_HERO ? days.slice(1) : days.slice(0, -1),
});

export const isLongDay = (day: number) => day > 99;

export const dayWithPlus = (day: number) => (day > 100 ? `${day}+` : String(day));

export const milestoneFontSizeCalculator = (day: number, loyalty: boolean) => {
  const [short, long] = loyalty ? tabletPhone([15, 11], [12, 10]) : tabletPhone([13, 9], [11, 8]);
  return isLongDay(day) ? long : short;
};
