/*
 * Ties three request actions to their loaders. `takeEvery` forks a new run for each matching
 * action, so a second request neither waits for nor cancels a load that is still under way.
 */
import { all, takeEvery } from 'redux-saga/effects';
import { ProgressiveJackpotsSlice, PropertiesSlice, TermsAndConditionsSlice } from '#/state/collections';
import { loadProgressiveJackpots } from './loadProgressiveJackpots';
import { loadProperties } from './loadProperties';
import { loadTermsAndConditions } from './loadTermsAndConditions';

/** The background workers, which run for the lifetime of the app. */
export function* rootSaga() {
  yield all([
    takeEvery(TermsAndConditionsSlice.actions.termsAndConditionsRequestData, loadTermsAndConditions),
    takeEvery(ProgressiveJackpotsSlice.actions.progressiveJackpotsRequestData, loadProgressiveJackpots),
    takeEvery(PropertiesSlice.actions.propertiesRequestData, loadProperties),
  ]);
}
