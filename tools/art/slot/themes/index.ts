import { cardRoomSlot } from './cardRoom/theme';
import { dragonLanternsSlot } from './dragonLanterns/theme';
import { pearlHollowSlot } from './pearlHollow/theme';
import { prickleCountySlot } from './prickleCounty/theme';
import { stadiumSlot } from './stadium/theme';
import { wispManorSlot } from './wispManor/theme';

/** Sets of symbols and scenery. One that belongs to a single game has the key of its icon. */
export const SLOT_THEMES = {
  pearlHollow: pearlHollowSlot,
  dragonLanterns: dragonLanternsSlot,
  wispManor: wispManorSlot,
  prickleCounty: prickleCountySlot,
  cardRoom: cardRoomSlot,
  stadium: stadiumSlot,
};
