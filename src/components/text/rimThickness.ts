import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';

const REFERENCE_WIDTH = 680;

/** Outline width in points for a `strokeWidth` from 0.2 (buttons) to 0.9 (warnings). The thinnest is still visible. */
export const rimThickness = (strokeWidth: number) =>
  ((0.6 + strokeWidth) * getDeviceWidthHeight().width) / REFERENCE_WIDTH;
