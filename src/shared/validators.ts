type Text = string | null | undefined;

const matches = (pattern: RegExp) => (text: Text) => pattern.test(text ?? '');
const matchesTrimmed = (pattern: RegExp) => (text: Text) => pattern.test(text?.trim() ?? '');
const lengthOf = (text: Text) => text?.trim().length ?? -1;

const NUMBERS = /^\d+$/;
const isNumbers = (value: Text | number) => NUMBERS.test(String(value ?? ''));

const ADULT_AGE = 18;
const OLDEST_YEAR = 1920;

/** Takes year-month-day, with or without leading zeros. Players count as adults from their birthday on. */
const isAdult = (date: Text) => {
  const [year, month, day] = (/^(\d{4})-(\d{1,2})-(\d{1,2})$/.exec(date?.trim() ?? '') ?? []).slice(1).map(Number);
  if (!year || !month || !day || year < OLDEST_YEAR) return false;
  const isRealDate = new Date(Date.UTC(year, month - 1, day)).getUTCDate() === day && month <= 12;
  return isRealDate && Date.UTC(year + ADULT_AGE, month - 1, day) <= Date.now();
};

/** Form field validators. A validator's error message has the same key in `ValidatorError`. */
export const Validators = {
  EMAIL: matchesTrimmed(/^[\w.%+-]+@([\w-]+\.)+\w{2,}$/),
  PASSWORD: matches(/^(?=.*[a-z])(?=.*\d)[a-zA-Z\d@$!%*?&]{8,}$/),
  NOT_EMPTY: (text: Text) => lengthOf(text) > 0,
  LETTERS_ONLY: matchesTrimmed(/^[a-zA-Z]+$/),
  NAME: matches(/^[a-zA-Z -]+$/),
  NUMBERS_ONLY: isNumbers,
  LENGTH_EQUALTO: (text: Text, length: number) => lengthOf(text) === length,
  /** Inclusive, despite its name. */
  LENGTH_GREATER_THAN: (text: Text, length: number) => lengthOf(text) >= length,
  WORDS: matches(/^[a-zA-Z ]+$/),
  /** Postal codes of the United States, Canada and Australia. */
  POSTAL: matches(/^(\d{5}(-\d{4})?|[A-Z]\d[A-Z]\s?\d[A-Z]\d|0[289]\d{2}|[1-9]\d{3})$/),
  ADULT_ONLY: isAdult,
  NO_VALIDATION: () => true,
  CREDIT_CARD: (text: Text) => isNumbers(text) && lengthOf(text) >= 13,
  CVV: (text: Text) => isNumbers(text) && [3, 4].includes(lengthOf(text)),
} as const;
