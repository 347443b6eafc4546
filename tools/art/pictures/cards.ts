// Loyalty cards, and what invites players to link theirs.
import { roundButton } from '../controls/roundButton';
import { glint } from '../core/light';
import type { Picture, Pictures } from '../core/picture';
import { at } from '../core/shapes';
import { memberCard, type TierName } from '../objects/memberCard';
import { token } from '../objects/token';
import { halo } from './poster';

const CARD = { width: 260, height: 172 };

const card = (tier: TierName): Picture => ({ ...CARD, scale: 1.5, draw: () => memberCard(tier) });

const centred = (tier: TierName) => at(-130, -82, memberCard(tier));

/** Three cards, spread like a hand. */
const hand = () =>
  at(-92, 16, centred('silver'), { scale: 0.84, turn: -14 }) +
  at(92, 16, centred('diamond'), { scale: 0.84, turn: 14 }) +
  centred('gold');

/** A card that is not linked yet: it asks for a tap. */
const unlinked: Picture = {
  width: 400,
  height: 200,
  scale: 1.6,
  draw: () =>
    at(200, 98, hand(), { scale: 0.94 }) + at(306, 152, roundButton({ size: 70, sign: 'plus', tone: 'green' })),
};

const points: Picture = {
  width: 460,
  height: 230,
  scale: 2,
  draw: () =>
    at(230, 112, halo(225, 0.5)) +
    at(230, 104, hand()) +
    at(96, 172, token({ size: 74 })) +
    at(362, 176, token({ size: 62 })) +
    at(318, 196, token({ size: 40 })) +
    at(52, 60, glint(12)) +
    at(408, 52, glint(10)),
};

export const cards: Pictures = {
  'CARD_BRONZE.png': card('bronze'),
  'CARD_SILVER.png': card('silver'),
  'CARD_GOLD.png': card('gold'),
  'CARD_PLATINUM.png': card('platinum'),
  'CARD_DIAMOND.png': card('diamond'),
  'CARD_PREMIER.png': card('premier'),
  'CARD_ELITE.png': card('elite'),
  'CARD_TRELK.png': card('trelk'),
  'QRB_Cards.png': unlinked,
  'Rewards_Center_Assets/QRB_Cards.png': unlinked,
  'Points_Cards.png': points,
};
