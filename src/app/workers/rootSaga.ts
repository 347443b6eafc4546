import { all, takeEvery } from 'redux-saga/effects';
import { ProgressiveJackpotsSlice, PropertiesSlice, TermsAndConditionsSlice } from '../../state/collections';
import { loadProgressiveJackpots } from './loadProgressiveJackpots';
import { loadProperties } from './loadProperties';
import { loadTermsAndConditions } from './loadTermsAndConditions';

/** The background workers, from the store's creation to the end of the process. */
export function* rootSaga() {
  yield all([
    takeEvery(TermsAndConditionsSlice.actions.termsAndConditionsRequestData, loadTermsAndConditions),
    takeEvery(ProgressiveJackpotsSlice.actions.progressiveJackpotsRequestData, loadProgressiveJackpots),
    takeEvery(PropertiesSlice.actions.propertiesRequestData, loadProperties),
  ]);
}
