import { createAction, createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from './actionTypes';
import { clearToken } from './session';
import { write } from './write';

type LoadState = {
  /** The start-up preload of pictures: how many there are, and one entry for each that is done. */
  assets: { processed: unknown[]; referenceCount: number };
  /** When the last start data came, in milliseconds since the epoch. */
  lastInitApp: number;
  initAssetsLoaded: boolean;
  initTextsLoaded: boolean;
  /** The start data with its keys named, or -1 when the preloader ended without a session. */
  initAppResponse: Record<string, unknown> | -1;
  isInitAppExecuting: boolean;
  isDiveInitialized: boolean;
};

const initialState: LoadState = {
  assets: { processed: [], referenceCount: 0 },
  lastInitApp: 0,
  initAssetsLoaded: false,
  initTextsLoaded: false,
  initAppResponse: {},
  isInitAppExecuting: false,
  isDiveInitialized: false,
};

export const setAssetReferenceCount = createAction<number>(ActionTypes.SET_ASSET_REFERENCE_COUNT);
/** Takes a batch of loaded assets: hundreds of single dispatches would be noticeably slow. */
export const markAssetLoaded = createAction<unknown[]>(ActionTypes.MARK_ASSET_LOADED);
export const setInitAssetsLoaded = createAction<boolean>(ActionTypes.SET_INIT_ASSETS_LOADED);
export const setInitTextsLoaded = createAction<boolean>(ActionTypes.SET_INIT_TEXTS_LOADED);
/** A value for `lastInitApp` that makes the lobby reload its data. */
export const LONG_AGO = 1;
export const setLastInitApp = createAction<number>(ActionTypes.SET_LAST_INIT_APP);
export const setInitAppResponse = createAction<LoadState['initAppResponse']>(ActionTypes.SET_INIT_APP_RESPONSE);
export const setIsInitAppExecuting = createAction<boolean>(ActionTypes.SET_IS_INIT_APP_EXECUTING);
export const setIsDiveInitialized = createAction<boolean>(ActionTypes.SET_IS_DIVE_INITIALIZED);

export const loadReducer = createReducer(initialState, (on) => {
  on.addCase(setAssetReferenceCount, (state, { payload }) => {
    state.assets.referenceCount = payload;
  })
    .addCase(markAssetLoaded, (state, { payload }) => {
      state.assets.processed.push(...payload);
    })
    .addCase(setInitAssetsLoaded, write('initAssetsLoaded'))
    .addCase(setInitTextsLoaded, write('initTextsLoaded'))
    .addCase(setLastInitApp, write('lastInitApp'))
    .addCase(setInitAppResponse, write('initAppResponse'))
    .addCase(setIsInitAppExecuting, write('isInitAppExecuting'))
    .addCase(clearToken, (state) => {
      state.isInitAppExecuting = false;
      // The next player waits for their own: the lobby opens as soon as there are start data.
      state.lastInitApp = 0;
      state.initAppResponse = {};
    })
    .addCase(setIsDiveInitialized, write('isDiveInitialized'));
});
