import { getDeviceWidthHeight } from '../platform/device/getDeviceWidthHeight';

/** The longer side of the phone screen for which sizes are written down. */
const REFERENCE_LENGTH = 680;

/** A percentage of the device's width. */
export const wp = (percentage: number) => (getDeviceWidthHeight().width * percentage) / 100;

/** A percentage of the device's height. */
export const hp = (percentage: number) => (getDeviceWidthHeight().height * percentage) / 100;

/** A size for the reference phone, scaled to this device: for letters and for lengths. */
export const responsiveFontSize = (size: number) => {
  const { width, height } = getDeviceWidthHeight();
  return Math.round((size * Math.max(width, height)) / REFERENCE_LENGTH);
};
