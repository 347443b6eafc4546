import { IS_IOS, isNativeApp } from '../../platform/device/platformChecks';
import { SoundManager } from '../../services/audio/soundManager';
import { LocalNotifications } from '../../services/notifications/localNotifications';
import { sessionToken, watchSession } from '../../state/currentSession';
import type { Promotion } from '../../state/featureRecords';
import { setInitAppResponse, setIsInitAppExecuting, setLastInitApp } from '../../state/load';
import { oneAtATime } from '../../state/oneAtATime';
import { perPlayer } from '../../state/perPlayer';
import { setCasinoId, setPlayerId } from '../../state/playerInfo';
import { store } from '../../state/store';
import { getPlayerProfile, readStoredCredential } from '../accounts/public';
import { LevelUpInterface } from '../bonuses/public';
import { fetchGameRooms } from '../games/public';
import { refreshActiveConsumables } from '../offers/public';
import { AppInterface } from './appInterface';
import { applyInitAppRecord } from './applyInitAppRecord';
import { fetchFeatures } from './fetchFeatures';
import { followMissYouFlag } from './followMissYouFlag';
import type { InitAppRecord } from './initAppRecord';
import { preload } from './preloader/preload';

const fetchPlayerProfile = async () => {
  const profile = await getPlayerProfile();
  if (profile?.playerId) store.dispatch(setPlayerId(profile.playerId));
};

/** After a reinstall iOS still has the tokens in its keychain, but the plain record with the player's ids is gone. */
const recoverPlayerId = async () => {
  // An unreadable store leaves the id to the profile, which comes later.
  const stored = await readStoredCredential().catch(() => undefined);
  if (!stored?.playerId || stored.userToken !== sessionToken()) return;
  store.dispatch(setPlayerId(stored.playerId));
  if (stored.casinoId) store.dispatch(setCasinoId(stored.casinoId));
};

const imagesAt = (base: string | undefined, promotions: Promotion[]) =>
  promotions.map(({ image }) => `${base}/${image as string}`);

/** One after another, so that they take nothing from what the lobby waits for. */
const preloadPromotions = async ({ LOBBY, PROMOTIONS, WELCOME }: InitAppRecord) => {
  const urls = store.getState().app.assetsUrls;
  const background = LOBBY ? [{ image: LOBBY.lobby_background }] : [];
  for (const address of [
    ...imagesAt(urls.promotionImagesUrl, [...background, ...PROMOTIONS]),
    ...imagesAt(urls.ImagesCdnBaseUrl, WELCOME),
  ])
    await preload(address);
};

const load = async (withPromotions: boolean) => {
  const isSameSession = watchSession();
  store.dispatch(setIsInitAppExecuting(true));
  try {
    if (IS_IOS && !store.getState().playerInfo.playerId) await recoverPlayerId();
    const record = await AppInterface.initApp();
    applyInitAppRecord(record);
    const loads = Promise.allSettled([fetchPlayerProfile(), LevelUpInterface.tryLevelUp(), fetchGameRooms(true, true)]);
    fetchFeatures();
    if (IS_IOS) LocalNotifications.popInitialNotification();
    if (withPromotions) await preloadPromotions(record);
    await loads;
    void refreshActiveConsumables();
    if (!isSameSession()) throw new Error('The session has changed during the start.');
    if (isNativeApp) followMissYouFlag();
    return record;
  } finally {
    store.dispatch(setIsInitAppExecuting(false));
  }
};

const startData = perPlayer(() => ({ loadedAt: 0 }));

/** When this player's start data came; 0 while the store may still hold the last player's. */
export const startDataLoadedAt = () => startData().loadedAt;

const run = async (withPromotions = false) => {
  const record = await load(withPromotions);
  startData().loadedAt = Date.now();
  // In this order: the first lets the lobby in, which waits for the second to begin its welcome.
  store.dispatch(setLastInitApp(Date.now()));
  store.dispatch(setInitAppResponse(record));
  SoundManager.pauseSfx();
  SoundManager.playMusic('backgroundMusic');
  return { initAppRes: record };
};

/**
 * Loads a signed-in player's lobby and starts its music. One at a time for each session: who asks meanwhile gets the same
 * result. The pictures of promotions are loaded first where there is something else to look at meanwhile.
 */
export const initApp = oneAtATime(run, { key: sessionToken });
