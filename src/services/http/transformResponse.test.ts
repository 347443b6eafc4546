/*
 * Covers the two converters for replies: renaming wire keys and turning numbered records into
 * lists.
 */
import { transformObjectArrayResponse, transformObjectResponseKeys } from './transformResponse';

test('named members: numbers stay, whatever else is empty or missing becomes null', () => {
  const reply = { a: 0, b: false, c: '', d: ['x'], unnamed: 1 };
  expect(transformObjectResponseKeys(reply, { ZERO: 'a', NO: 'b', EMPTY: 'c', LIST: 'd', MISSING: 'e' })).toEqual({
    ZERO: 0,
    NO: null,
    EMPTY: null,
    LIST: ['x'],
    MISSING: null,
  });
  // A list works like a record, with its index as the wire key.
  expect(transformObjectResponseKeys(['first', 'second'], { SECOND: 1 })).toEqual({ SECOND: 'second' });
});

test('a numbered record becomes a list in the order of its numbers', () => {
  // '010' is parsed as decimal 10 and comes after 2; sorted as text it would come first.
  expect(transformObjectArrayResponse({ '010': { a: 3 }, 2: { a: 2 }, 1: { a: 1 } })).toEqual([
    { a: 1, __sort_key: 1 },
    { a: 2, __sort_key: 2 },
    { a: 3, __sort_key: 10 },
  ]);
  expect([null, 5, 'text'].map(transformObjectArrayResponse)).toEqual([[], [], []]);
});
