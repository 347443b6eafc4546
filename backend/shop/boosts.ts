/*
 * Works out what a running sale and a promo code add to a coin package, as percentages that
 * callers sum before `boosted` rounds once.
 */
import type { Player } from '../player';
import type { Settings } from '../settings';

/**
 * At the very moment of `endsAt` the sale is already over.
 */
export const isSaleOn = ({ isSale, sale }: Settings, now: number) => isSale && (!sale.endsAt || sale.endsAt > now);

export const salePercent = (settings: Settings, now: number) => (isSaleOn(settings, now) ? settings.sale.percent : 0);

/** The promotion behind a code, if this player can still use it. */
export const findPromo = ({ promoCodes }: Settings, { usedPromoCodes }: Player, code = '') =>
  Object.hasOwn(promoCodes, code) && !usedPromoCodes.includes(code) ? promoCodes[code] : undefined;

export const boosted = (coins: number, percent: number) => Math.round(coins * (1 + percent / 100));
