/*
 * Tests which device the browser build plays and that its identifier lasts. Each check loads the
 * device module afresh, but the tab's storage carries over between checks, so the order of lines
 * in the first test matters.
 */
import { loadOn } from './loadOn';

const play = (settings: Parameters<typeof loadOn>[0]) => {
  const { device } = loadOn(settings, () => require('.') as typeof import('.'));
  return `${device.platform} ${device.isTablet ? 'tablet' : 'phone'}`;
};

beforeEach(() => sessionStorage.clear());

test('the address chooses the device, then what the tab remembers, then the server', () => {
  expect(play({})).toBe('android phone');
  expect(play({ device: 'android-tablet' })).toBe('android tablet');
  expect(play({ device: 'android-tablet', address: '/?device=ios-tablet' })).toBe('ios tablet');
  expect(play({ device: 'android-tablet' })).toBe('ios tablet');
  expect(play({ address: '/?device=ios-phone' })).toBe('ios phone');
  // An unknown name is neither stored nor chosen, so the `ios-phone` remembered from the line
  // before answers.
  expect(play({ address: '/?device=toaster' })).toBe('ios phone');
});

test('a plain browser is a tablet where there is room for one', () => {
  // The shorter side decides: 800 reaches the limit of 600, 390 does not.
  expect(play({ device: 'web', width: 1280, height: 800 })).toBe('web tablet');
  expect(play({ device: 'web', width: 844, height: 390 })).toBe('web phone');
});

test('a device keeps its identifier', () => {
  const uid = () => loadOn({}, () => require('.') as typeof import('.')).device.uid;
  expect(uid()).toMatch(/^\w{32}$/);
  expect(uid()).toBe(uid());
});
