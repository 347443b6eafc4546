/** Moves the fill out of sight. */
export const HIDDEN = -1000;

/**
 * The fill's horizontal offset for a percentage: 0 when it covers the whole track. It grows from `start`, the right edge
 * of the icon that lies over the track's beginning.
 */
export const getReactiveValue = (progress: number | string | null | undefined, trackWidth: number, start = 0) => {
  const percent = Math.max(0, Math.min(100, Number(progress)));
  if (!progress || !trackWidth || Number.isNaN(percent)) return HIDDEN;
  // Next to the icon's outline, even an empty fill would show.
  return percent === 0 ? -trackWidth : ((trackWidth - start) * (percent - 100)) / 100;
};
