/*
 * Runs each formatter on one number per row and compares the whole text, mostly at the edges where
 * the unit changes.
 */
import { getDecimalAmount, numberWithCommas, timeFormatter, truncateFormat } from './numberFormat';

// A step's own value already takes its letter or unit, as 1000 and 3600 show. Times are cut, not
// rounded: 1799 / 60 is 29.98, hence 29m.
test.each([
  [truncateFormat, 0, '0'],
  [truncateFormat, 0.5, '0.5'],
  [truncateFormat, 999, '999'],
  [truncateFormat, 1000, '1K'],
  [truncateFormat, 1500, '1.5K'],
  [truncateFormat, 999_999, '999.999K'],
  [truncateFormat, 1_234_567, '1.234567M'],
  [truncateFormat, 2.5e9, '2.5B'],
  [truncateFormat, 3e15, '3000T'],
  [numberWithCommas, 999, '999'],
  [numberWithCommas, 1_200_000, '1,200,000'],
  [numberWithCommas, -250_000, '-250,000'],
  [numberWithCommas, 1234.56789, '1,234.56789'],
  [getDecimalAmount, 5, '$ 0.05'],
  [getDecimalAmount, 123_450, '$ 1234.50'],
  [timeFormatter, 5400, '1h'],
  [timeFormatter, 3600, '1h'],
  [timeFormatter, 1799, '29m'],
  [timeFormatter, 59, '0m'],
])('%p of %p is %p', (format, number, text) => expect(format(number)).toBe(text));
