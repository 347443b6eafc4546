import { PLATFORM } from '#/shared/constants';
import { device } from '.';

export const IS_ANDROID = device.platform === PLATFORM.ANDROID;
export const IS_IOS = device.platform === PLATFORM.IOS;

/** True on phones and on the simulated phone, false where the browser build is a plain page. */
export const isNativeApp = device.platform !== PLATFORM.WEB;

export const getPlatform = () => device.platform;
