import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { slices } from './slices';

const reducer = combineReducers(slices);

type State = ReturnType<typeof reducer>;

/** For tests: what the app remembers after these actions, from its first start on or from a given state. */
export const stateAfter = (actions: UnknownAction[], state?: Partial<State>): State =>
  actions.reduce(reducer, { ...reducer(undefined, { type: 'START' }), ...state });
