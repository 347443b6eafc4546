/*
 * Builds the shop reply for one player: coin rows with their sale and promo amounts, VIP passes,
 * and a message about the code. On the way it adds the rows, with the percentages they carry, and
 * the passes to the player's record, from which a later payment is granted. One `now` serves the
 * whole call, so what is shown and what is recorded rest on the same sale.
 */
import { CurrencyPackageItemKeys as Keys, CurrencyPackagesResponseKeys } from '#/services/http/shopResponseKeys';
import { byIndex } from '../envelope';
import type { Player } from '../player';
import type { Settings } from '../settings';
import { boosted, findPromo, isSaleOn, salePercent } from './boosts';
import { isFree } from './buyableItems';
import { withShown } from './withShown';

const coinsGroup = (settings: Settings, player: Player, code: string | undefined, now: number) => {
  const { coinPackages } = settings;
  const promo = findPromo(settings, player, code);
  // An unknown or used code gives a boost of 0, so the promo amounts below equal those without a
  // code.
  const [isSale, sale, boost] = [isSaleOn(settings, now), salePercent(settings, now), promo?.percent ?? 0];
  const rateOf = ({ coins, price }: (typeof coinPackages)[number]) => coins / Number(price);
  // The worst rate is the base of the percentages. 500,000 coins for 4.99 are about 100,200 per
  // unit of price and 1,100,000 for 9.99 about 110,110, so the second row shows 10.
  const lowestRate = Math.min(...coinPackages.map(rateOf));
  const items = coinPackages.map((item, order) => ({
    [Keys.NAME]: item.name,
    [Keys.CORNER_FLAG]: item.flag,
    [Keys.IMAGE]: item.image,
    [Keys.PERCENT_BOOST]: Math.round((rateOf(item) / lowestRate - 1) * 100),
    [Keys.ORIGINAL_PRICE]: item.price,
    [Keys.PRICE]: item.price,
    [Keys.AMOUNT]: boosted(item.coins, sale),
    [Keys.ORIGINAL_AMOUNT]: item.coins,
    [Keys.ALT_AMOUNT]: item.coins,
    [Keys.BONUS_LOYALTY_AMOUNT]: item.loyalty,
    [Keys.CURRENCY_ITEM_ID]: item.id,
    [Keys.MOBILE_PRODUCT_IAP_ID]: item.sku,
    [Keys.ORDER]: order,
    [Keys.IS_SALE]: isSale,
    [Keys.PROMO_BOOSTED_VALUE]: boosted(item.coins, boost),
    [Keys.AMOUNT_INCLUDING_SALE_AND_PROMO]: boosted(item.coins, sale + boost),
  }));
  // The order of the spreads matters: a code first gets the refusal, which a valid promo then
  // overwrites. The time left is rounded up, so a running sale doesn't show 0 seconds.
  return {
    items: byIndex(items),
    sale: isSale,
    sale_percentage: sale,
    ...(isSale && { sale_background_image: 'shop-sale.jpg' }),
    ...(isSale && settings.sale.endsAt > 0 && { time_left: Math.ceil((settings.sale.endsAt - now) / 1000) }),
    ...(code && { promo_applied: 'no', message: 'This promo code is not valid, or has been used.' }),
    ...(promo && {
      promo_applied: 'yes',
      promo_percentage: boost,
      message: promo.message ?? `Your next coin package comes with ${boost}% extra!`,
    }),
  };
};

/** The shop as this player sees it, with the promo code of their link. Records what the player was shown. */
export const packageList = (settings: Settings, player: Player, code: string | undefined, now: number) => {
  const sale = salePercent(settings, now);
  const promo = findPromo(settings, player, code);
  // The percentages are part of the row, so a new sale or code makes it differ from the last one
  // recorded, and `withShown` adds it again.
  const rows = settings.coinPackages.map((item) => ({
    ...item,
    sale,
    ...(code && promo && { promo: { code, percent: promo.percent } }),
  }));
  player.shownPackages = withShown(player.shownPackages, rows, now);
  player.shownPasses = withShown(player.shownPasses, settings.vipPasses, now);
  const passes = settings.vipPasses
    .filter((pass) => !isFree(pass) || !player.hasHadFreePass)
    .map((pass) => ({
      item_id: pass.id,
      sku: pass.sku,
      price: pass.price,
      is_free: isFree(pass),
      duration_in_seconds: pass.seconds,
      bonus_loyalty_points: pass.loyalty,
    }));
  return {
    [CurrencyPackagesResponseKeys.NEWS_LIST]: {},
    [CurrencyPackagesResponseKeys.PACKAGE_LIST]: {
      coins: coinsGroup(settings, player, code, now),
      vip_room_access: { items: byIndex(passes) },
    },
    [CurrencyPackagesResponseKeys.PAYMENT_PROVIDER]: 'store',
  };
};
