/*
 * Checks the form validators against tables of accepted and refused texts, then the length rules
 * and the age limit. The age cases freeze the clock, which `afterEach` gives back.
 */
import { Validators } from './validators';

afterEach(() => void jest.useRealTimers());

test.each<[keyof typeof Validators, string[], string[]]>([
  [
    'EMAIL',
    [' anna.b+c%d@mail.my-casino.com ', 'a@b.c1', 'A@B.42'],
    ['a@b.c', 'a@b', '@b.com', 'a b@c.com', 'a@b.com,'],
  ],
  ['PASSWORD', ['abcdefg1', 'ABCDEFg1', 'a1@$!%*?&'], ['abcdefgh', 'ABCDEFG1', 'abcdef1', 'abcd efg1', 'äbcdefg1']],
  ['NOT_EMPTY', ['a', ' a '], ['', ' \n']],
  ['LETTERS_ONLY', [' Anna '], ['Anna B', 'Anna1', 'Änne', ' ']],
  ['NAME', ['Anna-Lena B', '-'], ["O'Neil", '', 'Anna1']],
  ['NUMBERS_ONLY', ['007'], ['', ' 7', '1.5', '-1']],
  ['WORDS', ['New York'], ['Stratford-upon-Avon', '']],
  [
    'POSTAL',
    ['12345', '12345-6789', 'K1A 0B1', 'K1A0B1', '2000', '0800', '0299', '0999'],
    ['0100', '1234-5678', '123456', 'k1a 0b1', 'K1A  0B1', ' 2000'],
  ],
  ['CREDIT_CARD', ['4111111111111'], ['411111111111', '4111 1111 1111 1111']],
  ['CVV', ['123', '1234'], ['12', '12345', ' 123', '12a']],
  ['NO_VALIDATION', [''], []],
])('%s tells good texts from bad ones', (name, good, bad) => {
  // The cast gives the validators one signature. The two length validators need a second argument
  // and have their own test below.
  const validator = Validators[name] as (text?: string | null) => boolean;
  // Missing values must be refused like bad texts, except by `NO_VALIDATION`, which accepts
  // everything.
  const refused = name === 'NO_VALIDATION' ? [] : [...bad, null, undefined];
  // Comparing filtered lists makes a failure print the offending texts.
  expect(good.filter((text) => !validator(text))).toEqual([]);
  expect(refused.filter((text) => validator(text))).toEqual([]);
});

test('lengths count without blanks around, and the least length itself passes', () => {
  // Trimmed, the text has 6 characters, so a least length of 5 or 6 passes and 7 does not.
  expect([5, 6, 7].map((length) => Validators.LENGTH_GREATER_THAN(' abcdef ', length))).toEqual([true, true, false]);
  expect([5, 6, 7].map((length) => Validators.LENGTH_EQUALTO(' abcdef ', length))).toEqual([false, true, false]);
  expect(Validators.NUMBERS_ONLY(42)).toBe(true);
});

// A birthday on 29 February counts from 1 March in 2026, as `Date.UTC` rolls the missing day over.
// By the same rolling, 2001-02-30 becomes 2 March, and its changed day number gives it away.
test.each([
  ['2008-06-15', '2026-06-14T23:59:59Z', false],
  ['2008-06-15', '2026-06-15T00:00:00Z', true],
  ['2008-6-5', '2026-06-05T12:00:00Z', true],
  ['2008-02-29', '2026-02-28T12:00:00Z', false],
  ['2008-02-29', '2026-03-01T00:00:00Z', true],
  ['1920-01-01', '2026-06-15T00:00:00Z', true],
  ['1919-12-31', '2026-06-15T00:00:00Z', false],
  ['2001-02-30', '2026-06-15T00:00:00Z', false],
  ['2001-13-01', '2026-06-15T00:00:00Z', false],
  ['yesterday', '2026-06-15T00:00:00Z', false],
])('born %s: an adult at %s is %s', (born, now, isAdult) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(Validators.ADULT_ONLY(born)).toBe(isAdult);
});
