/*
 * Writes the out-of-coins offer, the limited-time offer and the timed bonus in the form of a
 * reply, from the operator's settings and the player's state. Building either offer also changes
 * the player, whose record notes what was shown. Times here are in milliseconds and go out as
 * whole seconds.
 */
import { LTOPackageItemKeys, OOCPackageItemKeys, TimedBonusKeys } from '#/services/http/responseKeys';
import type { Player } from './player';
import type { Settings } from './settings';
import { withShown } from './shop/withShown';

type Offer = Player['shownOffers'][number];

/**
 * Copies the offer's id, store ids and amounts as they are now, without its name and price.
 */
const recordShown = (player: Player, { id, iosSku, androidSku, coins, loyalty }: Offer, now: number) => {
  player.shownOffers = withShown(player.shownOffers, [{ id, iosSku, androidSku, coins, loyalty }], now);
};

/** Offered to a player whose coins are used up. */
export const outOfCoinsOffer = ({ outOfCoinsOffer: offer }: Settings, player: Player, now: number) => {
  recordShown(player, offer, now);
  return {
    [OOCPackageItemKeys.NAME]: offer.name,
    [OOCPackageItemKeys.PRICE]: offer.price,
    [OOCPackageItemKeys.AMOUNT]: offer.coins,
    [OOCPackageItemKeys.BONUS_LOYALTY_AMOUNT]: offer.loyalty,
    [OOCPackageItemKeys.CURRENCY_ITEM_ID]: offer.id,
    [OOCPackageItemKeys.MOBILE_PRODUCT_IAP_ID_IOS]: offer.iosSku,
    [OOCPackageItemKeys.MOBILE_PRODUCT_IAP_ID_ANDROID]: offer.androidSku,
  };
};

/** The limited-time offer, while it lasts and the player has not bought it. */
export const limitedTimeOffer = ({ limitedTimeOffer: offer }: Settings, player: Player, now: number) => {
  // The check comes before the recording, so an offer that is over or already bought is not noted
  // as shown.
  if (!offer || offer.endsAt <= now || player.boughtOffers.includes(offer.id)) return undefined;
  recordShown(player, offer, now);
  return {
    [LTOPackageItemKeys.NAME]: offer.name,
    [LTOPackageItemKeys.TIME_LEFT_IN_SEC]: Math.ceil((offer.endsAt - now) / 1000),
    [LTOPackageItemKeys.PRICE]: offer.price,
    [LTOPackageItemKeys.AMOUNT]: offer.coins,
    [LTOPackageItemKeys.BONUS_LOYALTY_AMOUNT]: offer.loyalty,
    [LTOPackageItemKeys.CURRENCY_ITEM_ID]: offer.id,
    [LTOPackageItemKeys.MOBILE_PRODUCT_IAP_ID_IOS]: offer.iosSku,
    [LTOPackageItemKeys.MOBILE_PRODUCT_IAP_ID_ANDROID]: offer.androidSku,
  };
};

/**
 * Rounded up, so 1,500 ms left are sent as 2 and zero appears only once the bonus is due. A time
 * in the past also gives 0, not a negative number.
 */
export const timedBonus = ({ timedBonus: bonus }: Settings, { timedBonusAt }: Player, now: number) => ({
  [TimedBonusKeys.TIME_LEFT]: Math.max(0, Math.ceil((timedBonusAt - now) / 1000)),
  [TimedBonusKeys.CURRENT_INTERVAL]: bonus.everySeconds,
  [TimedBonusKeys.AMOUNT]: bonus.coins,
  [TimedBonusKeys.TYPE]: 'coins',
});
