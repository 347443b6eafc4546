import { createAction, createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from './actionTypes';
import { write } from './write';

/** Addresses that the back-end names at start: picture hosts, terms and privacy pages. */
export type AssetsUrls = Record<string, string | undefined>;

type AppState = {
  /** One of `AppBackgroundKeys`. */
  appBackground: string;
  assetsUrls: AssetsUrls;
  /** The edition's key. */
  target: string | null;
  /** Goes with every game icon's address, so that new icons are seen. */
  cacheId: string | null;
  /** A session restart runs: no screen is drawn, no other request leaves. */
  restartSession: boolean;
};

const initialState: AppState = {
  appBackground: '',
  assetsUrls: {},
  target: null,
  cacheId: null,
  restartSession: false,
};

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

export const appReducer = createReducer(initialState, (on) => {
  on.addCase(setAppBackground, write('appBackground'))
    .addCase(setAssetsUrls, write('assetsUrls'))
    .addCase(setTarget, write('target'))
    .addCase(setCacheId, write('cacheId'))
    .addCase(setRestartSession, write('restartSession'));
});
