/*
 * Keeps the coin, premium, loyalty and last-win amounts, each in a slice of its own with one
 * `value`. Setters replace an amount, while adding and subtracting go through `add`, which works
 * on whole numbers. There is no lower limit: 1500 less 2000 is stored as -500.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { wholeNumber } from '#/shared/wholeNumber';
import { ActionTypes } from './actionTypes';
import { writeCount } from './write';

/** The server sends some amounts as strings. */
export type Amount = number | string;

const empty = { value: 0 as Amount };

export const setCoin = createAction<Amount>(ActionTypes.SET_COIN);
export const addCoins = createAction<number>(ActionTypes.ADD_COINS);
export const subtractCoins = createAction<number>(ActionTypes.SUBTRACT_COINS);
export const setPremium = createAction<Amount>(ActionTypes.SET_PREMIUM);
export const setLoyalty = createAction<Amount>(ActionTypes.SET_LOYALTY);
export const addLoyalty = createAction<number>(ActionTypes.ADD_LOYALTY);
export const setLastWin = createAction<Amount>(ActionTypes.SET_LAST_WIN);

/**
 * The stored amount may be a text, and '1500' + 250 would give '1500250' instead of 1750, so both
 * sides become numbers first. An amount without digits counts as 0 and leaves the balance alone.
 */
const add = (state: { value: Amount }, amount: number) => {
  state.value = wholeNumber(state.value, 0) + wholeNumber(amount, 0);
};

export const coinReducer = createReducer(empty, (on) => {
  on.addCase(setCoin, writeCount('value'))
    .addCase(addCoins, (state, { payload }) => add(state, payload))
    .addCase(subtractCoins, (state, { payload }) => add(state, -payload));
});

export const premiumReducer = createReducer(empty, (on) => {
  on.addCase(setPremium, writeCount('value'));
});

export const loyaltyReducer = createReducer(empty, (on) => {
  on.addCase(setLoyalty, writeCount('value')).addCase(addLoyalty, (state, { payload }) => add(state, payload));
});

export const lastWinReducer = createReducer({ value: 0 }, (on) => {
  on.addCase(setLastWin, (state, { payload }) => {
    // The text '12.5' is stored as 12. Without digits the previous win stays.
    state.value = wholeNumber(payload, state.value);
  });
});
