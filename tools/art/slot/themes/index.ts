import { dragonLanternsSlot } from './dragonLanterns/theme';
import { pearlHollowSlot } from './pearlHollow/theme';
import { prickleCountySlot } from './prickleCounty/theme';
import { wispManorSlot } from './wispManor/theme';

/** Games with their own symbols, by the key of their icon. */
export const SLOT_THEMES = {
  pearlHollow: pearlHollowSlot,
  dragonLanterns: dragonLanternsSlot,
  wispManor: wispManorSlot,
  prickleCounty: prickleCountySlot,
};
