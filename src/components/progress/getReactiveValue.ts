import { device } from '../../platform/device';

/** How far the fill hangs out at the bar's left end: at 0 %, and on tablets at 50 % and 90 %. */
export type BarAnchors = { minBarPos: number; middleBarPos: number; maxBarPos: number };

/** Moves the fill out of sight. */
export const HIDDEN = -1000;

/** The value on the line from one point to another. */
const between = (from: number, to: number, share: number) => from + (to - from) * share;

/** Where the fill stands for a percentage: 0 when it covers the whole bar. */
export const getReactiveValue = (
  progress: number | string | null | undefined,
  isFullBar: boolean,
  { minBarPos, middleBarPos, maxBarPos }: BarAnchors,
  isMissionsBar: boolean,
): number => {
  if (!progress) return HIDDEN;
  const percent = Number(progress);
  if (!device.isTablet) {
    return isFullBar || isMissionsBar ? between(-minBarPos, 0, percent / 100) : -minBarPos + 0.9 * percent;
  }
  if (!(percent >= 0 && percent <= 100)) return HIDDEN;
  if (percent <= 50) return between(-minBarPos, -middleBarPos, percent / 50);
  if (percent <= 90) return between(-middleBarPos, -maxBarPos, (percent - 50) / 40);
  return between(-maxBarPos, 0, (percent - 90) / 10);
};
