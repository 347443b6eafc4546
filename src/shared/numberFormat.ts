/** The longest timer delay. A longer one would fire at once. */
export const MAX_INT = 2_147_483_647;

export const getDecimalAmount = (cents: number) => `$ ${(cents / 100).toFixed(2)}`;

/** 1200000 as 1,200,000 */
export const numberWithCommas = (number: number | string) => {
  const [whole = '', ...fraction] = String(number).split('.');
  return [whole.replaceAll(/\B(?=(\d{3})+$)/g, ','), ...fraction].join('.');
};

/** The whole hours, or below one hour the whole minutes: 1h, 29m */
export const timeFormatter = (seconds: number) =>
  seconds >= 3600 ? `${Math.floor(seconds / 3600)}h` : `${Math.floor(seconds / 60)}m`;

const STEPS = [
  [1e12, 'T'],
  [1e9, 'B'],
  [1e6, 'M'],
  [1000, 'K'],
] as const;

/** Short, but exact: 1500 as 1.5K, 1234567 as 1.234567M */
export const truncateFormat = (value: number) => {
  const [step, letter] = STEPS.find(([least]) => least <= value) ?? [1, ''];
  return `${value / step}${letter}`;
};

/** Reads a server's amount as an integer; 0 if it is missing or not a number. */
export const wholeAmount = (amount: unknown) => {
  const number = Math.trunc(Number(typeof amount === 'string' ? amount.replaceAll(',', '') : amount));
  return Number.isFinite(number) ? number : 0;
};

/** Formats an amount as an integer with thousands separators; "0" if it is missing or not a number. */
export const formatAmount = (amount: unknown) => numberWithCommas(wholeAmount(amount));
