import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';
import { responsiveFontSize as rf } from './responsiveSize';

/** Above and below a popup's panel. */
const MARGINS = 80;

/** 0 on a tablet of 16:9, 1 from 16:10 on. */
const roomOf = ({ width, height }: { width: number; height: number }) =>
  Math.min(1, Math.max(0, ((height - MARGINS) / width - 0.5) * 16));

/**
 * A length in a tablet's popup that gives way where room is short, such as a gap; in the units of `responsiveFontSize`.
 * What stands in a popup grows with the screen's width, its panel with the height: the flatter the screen, the closer the
 * length comes to `least`.
 */
export const tabletSize = (most: number, least: number) => rf(least + (most - least) * roomOf(getDeviceWidthHeight()));
