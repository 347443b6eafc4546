import { getPlayerProfile } from '#/features/accounts/public';
import { LevelUpInterface } from '#/features/bonuses/public';
import { fetchGameRooms } from '#/features/games/public';
import { refreshActiveConsumables } from '#/features/offers/public';
import { IS_IOS, isNativeApp } from '#/platform/device/platformChecks';
import { SoundManager } from '#/services/audio/soundManager';
import { LocalNotifications } from '#/services/notifications/localNotifications';
import { sessionIsValid } from '#/services/session/dispatchRestartSession';
import { readStoredCredential } from '#/services/session/storedCredential';
import { withinSeconds } from '#/shared/withinSeconds';
import { sessionToken, watchSession } from '#/state/currentSession';
import type { Promotion } from '#/state/featureRecords';
import { setInitAppResponse, setIsInitAppExecuting, setLastInitApp } from '#/state/load';
import { oneAtATime } from '#/state/oneAtATime';
import { perPlayer } from '#/state/perPlayer';
import { setCasinoId, setPlayerId } from '#/state/playerInfo';
import { store } from '#/state/store';
import { AppInterface } from './appInterface';
import { applyAtLobbyStart } from './applyInitAppRecord';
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
  // If the keychain is unreadable, the id comes later with the profile.
  const stored = await readStoredCredential().catch(() => undefined);
  if (!stored?.playerId || stored.userToken !== sessionToken()) return;
  store.dispatch(setPlayerId(stored.playerId));
  if (stored.casinoId) store.dispatch(setCasinoId(stored.casinoId));
};

const imagesAt = (base: string | undefined, promotions: Promotion[]) =>
  promotions.map(({ image }) => `${base}/${image as string}`);

/** Sequential, so that they do not compete with the requests that the lobby waits for. */
const preloadPromotions = async ({ LOBBY, PROMOTIONS, WELCOME }: InitAppRecord) => {
  const urls = store.getState().app.assetsUrls;
  const background = LOBBY ? [{ image: LOBBY.lobby_background }] : [];
  for (const address of [
    ...imagesAt(urls.promotionImagesUrl, [...background, ...PROMOTIONS]),
    ...imagesAt(urls.ImagesCdnBaseUrl, WELCOME),
  ])
    await preload(address);
};

/** The lobby opens without what takes longer, which is shown when it comes. */
const LONGEST_WAIT_S = 10;

const load = async (withPromotions: boolean) => {
  const isSameSession = watchSession();
  store.dispatch(setIsInitAppExecuting(true));
  try {
    if (IS_IOS && !store.getState().playerInfo.playerId) await recoverPlayerId();
    const record = await AppInterface.initApp();
    // The requests below would fail, and the lobby would open without games.
    if (store.getState().app.restartSession) throw new Error('The session is being restarted.');
    sessionIsValid();
    applyAtLobbyStart(record);
    const loads = Promise.allSettled([fetchPlayerProfile(), LevelUpInterface.tryLevelUp(), fetchGameRooms(true, true)]);
    fetchFeatures();
    if (IS_IOS) LocalNotifications.popInitialNotification();
    if (withPromotions) await preloadPromotions(record);
    await withinSeconds(LONGEST_WAIT_S, loads);
    if (!isSameSession()) throw new Error('The session has changed during the start.');
    void refreshActiveConsumables();
    // Some of the requests above have then failed, and the lobby would open without games or missions.
    if (!store.getState().device.isConnected) throw new Error('The connection was lost during the start.');
    if (isNativeApp) followMissYouFlag();
    return record;
  } finally {
    store.dispatch(setIsInitAppExecuting(false));
  }
};

const startData = perPlayer(() => ({ loadedAt: 0 }));

/** When this player's start data were loaded; at most `LONG_AGO` while the store may still hold those of before. */
export const startDataLoadedAt = () => Math.min(startData().loadedAt, store.getState().load.lastInitApp);

const run = async (withPromotions = false) => {
  const record = await load(withPromotions);
  startData().loadedAt = Date.now();
  // Order matters: the first dispatch mounts the lobby, and the second starts its welcome sequence.
  store.dispatch(setLastInitApp(Date.now()));
  store.dispatch(setInitAppResponse(record));
  SoundManager.pauseSfx();
  SoundManager.playMusic('backgroundMusic');
  return { initAppRes: record };
};

/**
 * Loads a signed-in player's start data and starts the lobby's music. Concurrent calls in one session share one run.
 * `withPromotions` preloads the promotion pictures first, for callers that have something to show meanwhile.
 */
export const initApp = oneAtATime(run, { key: sessionToken });
