/*
 * Builds the device that the browser build plays, once at load. The chosen name picks platform,
 * model and system version from a table, and the browser supplies the size and the stored
 * identifier. Window and screen share one function, so they are equal here.
 */
import { BuildConfig } from '#/shared/buildConfig';
import { PLATFORM } from '#/shared/constants';
import { newDeviceUid } from './newDeviceUid';
import { chosenDevice } from './simulatedDevice';
import type { Device, Size } from './types';

/** The simulated phone has the size that `public/index.html` gave it when the page loaded. */
const size = (): Size =>
  (window as { appSize?: Size }).appSize ?? { width: window.innerWidth, height: window.innerHeight };

const keptUid = (): string => {
  const key = 'deviceUid';
  try {
    const uid = localStorage.getItem(key) ?? newDeviceUid();
    // Writing a known id back changes nothing; a new one is kept for the next load.
    localStorage.setItem(key, uid);
    return uid;
  } catch {
    // If storage is blocked, the id lasts for this page load only.
    return newDeviceUid();
  }
};

const name = chosenDevice();
/**
 * The simulated names tell the kind themselves; a plain browser is a tablet from 600 pixels on its
 * shorter side.
 */
const isTablet = name === 'web' ? Math.min(size().width, size().height) >= 600 : name.endsWith('tablet');
const PLAYED = {
  'android-phone': { platform: PLATFORM.ANDROID, model: 'Simulated Android phone', systemVersion: '15' },
  'android-tablet': { platform: PLATFORM.ANDROID, model: 'Simulated Android tablet', systemVersion: '15' },
  'ios-phone': { platform: PLATFORM.IOS, model: 'Simulated iPhone', systemVersion: '18.5' },
  'ios-tablet': { platform: PLATFORM.IOS, model: 'Simulated iPad', systemVersion: '18.5' },
  web: { platform: PLATFORM.WEB, model: 'Browser', systemVersion: '' },
} as const;

export const device: Device = {
  ...PLAYED[name],
  isTablet,
  uid: keptUid(),
  bundleId: BuildConfig.PRODUCT_BUNDLE_IDENTIFIER ?? '',
  window: size,
  screen: size,
};
