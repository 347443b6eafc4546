/*
 * Loads the terms and conditions into their slice by way of `loadCollection`, which also reports
 * failures.
 */
import { apiGet } from '#/services/http/requestHelper';
import { validateJson } from '#/services/http/validateJson';
import { Endpoints } from '#/shared/endpoints';
import { TermsAndConditionsSlice } from '#/state/collections';
import { expectReply, loadCollection } from './loadCollection';

const {
  termsAndConditionsIsFetching: isFetching,
  termsAndConditionsRequestError: failed,
  termsAndConditionsRequestDataSuccess: succeeded,
} = TermsAndConditionsSlice.actions;

type Reply = Parameters<typeof succeeded>[0];

export const loadTermsAndConditions = loadCollection({ isFetching, failed }, async () => {
  const endpoint = Endpoints.TERMS_AND_CONDITIONS;
  // Unlike the jackpots and properties, this request does not ask to skip the connection check. A
  // missing reply becomes an `offline` failure.
  const reply = expectReply(await apiGet<Reply>({ endpoint }));
  validateJson(endpoint, reply);
  return succeeded(reply);
});
