import { createAction, createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from './actionTypes';

/** What the player said when asked to rate the app, and in which session and version. */
export type RatingAnswer = { response: string; restartToken: string; playerId: string | null; appVersion: string };

export const setUserResponse = createAction<RatingAnswer>(ActionTypes.SET_USER_RESPONSE);

export const rateTheAppReducer = createReducer({ userResponse: {} as { response?: RatingAnswer } }, (on) => {
  on.addCase(setUserResponse, (state, { payload }) => {
    state.userResponse.response = payload;
  });
});
