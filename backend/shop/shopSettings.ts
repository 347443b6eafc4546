import type { Shown } from './withShown';

const coinPackage = (size: number, name: string, price: string, coins: number, loyalty: number, flag = '') => ({
  id: `coins-${size}`,
  name,
  sku: `coins_${size}`,
  price,
  coins,
  loyalty,
  image: `coins-${size}.png`,
  /** "", "popular", "best deal" or "amazing". */
  flag,
});

const vipPass = (name: string, price: string, hours: number, loyalty: number) => ({
  id: `vip-${name}`,
  sku: `vip_${name}`,
  price,
  seconds: hours * 3600,
  loyalty,
});

export const newShopSettings = () => ({
  /** The shop's coin rows, in order. */
  coinPackages: [
    coinPackage(1, 'Handful of Coins', '4.99', 500_000, 50),
    coinPackage(2, 'Stack of Coins', '9.99', 1_100_000, 110, 'popular'),
    coinPackage(3, 'Pile of Coins', '19.99', 2_400_000, 240),
    coinPackage(4, 'Heap of Coins', '29.99', 3_900_000, 390, 'best deal'),
    coinPackage(5, 'Mountain of Coins', '49.99', 7_500_000, 750),
    coinPackage(6, 'Fortune of Coins', '99.99', 20_000_000, 2000, 'amazing'),
  ],
  /** The VIP tiles. The price "0" is free. */
  vipPasses: [
    vipPass('day', '1.99', 24, 20),
    vipPass('week', '6.99', 7 * 24, 70),
    vipPass('month', '19.99', 30 * 24, 200),
    vipPass('free', '0', 1, 0),
  ],
  /** Each boosts one coin package for each player. */
  promoCodes: {} as Record<string, { percent: number; message?: string }>,
  /** What `isSale` gives. With `endsAt` 0 it has no end. */
  sale: { percent: 50, endsAt: 0 },
  /** The simulated store. `answer`: "ask", "pay", "cancel", "pending", "error", "reject" or "payUnheard". */
  store: { answer: 'ask', failsFinish: false, isReachable: true },
});

type CoinRow = ReturnType<typeof coinPackage> & {
  /** The percentages of the sale and of the promo code that the row was sent with. */
  sale?: number;
  promo?: { code: string; percent: number };
};

/** The shop's part of a player's record. */
export const newShopRecord = () => ({
  /** Saved in the same write as the coins, so that a crash cannot make a token pay twice. */
  grantedTokens: [] as string[],
  usedPromoCodes: [] as string[],
  /** Limited-time offers, by id. */
  boughtOffers: [] as string[],
  /** What the app was sent. It sells these also after the operator has changed or removed them. */
  shownPackages: [] as Shown<CoinRow>[],
  shownPasses: [] as Shown<ReturnType<typeof vipPass>>[],
  shownOffers: [] as Shown<{ id: string; iosSku: string; androidSku: string; coins: number; loyalty: number }>[],
  hasHadFreePass: false,
});
