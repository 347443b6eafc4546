/** A record or a list, of which only the values count. */
export type Collection<Entry> = Record<string, Entry> | Entry[];

export type ProfileBalance = {
  name?: string;
  displayName?: string;
  currency?: string;
  balance?: string | number | null;
};

/**
 * Built by toProfile, which turns the server's text flags into booleans. Without a profile in the
 * reply, the required flags are false except displayRewardHistoryScreen, which is then true.
 */
export type RewardProfile = {
  name?: string;
  /**
   * Passed on as the server sent it, so each level may be missing and the balances may be null.
   */
  playerProfileInfo?: { memberLevel?: string; balances?: Collection<ProfileBalance> | null } | null;
  /** "05 Mar 2025" */
  loyaltyExpiryDate: string | false;
  linkedCasinoId: boolean;
  enableOrderCard: boolean;
  displayRewardProfileScreen: boolean;
  displayRewardHistoryScreen: boolean;
  displayRewardLoyaltyScreen?: boolean;
  displayFreePlayBalance?: boolean;
};

/**
 * The amounts may be numbers or texts such as "2", so convert them before calculating. A maximum
 * of 0 means that this limit does not apply.
 */
export type OfferLimits = {
  ribbontype?: string;
  remainingredeems?: number | string | null;
  maxperplayer?: number | string | null;
  maxredemption?: number | string | null;
};

/**
 * The adapter replaces missing maximums by 0, but leaves ribbontype and remainingredeems as they
 * came.
 */
export type RewardCenterOffer = OfferLimits & {
  offerId: string;
  offerImage: string;
  categoryType: string;
  rewardName: string;
  rewardType: string;
  loyaltyPoints: number;
};

export type RewardCenterCategory = {
  categoryId: string;
  categoryName: string;
  /**
   * Filled from the same server field as categoryName; an offer's categoryType comes from a field
   * of that name in its own record.
   */
  categoryType: string;
  categoryImage: string;
  categoryDescription: string;
};

export type RewardCenterData = {
  profile: RewardProfile;
  offers: RewardCenterOffer[];
  categories: RewardCenterCategory[];
  /** The player must confirm by one-time password before redeeming. */
  otpExpired: boolean;
  /**
   * Names the asset package that is loaded after the reward center, if the caller asked for it.
   */
  assetsPackageId: string;
};

/**
 * Keeps the server's field names. The adapter adds only images.
 */
export type OfferDetails = OfferLimits & {
  r_id: string;
  rewardname: string;
  subtitle?: string;
  rdesc?: string;
  pointsneeded: number;
  amount?: number;
  terms?: string | null;
  rewardtype: string;
  /** The properties where the reward can be used. */
  properties?: Collection<{ property_name: string; property_id?: string | number }> | null;
  /**
   * The three paths are as sent, without the base URL; use images for display, which holds zero to
   * three complete addresses.
   */
  img1?: string;
  img2?: string;
  img3?: string;
  images: string[];
};

export type PurchaseReply = { success: boolean; msg?: string; message?: string; error?: string };

/**
 * The adapter has already put the base URL before cat_icon and rewritten a readable date as
 * "05/03/2025"; an unreadable date is still the server's text.
 */
export type OfferHistoryItem = {
  rpid: string;
  cat_icon: string;
  desc: string;
  state: string;
  date: string;
  /** In cents. */
  amountLeft?: number;
  showDetailsButton?: unknown;
};

export type OfferHistoryDetails = {
  rewardname: string;
  subtitle?: string;
  barcodeImageURL?: string;
  showBarcode?: boolean;
  redeemDate?: string;
  /**
   * A finished line for display, with its label, and not a date to calculate with. It is undefined
   * if the server sent none.
   */
  expiryDate?: string;
  /**
   * Line breaks are already <br><br> markup, so the text must be shown by something that renders
   * HTML.
   */
  terms: string;
};
