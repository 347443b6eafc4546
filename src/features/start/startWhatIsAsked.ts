import { assetsPackageApi } from '../../services/assets/assetsPackageApi';
import { BOOLEANS } from '../../shared/constants';
import { setCacheId } from '../../state/app';
import { PropertiesSlice } from '../../state/collections';
import { setWelcomeBonus } from '../../state/consumables';
import { setMaxDownloadedGames } from '../../state/gameDownload';
import { clearOnboarding, setFtueGameId, setFtueState } from '../../state/onboarding';
import { setAppsflyerGamesOpenedAmountConfig } from '../../state/playerInfo';
import { setPaymentProvider } from '../../state/purchases';
import { store } from '../../state/store';
import type { InitAppRecord } from './initAppRecord';

/** Starts the requests that the start data call for, and stores the settings that no screen has to wait for. */
export const startWhatIsAsked = (record: InitAppRecord) => {
  const { dispatch } = store;
  const { getAssetsPackage } = assetsPackageApi.endpoints;
  const packageIds = new Set(Object.values((record.PRELOAD_ASSETS_PACKAGE_IDS ?? {}) as Record<string, string>));
  // Refetched with the start data of each day, so that an app that is never closed gets new pictures too.
  for (const assetsPackageId of packageIds)
    void dispatch(getAssetsPackage.initiate({ assetsPackageId }, { forceRefetch: true }));

  dispatch(PropertiesSlice.actions.propertiesRequestData());

  const { PAYMENT_PROVIDER, APPSFLYER_GAMES_OPENED, CACHE_ID, MAX_DOWNLOADED_GAMES, TUTORIAL_ID } = record;
  if (PAYMENT_PROVIDER) dispatch(setPaymentProvider(PAYMENT_PROVIDER as string));
  if (APPSFLYER_GAMES_OPENED) dispatch(setAppsflyerGamesOpenedAmountConfig(APPSFLYER_GAMES_OPENED as number | string));
  if (CACHE_ID) dispatch(setCacheId(CACHE_ID as string));
  if (MAX_DOWNLOADED_GAMES) dispatch(setMaxDownloadedGames(MAX_DOWNLOADED_GAMES as number));

  if (record.ENABLE_FTUE === BOOLEANS.YES) {
    dispatch(setFtueState(true));
    if (TUTORIAL_ID) dispatch(setFtueGameId(TUTORIAL_ID as string));
  } else {
    dispatch(clearOnboarding());
  }
  dispatch(setWelcomeBonus(record.WELCOMEBONUS as string | number | null));
};
