/*
 * Loads the progressive jackpots into their slice, with `loadCollection` taking care of the
 * loading flag, failures and players who have left.
 */
import { apiGet } from '#/services/http/requestHelper';
import { validateJson } from '#/services/http/validateJson';
import { Endpoints } from '#/shared/endpoints';
import { ProgressiveJackpotsSlice } from '#/state/collections';
import { expectReply, loadCollection } from './loadCollection';

const {
  progressiveJackpotsIsFetching: isFetching,
  progressiveJackpotsRequestError: failed,
  progressiveJackpotsRequestDataSuccess: succeeded,
} = ProgressiveJackpotsSlice.actions;

type Reply = Parameters<typeof succeeded>[0];

export const loadProgressiveJackpots = loadCollection({ isFetching, failed }, async () => {
  const endpoint = Endpoints.PROGRESSIVE_JACKPOTS;
  // Without a reply, `expectReply` throws, so the failure action is dispatched and `succeeded`
  // never sees an empty value.
  const reply = expectReply(await apiGet<Reply>({ endpoint, shouldSkipIsConnectedCheck: true }));
  validateJson(endpoint, reply);
  return succeeded(reply);
});
