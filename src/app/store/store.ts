import { combineReducers, configureStore, type Reducer } from '@reduxjs/toolkit';
import { setupListeners } from '@reduxjs/toolkit/query';
import { type Persistor, persistStore } from 'redux-persist';
import { workers } from '#/app/workers/workers';
import { keyValue } from '#/platform/keyValue';
import { SETTING_NAMES } from '#/state/playerInfo';
import { slices, type RootState } from '#/state/slices';
import { bindStore } from '#/state/store';
import { followDevice } from './followDevice';
import { persisted } from './persisted';
import { queryApis } from './queryApis';
import { guardQueries } from './queryGuard';
import { splitStorage } from './splitStorage';

/** These slices hold tokens, so they are persisted in the device's secure store. */
const SECRET = ['token', 'restart', 'rateTheApp'];

/** Slices persisted in the root record. Some other slices have a record of their own. */
const ROOT_ENTRIES = [
  ...SECRET,
  'lastActive',
  'prePurchase',
  'shopList',
  'apiRootIndex',
  'callbackIntent',
  'ftue',
  'pendingMessages',
  'notifications',
  'attPermission',
];

const PLAYER_ENTRIES = [
  'playerId',
  'casinoIdStatus',
  'casinoId',
  'isAccountLinked',
  'memberLevel',
  'propertyId',
  'isDevUser',
  'aff_id',
  'KYCInfo',
  'lastTimeRated',
  'lastTimeAdBlockerSeen',
  'gamesOpenedAmount',
  'appsflyerGamesOpenedAmountConfig',
  'isKYCDone',
  'KYCResult',
  ...SETTING_NAMES,
];

const queries = guardQueries(queryApis);
const plainReducers = { ...queries.reducers, ...slices };
const persistedReducers = {
  ...plainReducers,
  gameDownload: persisted(
    'gameDownload',
    ['downloadedGames', 'maxDownloadedGames', 'downloadFailedGames'],
    slices.gameDownload,
  ),
  missions: persisted('missions', ['currentMission'], slices.missions),
  assetsPackage: persisted('assetsPackage', ['assetsPackageId', 'lastRevisionNumber'], slices.assetsPackage),
  tutorial: persisted('tutorial', ['tutorialStep', 'playerId'], slices.tutorial),
  levelInfo: persisted('level', ['level', 'max'], slices.levelInfo),
  videoAds: persisted('videoAds', ['rewards'], slices.videoAds),
  purchase: persisted('purchase', ['actionTrigger'], slices.purchase),
  gameInfo: persisted('gameInfo', ['gameId', 'lastGameVisited'], slices.gameInfo),
  playerInfo: persisted('playerInfo', PLAYER_ENTRIES, slices.playerInfo),
};

const assemble = (reducer: Reducer<RootState>, preloadedState?: Partial<RootState>) => {
  const assembled = configureStore({
    reducer,
    preloadedState: preloadedState as RootState,
    middleware: (getDefault) =>
      getDefault({ serializableCheck: false, immutableCheck: false }).concat(queries.middleware, workers.middleware),
  });
  bindStore(assembled);
  return assembled;
};

/** A store without persistence, for tests. The given slices replace the initial ones. */
export const makeStore = (state?: Partial<RootState>) =>
  assemble(combineReducers(plainReducers) as unknown as Reducer<RootState>, state);

/**
 * Writes a new session at once, without waiting for timers. A hidden tab runs these rarely, and another tab would
 * meanwhile find only tokens that have been used up.
 */
const saveSessionsAtOnce = (store: ReturnType<typeof assemble>, persistor: Persistor) => {
  let { restart } = store.getState();
  store.subscribe(() => {
    const next = store.getState().restart;
    if (next === restart) return;
    restart = next;
    void persistor.flush();
    // Another tab may have stored the last game, which this one does not overwrite: here, nothing has changed. A
    // failure is ignored, as in the writes above.
    if (next.token === '') keyValue.removeItem('persist:gameInfo').catch(() => {});
  });
};

/** Creates the app's store and its persistor. */
export const startStore = () => {
  const reducer = combineReducers(persistedReducers) as unknown as Reducer<RootState>;
  const store = assemble(persisted('root', ROOT_ENTRIES, reducer, splitStorage(SECRET)));
  setupListeners(store.dispatch, followDevice);
  const persistor = persistStore(store);
  saveSessionsAtOnce(store, persistor);
  return { store, persistor };
};
