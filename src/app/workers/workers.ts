/*
 * Registers a listener for each of three request actions on one middleware instance, which a store
 * has to include for the loaders to run. Registration happens on import, and an effect that throws
 * leaves its listener in place for the next action.
 */
import { createListenerMiddleware } from '@reduxjs/toolkit';
import { ProgressiveJackpotsSlice, PropertiesSlice, TermsAndConditionsSlice } from '#/state/collections';
import { loadProgressiveJackpots } from './loadProgressiveJackpots';
import { loadProperties } from './loadProperties';
import { loadTermsAndConditions } from './loadTermsAndConditions';

/** The background workers. Every request action starts one, also while others run. */
export const workers = createListenerMiddleware();

const { startListening } = workers;
startListening({
  actionCreator: TermsAndConditionsSlice.actions.termsAndConditionsRequestData,
  effect: loadTermsAndConditions,
});
startListening({
  actionCreator: ProgressiveJackpotsSlice.actions.progressiveJackpotsRequestData,
  effect: loadProgressiveJackpots,
});
startListening({ actionCreator: PropertiesSlice.actions.propertiesRequestData, effect: loadProperties });
