/**
 * Turns the separately entered parts of a birth date into one text, and builds the choices for its
 * month and day.
 */
export type BirthDate = { year?: string; month?: string; day?: string };

/**
 * '5' becomes '05', but an empty or missing part stays empty, so a date with just a year gives
 * '1990--'.
 */
const addZeroPrefixToValue = (value = '') => (value ? value.padStart(2, '0') : '');

/** 1990-05-03 */
export const birthDateText = ({ year = '', month, day }: BirthDate) =>
  `${year.trim()}-${addZeroPrefixToValue(month)}-${addZeroPrefixToValue(day)}`;

/** Months or days, from 1 up to `count`. */
export const numberOptions = (count: number) =>
  Array.from({ length: count }, (_, index) => String(index + 1)).map((value) => ({
    value,
    label: addZeroPrefixToValue(value),
  }));
