import { createAction, createReducer, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { ActionTypes } from './actionTypes';
import { write } from './write';

export const SPIN_PHASE = { WAGE: 'WAGE', WIN: 'WIN' } as const;

/** The last stake or win that the open game reported, with the balance before and after it. */
export type SpinEvent = {
  playerId: string | null;
  /** A change of this tells the mission progress that a new event has come. */
  createdTimestamp: number | null;
  spinPhase: keyof typeof SPIN_PHASE | null;
  gameId: string | null;
  amount: number | null;
  balanceBefore: number | null;
  balanceAfter: number | null;
};

const nothing: SpinEvent = {
  playerId: null,
  createdTimestamp: null,
  spinPhase: null,
  gameId: null,
  amount: null,
  balanceBefore: null,
  balanceAfter: null,
};

const spinEvents = createSlice({
  name: 'SPIN_EVENT',
  initialState: nothing,
  reducers: {
    /** Merges the payload, ignoring falsy values, including a balance of 0. */
    setSpinEvent: (state, { payload }: PayloadAction<Partial<SpinEvent>>) => ({
      ...state,
      ...Object.fromEntries(Object.entries(payload).filter(([, value]) => value)),
    }),
    clearSpinEvent: () => nothing,
  },
});
export const { setSpinEvent, clearSpinEvent } = spinEvents.actions;
export const spinEventsReducer = spinEvents.reducer;

export const setNewAgsiBet = createAction<number>(ActionTypes.SET_NEW_AGSI_BET);
export const setFeatureModeEnabled = createAction<boolean>(ActionTypes.SET_FEATURE_MODE_ENABLED);

/** State of the Agsi provider's games, kept between their messages: the stake and whether free games are running. */
export const agsiReducer = createReducer({ betValue: 0, featureModeEnabled: false }, (on) => {
  on.addCase(setNewAgsiBet, write('betValue')).addCase(setFeatureModeEnabled, write('featureModeEnabled'));
});
