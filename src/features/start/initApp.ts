import { IS_IOS, isNativeApp } from '../../platform/device/platformChecks';
import { SoundManager } from '../../services/audio/soundManager';
import { LocalNotifications } from '../../services/notifications/localNotifications';
import type { Promotion } from '../../state/featureRecords';
import { setInitAppResponse, setIsInitAppExecuting, setLastInitApp } from '../../state/load';
import { setPlayerId } from '../../state/playerInfo';
import { store } from '../../state/store';
import { LevelUpInterface } from '../bonuses/public';
import { fetchGameRooms } from '../games/public';
import { getPlayerProfile } from '../settings/public';
import { refreshActiveConsumables } from '../shop/public';
import { AppInterface } from './appInterface';
import { applyInitAppRecord } from './applyInitAppRecord';
import { fetchFeatures } from './fetchFeatures';
import type { InitAppRecord } from './initAppRecord';
import { preload } from './preloader/preload';

const sessionToken = () => store.getState().token.token;

const fetchPlayerProfile = async () => {
  const token = sessionToken();
  const profile = await getPlayerProfile();
  if (profile?.playerId && token === sessionToken()) store.dispatch(setPlayerId(profile.playerId));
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
  const token = sessionToken();
  store.dispatch(setIsInitAppExecuting(true));
  try {
    const record = await AppInterface.initApp();
    applyInitAppRecord(record);
    const loads = Promise.allSettled([fetchPlayerProfile(), LevelUpInterface.tryLevelUp(), fetchGameRooms(true, true)]);
    fetchFeatures();
    if (IS_IOS) LocalNotifications.popInitialNotification();
    if (withPromotions) await preloadPromotions(record);
    await loads;
    void refreshActiveConsumables();
    if (token !== sessionToken()) throw new Error('The session has changed during the start.');
    if (isNativeApp) void LocalNotifications.scheduleMissYouNotification();
    return record;
  } finally {
    store.dispatch(setIsInitAppExecuting(false));
  }
};

const run = async (withPromotions: boolean) => {
  const record = await load(withPromotions);
  // In this order: the first lets the lobby in, which waits for the second to begin its welcome.
  store.dispatch(setLastInitApp(Date.now()));
  store.dispatch(setInitAppResponse(record));
  SoundManager.pauseSfx();
  SoundManager.playMusic('backgroundMusic');
  return { initAppRes: record };
};

let running: { token: string; result: ReturnType<typeof run> } | undefined;

/**
 * Loads a signed-in player's lobby and starts its music. One at a time for each session: who asks meanwhile gets the same
 * result. The pictures of promotions are loaded first where there is something else to look at meanwhile.
 */
export const initApp = (withPromotions = false) => {
  const token = sessionToken();
  if (running?.token === token) return running.result;
  const result = run(withPromotions).finally(() => {
    if (running?.result === result) running = undefined;
  });
  running = { token, result };
  return result;
};
