/*
 * Turns the raw init-app result into a record with named and typed fields, the form in which the
 * rest of the start uses it. `toInitAppRecord` first renames the top-level keys, then hands the
 * nested parts to converters of their own through `read`, which makes null of what is missing. XP
 * is converted first, because without it there is no record at all.
 */
import {
  FavouriteResponseKeys,
  InitAppResponseKeys,
  UpdateAppEventResponseKeys,
  XPResponseKeys,
} from '#/services/http/responseKeys';
import { transformObjectArrayResponse, transformObjectResponseKeys } from '#/services/http/transformResponse';
import { BOOLEANS } from '#/shared/constants';
import { wholeNumber } from '#/shared/wholeNumber';
import type { Amount } from '#/state/balances';
import type { Promotion } from '#/state/featureRecords';
import type { FavouriteGame } from '#/state/games';
import type { PlayerInfo, SettingName } from '#/state/playerInfo';
import { withEndTime } from './withEndTime';

/**
 * The optional fields are not converted: they pass through as the server sends them.
 */
type Settings = Record<SettingName, boolean> & {
  kyocInfo: { iskyocdone: boolean; kyocresult: string; info: PlayerInfo['KYCInfo'] };
  facebookId?: string;
  googleId?: string;
  linkedCasinoId?: string;
  linkedLoyaltyCardBonus?: { amount: number; currency: string };
};

/**
 * Only the three number fields are converted by `toXp`; the `Amount` fields keep the form in which
 * they were sent.
 */
type Xp = {
  CURRENT_XP: number;
  XP_PER_SPIN: number;
  XP_BET_MULTIPLIER: number;
  XP_TO_NEXT: Amount;
  MAX_LEVEL: Amount;
  LEVEL_META: Record<'currentLevel' | 'nextBoostLevel' | 'nextBoostPercentage' | 'nextLevelCoins', Amount>;
};

type TimedBonus = { timeLeft: number } & Record<string, unknown>;

/** The start data with named fields. Missing or empty fields are null. */
export type InitAppRecord = Record<keyof typeof InitAppResponseKeys, unknown> & {
  TUTORIAL: boolean;
  SETTINGS: Settings | null;
  WELCOME: Promotion[];
  XP: Xp;
  TIMED_BONUS: TimedBonus | null;
  WATCH_AND_EARN: { seconds_until_reset: number } | null;
  INVENTORY: { video: number } | null;
  FAVOURITE: { FAVOURITE_GAMES: FavouriteGame[]; UNLOCK_LEVEL: number } | null;
  CASINO_ID: string | null;
  CASINO_ID_STATUS: string | null;
  CURRENT_MEMBER_LEVEL: string | null;
  LOBBY: { background: string; lobby_background: string } | null;
  PROMOTIONS: Promotion[];
  PROMOTIONS_SECOND: Promotion[];
  PROMOTIONS_THIRD: Promotion[];
  LIMITED_TIME_OFFER: object | null;
  WELCOMEBONUS: string | number | null;
  TUTORIAL_ID: string | null;
  CACHE_ID: string | null;
  PAYMENT_PROVIDER: string | null;
  MAX_DOWNLOADED_GAMES: number | null;
  APPSFLYER_GAMES_OPENED: number | string | null;
  PRELOAD_ASSETS_PACKAGE_IDS: Record<string, string> | null;
  /** Undefined if the server does not tell here: then only the campaign data do. */
  SALE?: unknown;
};

/**
 * The settings before conversion, when their flags are still words.
 */
type SentSettings = Record<SettingName, string> & {
  kyocInfo: { iskyocdone: string; kyocresult: string; info: PlayerInfo['KYCInfo'] };
};

/**
 * The spread must come first, or the sent words would overwrite the booleans. The KYC flag is
 * compared with `YES` but the sound settings with `TRUE`, and any other word counts as false.
 * `kyocInfo` has to be present: without it this throws, and no record is made. A new `SettingName`
 * does not compile until it is converted here.
 */
const toSettings = (sent: SentSettings): Settings => ({
  ...sent,
  kyocInfo: {
    iskyocdone: sent.kyocInfo.iskyocdone === BOOLEANS.YES,
    kyocresult: sent.kyocInfo.kyocresult,
    info: sent.kyocInfo.info,
  },
  soundEffects: sent.soundEffects === BOOLEANS.TRUE,
  music: sent.music === BOOLEANS.TRUE,
});

/**
 * `parseFloat` keeps the fraction, so "0.1" becomes 0.1. A missing multiplier becomes NaN instead
 * of an error.
 */
const toXp = (sent: object): Xp => {
  const xp = transformObjectResponseKeys(sent, XPResponseKeys);
  return {
    ...(xp as Xp),
    CURRENT_XP: wholeNumber(xp.CURRENT_XP, NaN),
    XP_PER_SPIN: wholeNumber(xp.XP_PER_SPIN, NaN),
    XP_BET_MULTIPLIER: parseFloat(String(xp.XP_BET_MULTIPLIER)),
  };
};

/**
 * The list of games has short keys of its own, so it needs a second renaming inside the renamed
 * object.
 */
const toFavourites = (sent: object) => {
  const favourites = transformObjectResponseKeys(sent, FavouriteResponseKeys);
  return {
    ...favourites,
    FAVOURITE_GAMES: transformObjectArrayResponse<FavouriteGame>(favourites.FAVOURITE_GAMES),
    UNLOCK_LEVEL: favourites.UNLOCK_LEVEL as number,
  };
};

/**
 * Everything falsy gives null, also 0 and an empty string, while an empty object still goes to the
 * converter. The casts let each converter declare the shape it expects, but nothing checks that
 * shape at run time.
 */
const read = <Named>(sent: unknown, name: (sent: never) => Named) => (sent ? name(sent as never) : null);

/** Converts the init-app result to named fields. Throws without XP and level, which the app cannot run without. */
export const toInitAppRecord = (result: object): InitAppRecord => {
  const sent = transformObjectResponseKeys(result, InitAppResponseKeys);
  const xp = read(sent.XP, toXp);
  // An empty XP object gets through `read`, so the level data are checked as well.
  if (!xp?.LEVEL_META) throw new Error('The start data have no XP.');
  // The converted fields must follow the spread to replace the sent ones. Fields not listed here
  // are only renamed, and the cast does not check them. `SALE` is read from the raw result because
  // its key comes from another table; if absent it stays undefined, not null.
  return {
    ...(sent as InitAppRecord),
    XP: xp,
    TUTORIAL: sent.TUTORIAL === BOOLEANS.YES,
    SETTINGS: read(sent.SETTINGS, toSettings),
    FAVOURITE: read(sent.FAVOURITE, toFavourites),
    TIMED_BONUS: read(sent.TIMED_BONUS, withEndTime<TimedBonus>),
    WELCOME: transformObjectArrayResponse(sent.WELCOME),
    PROMOTIONS: transformObjectArrayResponse(sent.PROMOTIONS),
    PROMOTIONS_SECOND: transformObjectArrayResponse(sent.PROMOTIONS_SECOND),
    PROMOTIONS_THIRD: transformObjectArrayResponse(sent.PROMOTIONS_THIRD),
    SALE: (result as Record<string, unknown>)[UpdateAppEventResponseKeys.SALE],
  };
};
