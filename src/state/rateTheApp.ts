import { createAction, createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from './actionTypes';
import { forgetAccount } from './session';

/** What the player said when asked to rate the app, and in which session and version. */
export type RatingAnswer = { response: string; restartToken: string; playerId: string | null; appVersion: string };

export const setUserResponse = createAction<RatingAnswer>(ActionTypes.SET_USER_RESPONSE);

export const rateTheAppReducer = createReducer({ userResponse: {} as { response?: RatingAnswer } }, (on) => {
  on.addCase(setUserResponse, (state, { payload }) => {
    state.userResponse.response = payload;
  }).addCase(forgetAccount, ({ userResponse: { response } }) => {
    // Keep the answer, which belongs to the device; remove only what identifies the account.
    if (response) Object.assign(response, { restartToken: '', playerId: null });
  });
});
