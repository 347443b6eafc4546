import { createAction, createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from './actionTypes';
import { clearToken } from './session';
import { write } from './write';

/** URLs that the back-end sends at start-up: picture hosts, terms and privacy pages. */
export type AssetsUrls = Record<string, string | undefined>;

type AppState = {
  /** One of `AppBackgroundKeys`. */
  appBackground: string;
  assetsUrls: AssetsUrls;
  /** The edition's key. */
  target: string | null;
  /** Cache buster appended to every game icon's URL. */
  cacheId: string | null;
  /** True during a session restart, when no screen is rendered and no other request is sent. */
  restartSession: boolean;
  /** The restart got no answer, and waits for the player to try again. */
  isRestartUnanswered: boolean;
};

const initialState: AppState = {
  appBackground: '',
  assetsUrls: {},
  target: null,
  cacheId: null,
  restartSession: false,
  isRestartUnanswered: false,
};

/** Whether requests get through: there is a connection, and no session restart under way. */
export const selectIsReachable = ({ device, app }: { device: { isConnected: boolean }; app: AppState }) =>
  device.isConnected && !app.restartSession;

export const AppBackgroundKeys = {
  NORMAL: 'normal',
  TABLE_GAMES: 'tableGames',
  VIP_GAMES: 'vipGames',
  FAVOURITES: 'favourites',
  UPDATE_TERMS: 'updateTerms',
} as const;

export const setAppBackground = createAction<string>(ActionTypes.SET_APP_BACKGROUND);
export const setAssetsUrls = createAction<AssetsUrls>(ActionTypes.SET_ASSETS_URLS);
export const setTarget = createAction<string>(ActionTypes.SET_TARGET);
export const setCacheId = createAction<string | null>(ActionTypes.SET_CACHE_ID);
export const setRestartSession = createAction<boolean>(ActionTypes.SET_RESTART_SESSION);
export const setRestartUnanswered = createAction<boolean>(ActionTypes.SET_RESTART_UNANSWERED);

export const appReducer = createReducer(initialState, (on) => {
  on.addCase(setAppBackground, write('appBackground'))
    .addCase(setAssetsUrls, write('assetsUrls'))
    .addCase(setTarget, write('target'))
    .addCase(setCacheId, write('cacheId'))
    .addCase(setRestartSession, write('restartSession'))
    .addCase(setRestartUnanswered, write('isRestartUnanswered'))
    .addCase(clearToken, (state) => ({ ...state, restartSession: false, isRestartUnanswered: false }));
});
