/*
 * Holds the feature flags, which start from built-in defaults and are overwritten by what
 * `setFeatureFlags` brings.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { FLAG_DEFAULT_VALUES, type FeatureFlags } from '#/shared/featureFlags';
import { ActionTypes } from './actionTypes';

export const setFeatureFlags = createAction<FeatureFlags>(ActionTypes.SET_FEATURE_FLAGS);

export const featureFlagsReducer = createReducer({ enabledFeatures: FLAG_DEFAULT_VALUES }, (on) => {
  on.addCase(setFeatureFlags, (state, { payload }) => {
    // A flag that the payload leaves out keeps its present value; it doesn't go back to its
    // default.
    Object.assign(state.enabledFeatures, payload);
  });
});
