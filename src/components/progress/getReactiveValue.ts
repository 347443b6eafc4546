/** Moves the fill out of sight. */
export const HIDDEN = -1000;

/** The fill's horizontal offset for a percentage: 0 when it covers the whole track. */
export const getReactiveValue = (progress: number | string | null | undefined, trackWidth: number) => {
  const percent = Math.max(0, Math.min(100, Number(progress)));
  return !progress || !trackWidth || Number.isNaN(percent) ? HIDDEN : (trackWidth * (percent - 100)) / 100;
};
