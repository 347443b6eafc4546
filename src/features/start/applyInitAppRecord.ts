import { setTimedBonus } from '../../state/consumables';
import { setLobbyBackgroundPromo, setVideosAdsInfo } from '../../state/featureRecords';
import { setFavouriteGames } from '../../state/games';
import { ONBOARDING_FLOWS, setOnboardingUnlockLevel } from '../../state/onboarding';
import { setCasinoId, setCasinoIdStatus, setKYCStatus, setSoundSettings } from '../../state/playerInfo';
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
} from '../../state/progression';
import { setSaleAvailable } from '../../state/purchases';
import { store } from '../../state/store';
import { promoListHandler } from '../games/public';
import { showLimitedTimeOffer } from '../offers/public';
import type { InitAppRecord } from './initAppRecord';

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
  dispatch(setXpRequired(Number(XP_TO_NEXT) + CURRENT_XP));
  // The server's `MAX_LEVEL` is the first unreachable level.
  dispatch(setMaxLevel(Number(MAX_LEVEL) - 1));
};

const applySettings = ({ kyocInfo, soundEffects, music }: NonNullable<InitAppRecord['SETTINGS']>) => {
  const { iskyocdone: isKYCDone, kyocresult: KYCResult, info: KYCInfo } = kyocInfo;
  store.dispatch(setKYCStatus({ isKYCDone, KYCResult, KYCInfo }));
  store.dispatch(setSoundSettings({ soundEffects, music }));
};

/** Writes the start data to the store. */
export const applyInitAppRecord = (record: InitAppRecord) => {
  const { dispatch } = store;
  const { SETTINGS, FAVOURITE, INVENTORY, WATCH_AND_EARN, LOBBY, LIMITED_TIME_OFFER, TIMED_BONUS } = record;

  applyXp(record.XP);
  dispatch(setCasinoIdStatus(record.CASINO_ID_STATUS as string));
  dispatch(setCasinoId(record.CASINO_ID as string));
  if (SETTINGS) applySettings(SETTINGS);
  if (FAVOURITE) {
    dispatch(setFavouriteGames(FAVOURITE.FAVOURITE_GAMES));
    dispatch(setOnboardingUnlockLevel(ONBOARDING_FLOWS.FAVOURITES, FAVOURITE.UNLOCK_LEVEL));
  }
  if (INVENTORY && WATCH_AND_EARN)
    dispatch(setVideosAdsInfo({ remaining: INVENTORY.video, secondsUntilReset: WATCH_AND_EARN.seconds_until_reset }));
  if (LOBBY) dispatch(setLobbyBackgroundPromo(LOBBY.background));
  promoListHandler({
    first_slide: record.PROMOTIONS,
    second_slide: record.PROMOTIONS_SECOND,
    third_slide: record.PROMOTIONS_THIRD,
  });
  if (LIMITED_TIME_OFFER) showLimitedTimeOffer(LIMITED_TIME_OFFER);
  if (TIMED_BONUS) dispatch(setTimedBonus(TIMED_BONUS));
  if (record.SALE !== undefined) dispatch(setSaleAvailable(record.SALE));
};
