import Bronze from '@edition/images/CARD_BRONZE.png';
import Diamond from '@edition/images/CARD_DIAMOND.png';
import Elite from '@edition/images/CARD_ELITE.png';
import Gold from '@edition/images/CARD_GOLD.png';
import Platinum from '@edition/images/CARD_PLATINUM.png';
import Premier from '@edition/images/CARD_PREMIER.png';
import Silver from '@edition/images/CARD_SILVER.png';
import TRELK from '@edition/images/CARD_TRELK.png';
import type { PictureSource } from '#/components/image/Picture';

/** The loyalty card of each member level. */
export const tierCards = new Map<string, PictureSource>(
  Object.entries({ Bronze, Silver, Gold, Platinum, Diamond, Premier, Elite, TRELK }),
);
