import { edition, editionName, type EditionName } from '../editions';
import { dicePair } from '../objects/dicePair';
import { lightning } from '../objects/lightning';
import { playingCards } from '../objects/playingCards';
import { candyBlock } from './candyBlock';
import { chart } from './chart';
import { compass } from './compass';
import { crest } from './crest';
import { fanJewel } from './fanJewel';
import { sunflower } from './sunflower';
import { wingedCoin } from './wings';

/** Two objects that represent each casino where its name is not shown, the more distinctive one first. */
const MOTIFS: Record<EditionName, readonly [() => string, () => string]> = {
  dmu: [crest, playingCards],
  corvast: [wingedCoin, dicePair],
  tolve: [sunflower, playingCards],
  kez: [lightning, dicePair],
  plix: [() => candyBlock('star', 'pink'), () => candyBlock('heart', 'green')],
  vo: [fanJewel, playingCards],
  quilborne: [compass, chart],
};

export const motif = (which: 0 | 1 = 0) => MOTIFS[editionName()][which]();

export const motifColours = () => edition().room.sparks;
