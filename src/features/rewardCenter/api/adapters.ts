/*
 * Reshapes the reward center's server replies into the types that the screens use. The functions
 * are pure apart from reading texts, and do not check a reply's shape beyond a few fallbacks, so a
 * malformed one can make them throw. Collections may arrive as a list or as a keyed record, and
 * Object.values reads both alike. Picture paths come without a host and are joined to the base URL
 * that the caller passes.
 */
import { getText } from '#/services/texts/getText';
import { BOOLEANS } from '#/shared/constants';
import { NO_EXPIRY_DATE_STRING } from '#/shared/rewardCenterConstants';
import { formatHistoryDate, formatLoyaltyExpiry } from './dates';
import type {
  Collection,
  OfferDetails,
  OfferHistoryDetails,
  OfferHistoryItem,
  OfferLimits,
  RewardCenterData,
  RewardProfile,
} from './types';

/**
 * The profile as it is sent: several flags are texts compared with BOOLEANS.YES, and one may be
 * either a text or a real boolean.
 */
type WireProfile = Pick<
  RewardProfile,
  'name' | 'playerProfileInfo' | 'displayRewardLoyaltyScreen' | 'displayFreePlayBalance'
> & {
  loyaltyExpiryDate?: string | null;
  linkedCasinoId?: string;
  enableOrderCard?: string;
  displayRewardProfileScreen?: string | boolean;
  displayRewardHistoryScreen?: boolean | null;
};

export type InitRewardsReply = {
  assetsPackageId: string;
  otpExpired: boolean;
  offers: Collection<
    OfferLimits & Record<'rid' | 'thumb' | 'cat_name' | 'rname' | 'rewardtype', string> & { lpts: number }
  >;
  filterList: Collection<Record<'rc_id' | 'cat_name' | 'title_image' | 'cat_desc', string>>;
  profile?: Collection<WireProfile>;
};

/**
 * A missing flag becomes false, with one exception: the history screen is shown unless the server
 * explicitly sends false. An expiry date that is absent or unreadable also becomes false.
 */
const toProfile = (profile: WireProfile = {}): RewardProfile => ({
  name: profile.name,
  playerProfileInfo: profile.playerProfileInfo,
  loyaltyExpiryDate: formatLoyaltyExpiry(profile.loyaltyExpiryDate),
  linkedCasinoId: profile.linkedCasinoId === BOOLEANS.YES,
  enableOrderCard: profile.enableOrderCard === BOOLEANS.YES,
  displayRewardProfileScreen:
    profile.displayRewardProfileScreen === BOOLEANS.YES || profile.displayRewardProfileScreen === true,
  displayRewardHistoryScreen: profile.displayRewardHistoryScreen ?? true,
  displayRewardLoyaltyScreen: profile.displayRewardLoyaltyScreen,
  displayFreePlayBalance: profile.displayFreePlayBalance,
});

/**
 * Only the first profile of the collection counts; with none, toProfile falls back to its empty
 * default. Offers with numeric keys come out in ascending key order, whatever their order in the
 * reply. Missing limits become 0, which stands for no limit.
 */
export const postRewardCenterAdapter = ({ profile = {}, ...reply }: InitRewardsReply): RewardCenterData => ({
  profile: toProfile(Object.values(profile)[0]),
  offers: Object.values(reply.offers).map((offer) => ({
    offerId: offer.rid,
    offerImage: offer.thumb,
    categoryType: offer.cat_name,
    rewardName: offer.rname,
    rewardType: offer.rewardtype,
    loyaltyPoints: offer.lpts,
    ribbontype: offer.ribbontype,
    remainingredeems: offer.remainingredeems,
    maxperplayer: offer.maxperplayer ?? 0,
    maxredemption: offer.maxredemption ?? 0,
  })),
  categories: Object.values(reply.filterList).map((category) => ({
    categoryId: category.rc_id,
    categoryName: category.cat_name,
    categoryType: category.cat_name,
    categoryImage: category.title_image,
    categoryDescription: category.cat_desc,
  })),
  otpExpired: reply.otpExpired,
  assetsPackageId: reply.assetsPackageId,
});

export const postOfferDetailAdapter = (reply: { offerDetails: Omit<OfferDetails, 'images'> }, baseUrl: string) => {
  const { img1, img2, img3 } = reply.offerDetails;
  // Empty paths are removed before the prefix is added, since a prefixed empty path would pass the
  // filter. With base "x/", the paths "a", "" and "c" give "x/a" and "x/c".
  const images = [img1, img2, img3].filter(Boolean).map((path) => `${baseUrl}${path}`);
  return { ...reply, offerDetails: { ...reply.offerDetails, images } };
};

export const postRewardCenterHistoryAdapter = (reply: unknown, baseUrl: string): OfferHistoryItem[] => {
  // A reply that is no object means an empty history. Null needs its own test because its typeof
  // is also "object".
  if (typeof reply !== 'object' || reply === null) return [];
  const toItem = (item: OfferHistoryItem) => ({
    ...item,
    cat_icon: baseUrl + item.cat_icon,
    date: formatHistoryDate(item.date),
  });
  return Object.values(reply as Collection<OfferHistoryItem>).map(toItem);
};

/**
 * Only an exact match with the constant counts as "no expiry"; anything else is printed as it
 * came, without being read as a date.
 */
const expiryLine = (date: string) =>
  date === NO_EXPIRY_DATE_STRING ? getText('NO_EXPIRY_DATE') : `${getText('EXPIRES_ON')}: ${date}`;

/**
 * The pattern tries the two-character line end first, so "A\r\nB" becomes "A<br><br>B" with a
 * single break. Missing terms become an empty text, and a missing expiry date stays undefined.
 */
export const postRewardOfferHistoryDetailsAdapter = (
  reply: Omit<OfferHistoryDetails, 'terms'> & { terms?: string | null },
): OfferHistoryDetails => ({
  ...reply,
  expiryDate: reply.expiryDate ? expiryLine(reply.expiryDate) : undefined,
  terms: (reply.terms ?? '').replaceAll(/\r\n|\r|\n/g, '<br><br>'),
});
