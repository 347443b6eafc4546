import { device } from '#/platform/device';
import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';
import { hp } from './responsiveSize';

/** Values keyed by the size that must be exceeded, in ascending order from 0. */
type Steps = Record<number, number>;

const { height } = getDeviceWidthHeight();
/** The value of the highest step that a size exceeds. */
export const stepFor = (size: number, steps: Steps) =>
  Object.entries(steps).findLast(([limit]) => size > Number(limit))?.[1] ?? steps[0]!;

/** Bottom offsets of the welcome bonus amount, which differ with each edition's picture. */
export const getKezWelcomeBonusTextBottom = () => hp(stepFor(height, { 0: 24.5, 750: 23.5, 1000: 23 }));
export const getCorvastWelcomeBonusTextBottom = () => hp(stepFor(height, { 0: 24, 400: 24.5, 1000: 25 }));
export const getDmuWelcomeBonusTextBottom = () => hp(stepFor(height, { 0: 23.5, 400: 23, 750: 22, 1000: 21.5 }));
export const getPlixWelcomeBonusTextBottom = () => hp(stepFor(height, { 0: 23.7, 750: 24.2, 1000: 24.7 }));
export const getVoWelcomeBonusTextBottom = () => hp(stepFor(height, { 0: 25, 400: 24, 1000: 23 }));

/** Bottom offset of a dynamic popup's buttons. */
export const getActionButtonBottom = () => hp(stepFor(device.screen().height, { 0: 15.5, 400: 17, 750: 18, 1000: 19 }));
