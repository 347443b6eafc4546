import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { followPlayers } from './perPlayer';
import type { RootState } from './slices';

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;

export type AppStore = {
  getState: () => RootState;
  dispatch: AppDispatch;
  subscribe: (listener: () => void) => () => void;
};

let bound: AppStore;

/** Called once, by whoever assembles the store. */
export const bindStore = (assembled: AppStore) => {
  bound = assembled;
  followPlayers(assembled);
};

/** The store for code outside components. It can be imported anywhere, and used once the app has started. */
export const store: AppStore = {
  getState: () => bound.getState(),
  dispatch: ((action: UnknownAction) => bound.dispatch(action)) as AppDispatch,
  subscribe: (listener) => bound.subscribe(listener),
};

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
