import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';

/** The longer side of the reference phone, for which sizes are specified. */
const REFERENCE_LENGTH = 680;

/** A percentage of the device's width. */
export const wp = (percentage: number) => (getDeviceWidthHeight().width * percentage) / 100;

/** A percentage of the device's height. */
export const hp = (percentage: number) => (getDeviceWidthHeight().height * percentage) / 100;

/** Scales a font size or length from the reference phone to this device. */
export const responsiveFontSize = (size: number) => {
  const { width, height } = getDeviceWidthHeight();
  return Math.round((size * Math.max(width, height)) / REFERENCE_LENGTH);
};
