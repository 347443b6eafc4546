/** As the server writes it: a text may have separators. `formatAmount` draws it. */
type Amount = string | number | null;

type Sold = {
  /** The back-end's id, by which it grants what has been paid. */
  id: string | number;
  /** The product id in this device's store. */
  sku: string;
  /** In dollars, as the server writes it: "9.90" keeps its zero. */
  price: string | number;
};

/** A coin row of the shop. */
export type CoinPackage = Sold & {
  kind: 'coinPackage';
  name?: string | null;
  /** File name. */
  image: string;
  /** "best deal", "popular" or "amazing". */
  ribbon: string;
  loyaltyPoints: number;
  /** Includes the sale, but not the player's promo code. */
  coins: number;
  coinsBeforeSale: number;
  coinsWithPromo: number;
  coinsWithSaleAndPromo: number;
  isOnSale: boolean;
  extraPercent: number;
  salePercent: number;
  promoPercent: number;
};

export type VipPass = Sold & {
  kind: 'vipPass';
  /** Claimed instead of bought. */
  isFree: boolean;
  seconds: number;
  loyaltyPoints: number;
};

/** Coins that are offered outside the shop. */
export type Offer = Sold & {
  kind: 'offer';
  name?: string | null;
  coins?: Amount;
  loyaltyPoints?: Amount;
  /** The inbox message that makes the offer. */
  messageId?: string | number;
};

export type LimitedTimeOffer = Offer & {
  /** In milliseconds since 1970. */
  endsAt: number;
};

/**
 * What the app sells. Made where a reply is read. An id, SKU or price that the server has left out is empty text. The
 * product is shown, but `startPurchase` takes no money for it without its id and SKU.
 */
export type Product = CoinPackage | VipPass | Offer;
