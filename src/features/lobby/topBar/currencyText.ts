import { numberWithCommas } from '#/shared/numberFormat';

/** Thousands are not abbreviated. */
const STEPS = [
  [1e12, 'T'],
  [1e9, 'B'],
  [1e6, 'M'],
] as const;

/** Truncates to one decimal. Rounding up would show more coins than the player has. */
const oneDecimal = (number: number, step = 1) => numberWithCommas(Math.trunc((number * 10) / step) / 10);

/** Formats a balance for the top bar: the abbreviated text, and the full value for its tooltip. */
export const currencyText = (value: number) => {
  const [step, letter] = STEPS.find(([least]) => least <= value) ?? [1, ''];
  return { displayText: oneDecimal(value, step) + letter, rawValue: oneDecimal(value), truncated: step > 1 };
};
