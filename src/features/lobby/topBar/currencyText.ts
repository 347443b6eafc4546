import { numberWithCommas } from '../../../shared/numberFormat';

/** Thousands are written out. */
const STEPS = [
  [1e12, 'T'],
  [1e9, 'B'],
  [1e6, 'M'],
] as const;

/** What comes after the first decimal is dropped: nobody sees more coins than they have. */
const oneDecimal = (number: number, step = 1) => numberWithCommas(Math.trunc((number * 10) / step) / 10);

/** A balance as the top bar shows it, and in full where that is shortened. */
export const currencyText = (value: number) => {
  const [step, letter] = STEPS.find(([least]) => least <= value) ?? [1, ''];
  return { displayText: oneDecimal(value, step) + letter, rawValue: oneDecimal(value), truncated: step > 1 };
};
