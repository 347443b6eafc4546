/*
 * Builds the default categories and offers of the reward center, which the reward settings take
 * over. An offer belongs to a category through an equal `cat_name`, so both lists draw the name
 * from the same constants. Shared presets supply the terms and the reward type, and the type
 * decides how `redeem` pays out and how it reads `amount`. Both lists get their ids from their
 * order when the module loads.
 */
import { PURCHASE_TYPE } from '#/shared/constants';
import { REWARD_CENTER_CATEGORY_TYPE as NAMES } from '#/shared/rewardCenterConstants';
import type { CategoryEntry, OfferEntry } from './rewardRecords';

/**
 * Used by a category and by its offers alike; a name changed in just one of the two places would
 * separate them.
 */
const DINING = 'Dining';
const FREE_PLAY = 'Free Play';
const SHOP = 'Shop';

/**
 * The second column names both pictures: "high-limit" gives "categories/high-limit.jpg" and
 * "icons/high-limit.png". Ids count from "1", so moving a row changes the ids of the rows after
 * it.
 */
export const CATEGORIES: CategoryEntry[] = [
  [NAMES.HOTEL, 'hotel', 'Suites and spa days'],
  [DINING, 'dining', 'Our best tables'],
  [NAMES.ENTERTAINMENT, 'entertainment', 'Seats for big nights'],
  [NAMES.COINS, 'coins', 'Keep on spinning'],
  [NAMES.HIGH_LIMIT, 'high-limit', 'Into the VIP room'],
  [FREE_PLAY, 'free-play', 'Play on the house'],
  [SHOP, 'shop', 'Gifts to take home'],
].map(([name = '', picture, words], index) => ({
  rc_id: String(index + 1),
  cat_name: name,
  cat_desc: words,
  title_image: `categories/${picture}.jpg`,
  cat_icon: `icons/${picture}.png`,
}));

/**
 * For these offers `amount` is in cents: 32,000 is a voucher of $320.00. The 90 days count from
 * the redemption, and an entry can override them, as the gift card does with 0 for no expiry.
 */
const AT_THE_HOUSE = {
  rewardtype: 'voucher',
  validDays: 90,
  terms: 'Show the barcode and a photo ID at the house. Subject to availability.\nNot transferable, no cash value.',
};
/**
 * A non-empty `properties` list has an effect beyond display: `findObstacle` then demands a linked
 * loyalty card.
 */
const BOOKED = { ...AT_THE_HOUSE, properties: [{ property_id: 2, property_name: 'Riverside' }] };
/**
 * Here `amount` is the number of coins added to the balance.
 */
const COINS = { cat_name: NAMES.COINS, rewardtype: PURCHASE_TYPE.COINS, terms: 'Coins have no cash value.' };
/**
 * Here `amount` is in seconds, so a day is 24 * 3600 = 86,400. `give` converts it to milliseconds.
 */
const VIP = {
  cat_name: NAMES.HIGH_LIMIT,
  rewardtype: PURCHASE_TYPE.VIP_ROOM_ACCESS,
  rdesc: 'Hand-picked games and the highest bets, behind the velvet rope.',
  terms: 'The time starts at once, and is added to a pass that is running.',
};

/**
 * Derives the three picture names from one word. The entry is spread last, so it could replace any
 * of them. `rid` is left out of the type because the list below assigns it.
 */
const offer = (picture: string, entry: Omit<OfferEntry, 'rid'>) => ({
  thumb: `${picture}.jpg`,
  img1: `${picture}-1.jpg`,
  img2: `${picture}-2.jpg`,
  ...entry,
});

/**
 * Ids are positions, "1" for the suite and "12" for the gift card. Add new offers at the end:
 * redemptions store the `rid`, and limits are counted by it, so an insertion in the middle would
 * book old redemptions to other offers. Omitted limits become 0, which means unlimited.
 */
export const OFFERS: OfferEntry[] = [
  offer('hotel', {
    ...BOOKED,
    cat_name: NAMES.HOTEL,
    rname: 'A night in a suite',
    subtitle: 'For two, with breakfast',
    rdesc: 'A king-size bed high above the lights of the city, the rooftop pool and a late check-out.',
    lpts: 25_000,
    amount: 32_000,
    ribbontype: 'FEATURED',
  }),
  offer('spa', {
    ...AT_THE_HOUSE,
    cat_name: NAMES.HOTEL,
    rname: 'A day at the spa',
    subtitle: 'With a hot-stone massage',
    rdesc: 'Warm pools, candlelight and an hour in the best hands of the house.',
    lpts: 9000,
    amount: 12_000,
    ribbontype: 'NEW',
  }),
  offer('dinner', {
    ...BOOKED,
    cat_name: DINING,
    rname: 'Dinner for two',
    subtitle: 'Three courses and wine',
    rdesc: "The chef's menu at a table by the window.",
    lpts: 12_000,
    amount: 15_000,
    ribbontype: 'LIMITED',
    maxperplayer: 3,
    maxredemption: 200,
  }),
  offer('cocktails', {
    ...AT_THE_HOUSE,
    cat_name: DINING,
    rname: 'Two cocktails',
    subtitle: 'At the sky bar',
    rdesc: 'Any two from the list, mixed while the sun goes down.',
    lpts: 2500,
    amount: 3000,
    ribbontype: 'HOT',
  }),
  offer('show', {
    ...AT_THE_HOUSE,
    cat_name: NAMES.ENTERTAINMENT,
    rname: 'Two show tickets',
    subtitle: 'The evening of your choice',
    rdesc: 'Live music on the big stage, from seats in the stalls.',
    lpts: 8000,
    amount: 11_000,
    ribbontype: 'HOT',
  }),
  offer('gala', {
    ...AT_THE_HOUSE,
    cat_name: NAMES.ENTERTAINMENT,
    rname: 'Fireworks gala',
    subtitle: 'On the roof terrace',
    rdesc: 'The party of the year, with champagne at midnight.',
    lpts: 30_000,
    amount: 40_000,
    ribbontype: 'SOLD_OUT',
  }),
  offer('coins-100k', {
    ...COINS,
    rname: '100,000 coins',
    rdesc: 'Yours to play at once.',
    lpts: 500,
    amount: 100_000,
  }),
  offer('coins-1m', {
    ...COINS,
    rname: '1,000,000 coins',
    subtitle: 'Our best rate',
    rdesc: 'A chest full, yours to play at once.',
    lpts: 4000,
    amount: 1_000_000,
    ribbontype: 'HOT',
  }),
  offer('vip-pass', { ...VIP, rname: 'VIP room for a day', lpts: 1500, amount: 24 * 3600, ribbontype: 'EXCLUSIVE' }),
  offer('free-play', {
    ...AT_THE_HOUSE,
    cat_name: FREE_PLAY,
    rname: '$25 free play',
    subtitle: 'On the casino floor',
    rdesc: 'Scan the voucher at any machine of the house and play.',
    lpts: 5000,
    amount: 2500,
  }),
  offer('jacket', {
    ...AT_THE_HOUSE,
    cat_name: SHOP,
    rname: 'Club jacket',
    subtitle: 'For members only',
    rdesc: 'Wool with leather sleeves and an embroidered star. Collect your size at the boutique.',
    lpts: 15_000,
    amount: 18_000,
    ribbontype: 'EXCLUSIVE',
    maxperplayer: 1,
  }),
  offer('gift-card', {
    ...AT_THE_HOUSE,
    cat_name: SHOP,
    rname: '$50 gift card',
    subtitle: 'For every shop of the house',
    rdesc: 'Spend it all at once or a little at a time.',
    lpts: 10_000,
    amount: 5000,
    validDays: 0,
  }),
].map((entry, index) => Object.assign(entry, { rid: String(index + 1) }));
