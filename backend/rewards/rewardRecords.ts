import { NO_EXPIRY_DATE_STRING } from '#/shared/rewardCenterConstants';

// Defaults for the fields that an entry set from the console may omit.

type Entry<Usual, Needed extends keyof Usual> = Pick<Usual, Needed> & Partial<Usual>;

const DEFAULT_PICTURE = 'ui/default_reward_tile.jpg';

export const usualCategory = {
  rc_id: '',
  cat_name: '',
  cat_desc: '',
  title_image: DEFAULT_PICTURE,
  cat_icon: 'icons/shop.png',
};
export type CategoryEntry = Entry<typeof usualCategory, 'rc_id' | 'cat_name'>;

const usualOffer = {
  rid: '',
  rname: '',
  cat_name: '',
  rewardtype: '',
  lpts: 0,
  /** Coins, seconds in the VIP room, or a voucher's cents. */
  amount: 0,
  subtitle: '',
  rdesc: '',
  terms: '',
  ribbontype: undefined as string | undefined,
  /** 0 is no limit. */
  maxperplayer: 0,
  maxredemption: 0,
  /** How long a voucher lasts; 0 is for ever. */
  validDays: 0,
  properties: undefined as { property_id: string | number; property_name: string }[] | undefined,
  thumb: DEFAULT_PICTURE,
  img1: DEFAULT_PICTURE,
  img2: '',
  img3: '',
};
export type OfferEntry = Entry<typeof usualOffer, 'rid' | 'rname' | 'cat_name' | 'rewardtype' | 'lpts' | 'amount'>;
export type Offer = typeof usualOffer;

export const toOffer = (entry: OfferEntry): Offer => ({
  ...usualOffer,
  ...entry,
  rid: `${entry.rid as string | number}`,
});

const usualRedemption = {
  rpid: '',
  rid: '',
  desc: '',
  state: 'active',
  /** In cents. */
  amountLeft: 0,
  /** Only vouchers have one. */
  code: '',
  date: '',
  expiryDate: NO_EXPIRY_DATE_STRING,
  terms: '',
};
export type RedemptionEntry = Entry<typeof usualRedemption, 'rpid' | 'desc'>;

/** "2025-03-05" */
export const dayOf = (time: number) => new Date(time).toISOString().slice(0, 10);

export const toRedemption = (entry: RedemptionEntry, now: number) => {
  const redemption = { ...usualRedemption, date: dayOf(now), ...entry };
  const isOver = redemption.state === 'active' && Date.parse(redemption.expiryDate) < Date.parse(dayOf(now));
  return isOver ? { ...redemption, state: 'expired' } : redemption;
};

/** Ids that the console sets may be numbers. */
export const isSameId = (one: string | number | undefined, other: string | number | undefined) =>
  String(one) === String(other);
