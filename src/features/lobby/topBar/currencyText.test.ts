/*
 * Pins the borders between the abbreviation steps: 999,999 stays in full, 1,000,000 becomes 1M,
 * and 1,999,999 gives 1.9M because decimals are cut off.
 */
import { currencyText } from './currencyText';

test.each([
  [0, '0', false],
  [999_999, '999,999', false],
  [1_000_000, '1M', true],
  [1_234_567, '1.2M', true],
  [1_999_999, '1.9M', true],
  [2_500_000_000, '2.5B', true],
  [1_500_000_000_000_000, '1,500T', true],
])('%d coins are %s', (value, displayText, truncated) => {
  expect(currencyText(value)).toMatchObject({ displayText, truncated });
});

test('a shortened balance can be read in full', () => expect(currencyText(1_234_567).rawValue).toBe('1,234,567'));
