import type { PlayerCall } from '../router';
import type { Player } from '../player';
import type { Settings } from '../settings';
import { boosted, findPromo, salePercent } from './boosts';
import { mailOffers } from './mailOffers';
import { shownAt } from './withShown';

/** Something that a player can pay for in the device's store. */
export type BuyableItem = {
  /** The `cpil_id` that the app sends. */
  id: string | number;
  skus: readonly (string | undefined)[];
  /** Gives it to the player. Called once for each payment. */
  grant: () => void;
};

/** The request that confirms a purchase. `settings` are those of `paidAt`, the time of the payment. */
export type Order = PlayerCall & { settings: Settings; paidAt: number; now: number };

const pay = (player: Player, { coins = 0, loyalty }: { coins?: number; loyalty: number }) => {
  player.coins += coins;
  player.loyalty += loyalty;
};

/** A new pass extends the running one. */
export const givePass = (player: Player, pass: Settings['vipPasses'][number], now: number) => {
  player.vipUntil = Math.max(player.vipUntil, now) + pass.seconds * 1000;
  pay(player, pass);
};

export const isFree = ({ price }: { price: string }) => Number(price) === 0;

const coinPackages = ({ settings, player, fields: { promocode = '' }, paidAt }: Order): BuyableItem[] => {
  const rows: Player['shownPackages'] = [...shownAt(player.shownPackages, paidAt), ...settings.coinPackages];
  return rows.map(({ id, sku, coins, loyalty, sale = salePercent(settings, paidAt), promo: shown }) => ({
    id,
    skus: [sku],
    grant() {
      const isShown = shown?.code === promocode && !player.usedPromoCodes.includes(promocode);
      const promo = isShown ? shown : findPromo(settings, player, promocode);
      if (promo) player.usedPromoCodes.push(promocode);
      pay(player, { coins: boosted(coins, sale + (promo?.percent ?? 0)), loyalty });
    },
  }));
};

const vipPasses = ({ settings, player, now, paidAt }: Order): BuyableItem[] =>
  [...shownAt(player.shownPasses, paidAt), ...settings.vipPasses].map((pass) => ({
    id: pass.id,
    skus: [pass.sku],
    grant: () => givePass(player, pass, now),
  }));

const offers = ({ settings: { outOfCoinsOffer, limitedTimeOffer }, player, paidAt }: Order): BuyableItem[] =>
  [...shownAt(player.shownOffers, paidAt), outOfCoinsOffer, ...(limitedTimeOffer ? [limitedTimeOffer] : [])].map(
    (offer) => ({
      id: offer.id,
      skus: [offer.iosSku, offer.androidSku],
      grant() {
        if (offer.id !== outOfCoinsOffer.id) player.boughtOffers.push(offer.id);
        pay(player, offer);
      },
    }),
  );

/**
 * Every kind of item sold through the store. The first item with the right id and SKU is granted, so each lists what the
 * player was shown before what is sold now.
 */
const SOURCES: ((order: Order) => BuyableItem[])[] = [coinPackages, vipPasses, offers, mailOffers];

export const findBuyableItem = (order: Order, sku: string, id: unknown) =>
  SOURCES.flatMap((source) => source(order)).find((item) => String(item.id) === String(id) && item.skus.includes(sku));
