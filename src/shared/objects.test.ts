/*
 * Checks which values count as empty, and deep equality for nested values, dates and mixed types.
 */
import { isEmpty, isEqual } from './objects';

test('nothing, false, 0 and what has no content are empty', () => {
  expect([null, undefined, false, 0, '', [], {}].every(isEmpty)).toBe(true);
  expect([5, 'a', true, [0], { a: undefined }].some(isEmpty)).toBe(false);
});

// The order of keys is ignored, that of array items is not. Equal counts of undefined values do
// not suffice if the keys differ.
test.each([
  [{ a: [1, { b: 'c' }], d: null }, { d: null, a: [1, { b: 'c' }] }, true],
  [{ a: [1, { b: 'c' }] }, { a: [1, { b: 'd' }] }, false],
  [{ a: undefined }, { b: undefined }, false],
  [[], {}, false],
  [[1, 2], [2, 1], false],
  [new Date(1), new Date(1), true],
  [new Date(1), new Date(2), false],
  [null, {}, false],
  [1, '1', false],
])('%j and %j are equal: %s', (a, b, isSame) => expect(isEqual(a, b)).toBe(isSame));
