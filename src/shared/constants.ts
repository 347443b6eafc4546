import { Routes } from './routes';

/** Boolean values as the server and the build configuration write them. */
export const BOOLEANS = { TRUE: 'true', FALSE: 'false', YES: 'yes', NO: 'no' } as const;

export const PLATFORM = { ANDROID: 'android', IOS: 'ios', WEB: 'web' } as const;

/** How an older iOS app stored its sign-in method: the key, and the values that are migrated. */
export const LOGIN_METHOD = {
  SIGNIN: 'SignInMethod',
  GUEST: 'Guest',
  NWQGuest: 'NWQGuest',
  MEMBER: 'Member',
} as const;

/** The player's account status as the server reports it. The last two are verified players. */
export const casinoIdStatus = {
  GUEST: 'Guest',
  FACEBOOK: 'Facebook',
  APPLE: 'Apple',
  GOOGLE: 'google',
  UNVERIFIED: 'Unverified',
  DIGITALLY_VERIFIED: 'Digitally Verified',
  PHYSICALLY_VERIFIED: 'Physically Verified',
} as const;

/** What the account upgrade is opened for: values of the parameter `ut`. */
export const UpgradeTypes = { KYC_ONLY: 'kyc_only', SIGNUP: 'signup', COMBINED: 'combined' } as const;

/** The property id of a player who belongs to none of the operator's casinos. */
export const GENERIC_PROPERTY = 1;

/** Results of the identity check, as the server reports them. */
export const KYC_STATUS = { UNSET: '', PASS: 'Pass', FAILED: 'Fail' } as const;

/** The `error_code` of a card that can be linked only after a one-time password. */
export const CARD_NEEDS_OTP = 'OTP_REQUIRED';

/** How far a one-time-password confirmation has come; only `AUTHENTICATE` means confirmed. */
export const REQUEST_STATE = { INITIAL: 0, SUCCESS: 1, ERROR: 2, AUTHENTICATE: 3 } as const;

/** Links that wait to be claimed. */
export const PENDING_MESSAGE = { BONUS_LINK: 'BONUS_LINK', PROMO_LINK: 'PROMO_LINK' } as const;

/** Value types that a form field accepts from the store. */
export const SCALAR_TYPE = { NUMBER: 'number', BOOLEAN: 'boolean', STRING: 'string' } as const;

export const TYPEOF = { FUNCTION: 'function', OBJECT: 'object', NUMBER: 'number' } as const;

/** The member of an input event that holds the changed control. */
export const TARGET_PROPERTY = 'target';

export const DIMENSIONS = { SCREEN: 'screen', WINDOW: 'window' } as const;

export const CARD_VALUES = { VISA: 'MY VISA', MASTERCARD: 'MY MASTERCARD', AMEX: 'MY AMEX' } as const;

/** Whether a game's files are downloaded before it is played. */
export const IS_EMBEDDED_TYPE = { YES: 'yes', NO: 'no' } as const;

export const PURCHASE_RESPONSE = { SUCCESS: 'success', ERROR: 'error' } as const;

/** What an offer of the reward centre gives. */
export const PURCHASE_TYPE = { COINS: 'coins', VIP: 'vip', VIP_ROOM_ACCESS: 'vip_room_access' } as const;

export const PROMO_BOOST_DIALOG_TYPE = { SUCCESS: 'success', ERROR: 'error' } as const;

/** States of a request in the query cache. */
export const REQUEST_QUERY_STATUS = {
  UNINITIALIZED: 'uninitialized',
  PENDING: 'pending',
  FULFILLED: 'fulfilled',
  REJECTED: 'rejected',
} as const;

/** Part of the name of every error for a reply that fails its schema. */
export const ERROR_EXCEPTION = { VALIDATION_ERROR: 'VALIDATION_ERROR' } as const;

export const EVENTS = { APP_CURRENTLY_NOT_AVAILABLE: 'This app is currently not available.' } as const;

export const ODR_DOWNLOAD_ERROR_MESSAGE = 'An error has occurred while downloading the game.';

/** For developers. */
export const ASSET_PRELOADER_ERROR =
  'PRELOAD_ASSETS is "true", but this build has no list of its pictures. Set PRELOAD_ASSETS to "false" or generate the list.';

/** The rating prompt keeps this version with the player's answer, and asks again when it has changed. */
export const PackageManifest = { version: '0.0.1' } as const;

/** Steps of the tutorial in a new player's first game. */
export const FTUE_STEPS_KEYS = {
  INITIAL: 0,
  HIGHLIGHT_A_GAME: 1,
  SHOW_IN_GAME: 2,
  CLICKED_ON_SPINNER: 3,
  FINISHED_AND_SHOW_POPUP: 4,
} as const;

export const SELECTED_TERMS = { TERMS: 'TERMS', PRIVACY: 'PRIVACY' } as const;

/** Rooms with game tiles, in which the jackpots are refetched. */
export const GET_PROGRESSIVE_JACKPOTS_SCREENS: readonly string[] = [
  Routes.Home,
  Routes.Favourites,
  Routes.Tables,
  Routes.VIP,
];

export const REG_EXP = {
  /** Addresses of test accounts. Support sends nothing in their name. */
  validTestEmail: /@test.example/,
  /** Links in running text. Text split by it keeps each link as a piece of its own. */
  https: /(https?:\/\/\S+)/g,
  lineBreak: /\r\n/g,
} as const;
