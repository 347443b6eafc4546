import { all } from 'redux-saga/effects';

/** The background workers, from the store's creation to the end of the process. */
export function* rootSaga() {
  yield all([]);
}
