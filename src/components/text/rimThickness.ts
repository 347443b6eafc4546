import { getDeviceWidthHeight } from '../../platform/device/getDeviceWidthHeight';

const REFERENCE_WIDTH = 680;

/** Rims are written as fine steps from 0.2 (buttons) to 0.9 (warnings); the thinnest is still seen on every screen. */
export const rimThickness = (strokeWidth: number) =>
  ((0.6 + strokeWidth) * getDeviceWidthHeight().width) / REFERENCE_WIDTH;
