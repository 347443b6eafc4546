import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { slices } from './slices';

const reducer = combineReducers(slices);

type State = ReturnType<typeof reducer>;

/** For tests: the state after these actions, starting from the initial state or a given one. */
export const stateAfter = (actions: UnknownAction[], state?: Partial<State>): State =>
  actions.reduce(reducer, { ...reducer(undefined, { type: 'START' }), ...state });
