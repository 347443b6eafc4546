import { device } from '../../platform/device';
import { getReactiveValue } from './getReactiveValue';

const anchors = (minBarPos: number, middleBarPos = 0, maxBarPos = 0) => ({ minBarPos, middleBarPos, maxBarPos });

test.each([
  ['phone, missions', false, anchors(115), true, { 0: -1000, 50: -57.5, 100: 0 }],
  ['phone, plain', false, anchors(90), false, { 50: -45, 100: 0 }],
  ['tablet', true, anchors(200, 100, 20), false, { 25: -150, 50: -100, 70: -60, 95: -10, 100: 0, 101: -1000 }],
])('%s', (_bar, isTablet, positions, isMissionsBar, expected) => {
  jest.replaceProperty(device, 'isTablet', isTablet);
  const offsets = Object.keys(expected).map((progress) => [
    progress,
    getReactiveValue(Number(progress), false, positions, isMissionsBar),
  ]);
  expect(Object.fromEntries(offsets)).toEqual(expected);
});
