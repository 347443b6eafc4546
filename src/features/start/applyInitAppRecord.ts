/*
 * Writes the start record to the store in two stages. The first suits any reply, even one fetched
 * in the middle of a session, as it leaves balances and offers alone. The second fills in what the
 * lobby's screens show and belongs to the lobby's start only. Most optional parts are guarded, so
 * a record without them keeps the stored values.
 */
import { showStartPromotions } from '#/features/games/public';
import { showLimitedTimeOffer } from '#/features/offers/public';
import { assetsPackageApi } from '#/services/assets/assetsPackageApi';
import { BOOLEANS } from '#/shared/constants';
import { setCacheId } from '#/state/app';
import { PropertiesSlice } from '#/state/collections';
import { setTimedBonus, setWelcomeBonus } from '#/state/consumables';
import { setLobbyBackgroundPromo, setVideosAdsInfo } from '#/state/featureRecords';
import { setMaxDownloadedGames } from '#/state/gameDownload';
import { setFavouriteGames } from '#/state/games';
import {
  clearOnboarding,
  ONBOARDING_FLOWS,
  setFtueGameId,
  setFtueState,
  setOnboardingUnlockLevel,
} from '#/state/onboarding';
import {
  setAppsflyerGamesOpenedAmountConfig,
  setCasinoId,
  setCasinoIdStatus,
  setKYCStatus,
  setSoundSettings,
  type SettingName,
} from '#/state/playerInfo';
import {
  setCurrentLevelBonusCoins,
  setMaxLevel,
  setNextBoostLevel,
  setNextBoostPercent,
  setNextLevelBonusCoins,
  setXp,
  setXpBetMultiplier,
  setXpPerSpin,
  setXpRequired,
} from '#/state/progression';
import { setPaymentProvider, setSaleAvailable } from '#/state/purchases';
import { store } from '#/state/store';
import type { InitAppRecord } from './initAppRecord';

/**
 * What every app-init reply changes, also one that is fetched after a lost connection or for a newly linked card:
 * starts the requests that it asks for, and stores settings that no screen waits for.
 */
export const applyAtEachRequest = (record: InitAppRecord) => {
  const { dispatch } = store;
  const { getAssetsPackage } = assetsPackageApi.endpoints;
  // Several entries can name the same package; the set makes sure that each is requested once. A
  // record without packages gives an empty set and no requests.
  const packageIds = new Set(Object.values(record.PRELOAD_ASSETS_PACKAGE_IDS ?? {}));
  // Refetched with the start data of each day, so that an app that is never closed gets new pictures too.
  for (const assetsPackageId of packageIds)
    void dispatch(getAssetsPackage.initiate({ assetsPackageId }, { forceRefetch: true }));

  dispatch(PropertiesSlice.actions.propertiesRequestData());

  const { PAYMENT_PROVIDER, APPSFLYER_GAMES_OPENED, CACHE_ID, MAX_DOWNLOADED_GAMES, TUTORIAL_ID } = record;
  // These four checks test for truthiness, so a zero or an empty string is treated like a missing
  // value and does not overwrite the store.
  if (PAYMENT_PROVIDER) dispatch(setPaymentProvider(PAYMENT_PROVIDER));
  if (APPSFLYER_GAMES_OPENED) dispatch(setAppsflyerGamesOpenedAmountConfig(APPSFLYER_GAMES_OPENED));
  if (CACHE_ID) dispatch(setCacheId(CACHE_ID));
  if (MAX_DOWNLOADED_GAMES) dispatch(setMaxDownloadedGames(MAX_DOWNLOADED_GAMES));

  // Any other value, also a missing one, ends the onboarding.
  if (record.ENABLE_FTUE === BOOLEANS.YES) {
    dispatch(setFtueState(true));
    if (TUTORIAL_ID) dispatch(setFtueGameId(TUTORIAL_ID));
  } else {
    dispatch(clearOnboarding());
  }
  // Has no guard, unlike the settings above: a record without a welcome bonus passes undefined on,
  // so the slice decides what that means.
  dispatch(setWelcomeBonus(record.WELCOMEBONUS));
};

/**
 * Expects a complete XP part: `LEVEL_META` is read without a check, so a record lacking it would
 * throw here.
 */
const applyXp = ({
  CURRENT_XP,
  XP_BET_MULTIPLIER,
  XP_PER_SPIN,
  XP_TO_NEXT,
  MAX_LEVEL,
  LEVEL_META,
}: InitAppRecord['XP']) => {
  const { dispatch } = store;
  dispatch(setXp(CURRENT_XP));
  dispatch(setXpBetMultiplier(XP_BET_MULTIPLIER));
  dispatch(setXpPerSpin(XP_PER_SPIN));
  dispatch(setNextBoostLevel(LEVEL_META.nextBoostLevel));
  dispatch(setNextBoostPercent(LEVEL_META.nextBoostPercentage));
  dispatch(setNextLevelBonusCoins(LEVEL_META.nextLevelCoins));
  dispatch(setCurrentLevelBonusCoins(LEVEL_META.nextLevelCoins));
  // The server sends the XP still missing, while the store takes the total for the level: 200 to
  // go at 800 XP gives 1000. `Number` matters because a text "200" plus 800 would be joined to
  // "200800".
  dispatch(setXpRequired(Number(XP_TO_NEXT) + CURRENT_XP));
  // The server's `MAX_LEVEL` is the first unreachable level.
  dispatch(setMaxLevel(Number(MAX_LEVEL) - 1));
};

const applySettings = ({ kyocInfo, soundEffects, music }: NonNullable<InitAppRecord['SETTINGS']>) => {
  // The server's spellings are renamed here, so that they do not spread into the store.
  const { iskyocdone: isKYCDone, kyocresult: KYCResult, info: KYCInfo } = kyocInfo;
  store.dispatch(setKYCStatus({ isKYCDone, KYCResult, KYCInfo }));
  // `satisfies` makes the compiler report a sound setting that is added to `SettingName` but not
  // passed here.
  store.dispatch(setSoundSettings({ soundEffects, music } satisfies Record<SettingName, boolean>));
};

/** What only the start of the lobby writes to the store: balances, offers and whatever else its screens show. */
export const applyAtLobbyStart = (record: InitAppRecord) => {
  const { dispatch } = store;
  const { SETTINGS, FAVOURITE, INVENTORY, WATCH_AND_EARN, LOBBY, LIMITED_TIME_OFFER, TIMED_BONUS } = record;

  applyXp(record.XP);
  dispatch(setCasinoIdStatus(record.CASINO_ID_STATUS as string));
  dispatch(setCasinoId(record.CASINO_ID as string));
  // The guard is required, because the function destructures `kyocInfo` at once and would throw on
  // undefined.
  if (SETTINGS) applySettings(SETTINGS);
  // One part feeds two slices: the list of favourite games and the level that unlocks their
  // onboarding.
  if (FAVOURITE) {
    dispatch(setFavouriteGames(FAVOURITE.FAVOURITE_GAMES));
    dispatch(setOnboardingUnlockLevel(ONBOARDING_FLOWS.FAVOURITES, FAVOURITE.UNLOCK_LEVEL));
  }
  // The stored entry combines a count from one part with a reset time from the other, so a record
  // with only one of them changes nothing.
  if (INVENTORY && WATCH_AND_EARN)
    dispatch(setVideosAdsInfo({ remaining: INVENTORY.video, secondsUntilReset: WATCH_AND_EARN.seconds_until_reset }));
  if (LOBBY) dispatch(setLobbyBackgroundPromo(LOBBY.background));
  showStartPromotions(record);
  if (LIMITED_TIME_OFFER) showLimitedTimeOffer(LIMITED_TIME_OFFER);
  if (TIMED_BONUS) dispatch(setTimedBonus(TIMED_BONUS));
  // Compared with undefined and not tested for truthiness, so that a false value still reaches the
  // store and can end a sale.
  if (record.SALE !== undefined) dispatch(setSaleAvailable(record.SALE));
};
