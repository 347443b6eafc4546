import { editionName, type EditionName } from '../editions';
import { corvast } from './corvast';
import { dmu } from './dmu';
import { kez } from './kez';
import { plix } from './plix';
import { quilborne } from './quilborne';
import { tolve } from './tolve';
import { vo } from './vo';

const LOGOS: Record<EditionName, () => string> = { corvast, tolve, kez, dmu, plix, vo, quilborne };

/** The mark of the operator, about 230 by 140 units around 0, 0. */
export const logo = () => LOGOS[editionName()]();
