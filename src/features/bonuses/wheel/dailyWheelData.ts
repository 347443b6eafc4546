/*
 * Turns the server's wheel record into typed data for the screen. `toBonusInfo` renames the keys,
 * makes lists of the numbered objects and joins coins and loyalty points into one entry per day.
 * `getDailyWheelDataAdapter` then checks that today is one of these days and derives the tier
 * boost and the display switches.
 */
import { DailyBonusResponseKeys, SpinnerItemKeys } from '#/services/http/responseKeys';
import { transformObjectArrayResponse, transformObjectResponseKeys } from '#/services/http/transformResponse';

export const SPINNER_ITEM_REWARD_TYPE = { REGULAR: 'regular', OUTSTANDING: 'outstanding' } as const;

/** One slot of the wheel. Its place comes from its position in the list. */
export type SpinnerItem = {
  /** "coin", "coins" or "loyalty": chooses the icon. */
  CURRENCY: string | null;
  AMOUNT: unknown;
  ORDER: number | null;
  REWARD: string | null;
  DISPLAY_AMOUNT: string | null;
};

export type LoginStreakDay = { coins: string; loyalty: string; day: number };

/**
 * `display_amount` is the text for the screen, while the claim event reads `amount`.
 */
type StreakEntry = { amount?: string | number; display_amount: string };
type Tier = { tier_name: string; daily_bonus_boost_percentage: number; points_required: number };

/** The fields of the claim reply that the claim event needs. */
export type ClaimRecord = {
  current_reward_day: number;
  login_streak_day?: number;
  login_streak_coins_list?: Record<number, StreakEntry>;
  login_streak_loyalty_list?: Record<number, StreakEntry>;
};

/**
 * Keys that are not listed below keep the type unknown. The listed types are asserted by a cast in
 * `toBonusInfo`, not checked there.
 */
export type BonusInfo = Record<keyof typeof DailyBonusResponseKeys, unknown> & {
  SPINNER_ITEMS: SpinnerItem[];
  PRIZE_INDEX: number | null;
  LOGIN_STREAK_BONUS_LIST: LoginStreakDay[];
  CURRENT_REWARD_DAY: number;
  MEMBER_TIERS: Tier[];
  CURRENT_MEMBER_TIER: string | null;
  ASSET_PACKAGE: string | null;
  WHEEL_HERO: true | null;
  DISPLAY_WHEEL_BONUS: string | null;
  DISPLAY_DAY_STREAK_COINS: string | null;
  DISPLAY_TOTAL_LOYALTY: string | null;
  DISPLAY_TOTAL_COINS_AFTER_TIER_BONUS: string | null;
};

const toBonusInfo = (record: object) => {
  const named = transformObjectResponseKeys(record, DailyBonusResponseKeys);
  const coins = transformObjectArrayResponse<StreakEntry>(named.LOGIN_STREAK_COINS_LIST);
  const loyalty = transformObjectArrayResponse<StreakEntry>(named.LOGIN_STREAK_LOYALTY_LIST);
  // Coins and loyalty are paired by position. A missing loyalty day throws, while surplus loyalty
  // days are ignored because the coin list sets the length.
  const days = coins.map(({ display_amount }, position): LoginStreakDay => {
    const points = loyalty[position];
    if (!points) throw new Error('The login streak has fewer days of loyalty points than of coins.');
    // The day is the entry's sort key and not its position: the first entry, at position 0, can be
    // day 1.
    const { __sort_key: day } = points;
    return { coins: display_amount, loyalty: points.display_amount, day };
  });
  // The raw fields are spread first so that the converted ones below replace them. A missing
  // reward day becomes NaN, which equals no day and so makes the adapter return false;
  // `Number(null)` would give 0 instead.
  return {
    ...named,
    SPINNER_ITEMS: transformObjectArrayResponse(named.SPINNER_ITEMS).map((item) =>
      transformObjectResponseKeys(item, SpinnerItemKeys),
    ),
    LOGIN_STREAK_COINS_LIST: coins,
    LOGIN_STREAK_LOYALTY_LIST: loyalty,
    LOGIN_STREAK_BONUS_LIST: days,
    CURRENT_REWARD_DAY: Number(named.CURRENT_REWARD_DAY ?? Number.NaN),
    MEMBER_TIERS: transformObjectArrayResponse<Tier>(named.MEMBER_TIERS),
  } as BonusInfo;
};

/**
 * The text '0' is truthy and needs its own test. Null, undefined, '' and '0' count as nothing,
 * whereas '2,500' counts as something.
 */
export const isSomething = (amount: string | null | undefined) => Boolean(amount) && amount !== '0';

/** Slot 0 of the wheel's reply as a named record; false when today is none of the streak's days. */
export const getDailyWheelDataAdapter = (record: object) => {
  const bonusInfo = toBonusInfo(record);
  // With streak days 1 to 10, a reward day of 11 is rejected here, before further values are
  // derived.
  if (!bonusInfo.LOGIN_STREAK_BONUS_LIST.some(({ day }) => day === bonusInfo.CURRENT_REWARD_DAY)) return false;
  const tierName = bonusInfo.CURRENT_MEMBER_TIER?.toLowerCase();
  // Both names are compared in lower case, so 'SILVER' finds 'silver'. Without a current tier
  // nothing matches and the boost is null, as it is for a boost of 0.
  const tier = bonusInfo.MEMBER_TIERS.find(({ tier_name }) => tier_name.toLowerCase() === tierName);
  // Loyalty counts as enabled when the reply leaves the field out; another value than 'yes', such
  // as 'no', disables it. `spinnerItems` is a new array, so reordering it leaves `bonusInfo`
  // alone, but its items are shared.
  return {
    bonusInfo,
    currentTierBonus: tier?.daily_bonus_boost_percentage || null,
    wheelBonus: bonusInfo.DISPLAY_WHEEL_BONUS,
    dailyBonus: bonusInfo.DISPLAY_DAY_STREAK_COINS,
    totalLoyalty: bonusInfo.DISPLAY_TOTAL_LOYALTY,
    totalCoinsAfterTierBonus: bonusInfo.DISPLAY_TOTAL_COINS_AFTER_TIER_BONUS,
    spinnerItems: [...bonusInfo.SPINNER_ITEMS],
    enableLoyalty: (bonusInfo.ENABLE_LOYALTY ?? 'yes') === 'yes',
    showTotalCoins: isSomething(bonusInfo.DISPLAY_TOTAL_COINS_AFTER_TIER_BONUS),
    showTotalLoyalty: isSomething(bonusInfo.DISPLAY_TOTAL_LOYALTY),
  };
};

/**
 * Taken from the adapter's return value, so a field added there appears here by itself.
 */
export type DailyWheelData = Exclude<ReturnType<typeof getDailyWheelDataAdapter>, false>;
