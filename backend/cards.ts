import { casinoIdStatus } from '#/shared/constants';
import type { Backend } from './backend';
import type { Player } from './player';

export const FIRST_TIER = 'Bronze';

/** The same for an unknown number and a wrong secret, so that card numbers cannot be enumerated. */
export const NO_SUCH_CARD = 'We could not find a card with these details.';

export const findCard = ({ settings }: Backend, number: string) =>
  settings.cards.find((card) => card.number === number);

export const findHouse = ({ settings }: Backend, id: unknown) =>
  settings.property.properties.find(({ propertyId }) => propertyId === Number(id));

/** Links a card; a player's first one brings the bonus. */
export const giveCard = ({ settings }: Backend, player: Player, { number, tier, propertyId }: Player['card']) => {
  if (!player.hasCardLinkBonus) player.coins += settings.cardLinkBonus;
  player.hasCardLinkBonus = true;
  player.card = { number, tier, propertyId };
  player.status = casinoIdStatus.PHYSICALLY_VERIFIED;
};
