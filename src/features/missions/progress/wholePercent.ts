/** Floors a progress, after rounding to six decimals: twelve shares of 100 / 12 add up to 99.99999999999999. */
export const wholePercent = (progress: number) => Math.floor(Math.round(progress * 1e6) / 1e6);
