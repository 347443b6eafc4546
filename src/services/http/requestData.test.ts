/*
 * Pins down how `getRequestData` turns fields into a body: form order, overrides, value encoding
 * and the bodies that are not forms. The device's fields exist only where `isNativeApp` is true,
 * so the first test depends on that.
 */
import { gameVersion } from './gameVersion';
import { getRequestData } from './requestData';

const DEVICE = ['uid', 'device', 'sysver', 'bundlever', 'bundleid', 'uuid'];
const formOf = (data: Record<string, unknown>) => String(getRequestData({ data })).split('&');

test('a form introduces the device first; a caller may give one of its fields another value', () => {
  // The spread replaces the value of `device` but keeps the key's first position, so only
  // `promocode` is appended.
  const form = formOf({ promocode: 'WIN 10', device: 'mine' });
  expect(form.map((pair) => pair.split('=')[0])).toEqual([...DEVICE, 'promocode']);
  expect(form).toContain('device=mine');
  expect(form).toContain(`bundlever=${gameVersion()}`);
  expect(gameVersion()).toMatch(/^\d+\.\d+\.\d+-build\.\d+$/);
});

test.each([
  ['a b&c=ü/~!', 'a%20b%26c%3D%C3%BC%2F~!'],
  [{ a: [1] }, '%7B%22a%22%3A%5B1%5D%7D'],
  [null, 'null'],
  [undefined, 'undefined'],
  [0, '0'],
  [false, 'false'],
])('%j travels as %s', (value, wire) => {
  // `value` is the caller's field and so comes last, behind the device's.
  expect(formOf({ value }).at(-1)).toBe(`value=${wire}`);
});

test('other bodies travel as JSON, as bytes or not at all', () => {
  const bytes = new Uint8Array([1, 2]);
  expect(getRequestData({ data: { a: 1 }, raw: true })).toBe('{"a":1}');
  // `toBe` demands the same array, not an equal copy.
  expect(getRequestData({ data: bytes, isBinary: true })).toBe(bytes);
  expect(getRequestData({})).toBeUndefined();
});
