/** Rounds a progress down. Twelve shares of 100 / 12 add up to 99.99999999999999, so six decimals count and no more. */
export const wholePercent = (progress: number) => Math.floor(Math.round(progress * 1e6) / 1e6);
