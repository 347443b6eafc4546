/*
 * Checks the fill's offset, from minus the track's width when empty to 0 when full, and the input
 * that hides it.
 */
import { getReactiveValue, HIDDEN } from './getReactiveValue';

test.each([
  ['0', 480, -480],
  [50, 480, -240],
  [50, 90, -45],
  [130, 480, 0],
  [0, 480, HIDDEN],
  ['NaN', 480, HIDDEN],
  [50, 0, HIDDEN],
])('%j percent of a track of %i points put the fill at %i', (progress, trackWidth, offset) => {
  expect(getReactiveValue(progress, trackWidth)).toBe(offset);
});

test('beside an icon of 30 points the first percent can be seen', () => {
  // The fill's right edge: 1 percent gives (130 - 30) * -99 / 100 = -99, thus 31.
  const edge = (percent: number) => 130 + getReactiveValue(percent, 130, 30);
  expect([edge(1), edge(50), edge(100)]).toEqual([31, 80, 130]);
  expect(130 + getReactiveValue('0', 130, 30)).toBe(0);
});
