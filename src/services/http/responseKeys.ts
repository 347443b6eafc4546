/** Slots of the reply envelope. */
export const ServerResponseKeys = {
  CALL_RESPONSE: 0,
  LEVEL: 1,
  XP: 2,
  CURRENCY_BALANCES: 3,
  DYNAMIC_SALES: 5,
  PROGRESSION: 7,
  ACTIONS_COMANDS: 8,
} as const;

/** The usual reply: a record or a list whose members are read by slot. */
export type ServerResponse = { readonly [slot: number]: unknown; success?: boolean; error?: string };

/**
 * Positions of the currencies in a list of amounts: the numbers are part of the wire format, so
 * changing one makes readers pick another currency's amount. COINS is 0, so test a key against
 * undefined and not for truthiness. The map also fits `transformObjectResponseKeys`: [500, 0, 20]
 * becomes COINS 500, PREMIUM 0 and LOYALTY 20, where the zero survives because numbers are kept,
 * while an absent entry becomes null.
 */
export const ServerResponseCurrencyKeys = { COINS: 0, PREMIUM: 1, LOYALTY: 2 } as const;

/** Slot 0 of the app-init reply. */
export const InitAppResponseKeys = {
  DEV_ACCOUNT: 'dev',
  TUTORIAL: 'tut',
  TUTORIAL_ID: 'tutgid',
  ENABLE_FTUE: 'enableFTUE',
  SETTINGS: 'settings',
  WELCOME: 'welcomeItems',
  XP: 'xp',
  TIMED_BONUS: 'timedBonus',
  WATCH_AND_EARN: 'wae',
  INVENTORY: 'in',
  FAVOURITE: 'favs',
  CASINO_ID: 'casinoId',
  OUT_OF_COINS: 'outOfCoins',
  CASINO_ID_STATUS: 'cs',
  LOBBY: 'lobby',
  CURRENT_MEMBER_LEVEL: 'currentMemberLevel',
  PROMOTIONS: 'promoGrid',
  PROMOTIONS_SECOND: 'promoGrid2',
  PROMOTIONS_THIRD: 'promoGrid3',
  WELCOMEBONUS: 'welcomeBonus',
  LIMITED_TIME_OFFER: 'lto',
  CACHE_ID: 'cacheId',
  PAYMENT_PROVIDER: 'paymentProvider',
  MAX_DOWNLOADED_GAMES: 'maxDownloadedGames',
  APPSFLYER_GAMES_OPENED: 'appsflyerGamesOpened',
  SNEAK_PEEK: 'sneakPeek',
  PRELOAD_ASSETS_PACKAGE_IDS: 'preloadAssetPackageIds',
} as const;

/** The app-init "xp" record. */
export const XPResponseKeys = {
  CURRENT_XP: '0',
  XP_PER_SPIN: '1',
  XP_BET_MULTIPLIER: '2',
  XP_TO_NEXT: '3',
  MAX_LEVEL: '4',
  LEVEL_META: '5',
} as const;

/** The app-init "favs" record. */
export const FavouriteResponseKeys = {
  FAVOURITE_GAMES: 'favourites',
  FEATURED_GAMES: 'featured',
  MAX_FAV_SLOTS: 'maxFavSlots',
  UNLOCK_LEVEL: 'unlockLvl',
  MESSAGE: 'message',
  IS_EMBEDDED: 'is_embedded',
  EMBED_URL: 'embed_url',
  HAS_PROGRESSIVE_JACKPOTS: 'has_progressive_jackpots',
} as const;

/** The timed-bonus record. */
export const TimedBonusKeys = {
  TIME_LEFT: 'timeLeft',
  CURRENT_INTERVAL: 'timeInterval',
  AMOUNT: 'rewardAmount',
  TYPE: 'rewardCurrency',
} as const;

/** Slot 0 of the campaign-data reply. */
export const UpdateAppEventResponseKeys = {
  SALE: 'sale',
  MESSAGES: 'messages',
  WELCOME: 'welcomeItems',
  LIMITED_TIME_OFFER: 'limited_time_offer',
  OUT_OF_COINS: 'out_of_coins',
  PROMOTIONS: 'promo_grid',
  PROMOTIONS_SECOND: 'promo_grid2',
  PROMOTIONS_THIRD: 'promo_grid3',
  TIME_BONUS_BOOST: 'timed_bonus_boost',
  TIMED_BONUS: 'timed_bonus',
  XP_BOOST_MULTIPLIER: 'xp_boost_multiplier',
  LOBBY_BACKGROUND: 'lobby_background',
} as const;

/** The limited-time offer record. */
export const LTOPackageItemKeys = {
  NAME: 'itemname',
  TIME_LEFT_IN_SEC: 'timeLeftInSeconds',
  PRICE: 'pricePoint',
  AMOUNT: 'curramount',
  BONUS_LOYALTY_AMOUNT: 'bonusloyalty',
  CURRENCY_ITEM_ID: 'cpilId',
  MOBILE_PRODUCT_IAP_ID_IOS: 'iosSKU',
  MOBILE_PRODUCT_IAP_ID_ANDROID: 'androidSKU',
} as const;

/** The out-of-coins package record. */
export const OOCPackageItemKeys = {
  NAME: '0',
  PRICE: '1',
  AMOUNT: '2',
  BONUS_LOYALTY_AMOUNT: '3',
  CURRENCY_ITEM_ID: '4',
  MOBILE_PRODUCT_IAP_ID_IOS: '5',
  MOBILE_PRODUCT_IAP_ID_ANDROID: '6',
} as const;

/** Slot 0 of the daily-wheel reply. */
export const DailyBonusResponseKeys = {
  SPINNER_ITEMS: 'spinner_items',
  PRIZE_INDEX: 'prize_index',
  LOGIN_STREAK_BONUS: 'login_streak_bonus',
  LOGIN_STREAK_COINS_LIST: 'login_streak_coins_list',
  LOGIN_STREAK_LOYALTY_LIST: 'login_streak_loyalty_list',
  DAILY_BONUS_CURRENCY: 'daily_bonus_currency',
  CURRENT_REWARD_DAY: 'current_reward_day',
  MEMBER_TIERS: 'member_tiers',
  CURRENT_MEMBER_TIER: 'player_tier',
  ASSET_PACKAGE: 'assetsPackageId',
  WHEEL_HERO: 'wheel_hero',
  CURRENT_REWARD_DAY_INDEX: 'current_reward_day_index',
  DISPLAY_TOTAL_LOYALTY: 'display_total_loyalty',
  DISPLAY_TOTAL_COINS_AFTER_TIER_BONUS: 'display_total_coins_after_tier_bonus',
  DISPLAY_WHEEL_BONUS: 'display_summary_wheel_reward',
  DISPLAY_DAY_STREAK_COINS: 'display_summary_streak_coins',
  ENABLE_LOYALTY: 'enable_loyalty_reward',
} as const;

/** Each entry of "spinner_items". */
export const SpinnerItemKeys = {
  CURRENCY: '0',
  AMOUNT: '1',
  ORDER: '2',
  REWARD: '3',
  DISPLAY_AMOUNT: '4',
} as const;

/** Slot 0 of the level-up reply. */
export const LevelUpResponseKeys = {
  XP_TO_NEXT: '0',
  REWARD: '1',
  CAMPAIGN_INFO: '2',
  TIMED_BONUS_AMOUNT: '3',
  OUT_OF_COINS_PKG_INFO: '5',
} as const;

/** Slot 0 of the init-game reply. */
export const InitGameResponseKeys = {
  URL: 0,
  PROVIDER: 1,
  BET_INFO: 2,
  GAME_TYPE: 3,
  SESSION_ID: 4,
  PROVIDER_GAME_ID: 5,
  EMBED_DATA: 6,
} as const;

/** Each game entry of the game-room lists. */
export const GameResponseKeys = {
  GAME_ID: 0,
  GAME_NAME: 1,
  PROVIDER: 2,
  UNLOCK_LEVEL: 3,
  UNLOCKED: 4,
  CORNER_TEXT: 5,
  IS_EMBEDDED: 6,
  EMBED_URL: 7,
  IS_HIDDEN: 8,
  SNEAK_PEEK_END_DATE: 9,
  HAS_PROGRESSIVE_JACKPOTS: 10,
} as const;

/** The SSO-links reply (plain object). */
export const SSOLinksResponseKeys = {
  ANALYTICS: 'analytics',
  ANALYTICS_URL: 'analyticsURL',
  LINK_REDIRECT_AUTH_PARAM: 'ssoLinkRedirectAuthParam',
  LINK_REDIRECT_URI: 'ssoLinkRedirectURI',
  LINK_URL: 'ssoLinkURL',
  LOGIN_REDIRECT_AUTH_PARAM: 'ssoLoginRedirectAuthParam',
  LOGIN_REDIRECT_URI: 'ssoLoginRedirectURI',
  LOGIN_URL: 'ssoLoginURL',
  SIGNUP_URL: 'ssoSignUpURL',
} as const;

/** The values of the token-type field of SSO requests. */
export const SSOLoginTokenType = {
  AUTH_CODE: 'authCode',
  SSO_TOKEN: 'ssoToken',
  REFRESH_TOKEN: 'refreshToken',
} as const;
