import { type CallResult, clearUserData, PlayerAccountService } from '#/features/accounts/public';
import { confirmUnfinished } from '#/features/shop/public';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { ServerResponseKeys } from '#/services/http/responseKeys';
import { emptyStoredCredential } from '#/services/session/storedCredential';
import { AppEventBus, EVENT_EMITTER_TYPE } from '#/shared/appEventBus';
import { oneAtATime } from '#/state/oneAtATime';
import { clearLastLoginInfo, forgetAccount } from '#/state/session';
import { store } from '#/state/store';

/** Deletes the account and signs out. Resolves to false, changing nothing, when the server does not confirm. */
export const deletePlayerAccount = oneAtATime(async () => {
  MetricsFacade.sendEvent(EVENT_TYPES.ACCOUNT_DELETION_REQUESTED, {});
  // Nobody else could confirm what this player has paid for.
  await confirmUnfinished();
  const reply = await PlayerAccountService.deletePlayerAccount();
  if (!(reply?.[ServerResponseKeys.CALL_RESPONSE] as CallResult | undefined)?.success) return false;
  const { playerId } = store.getState().playerInfo;
  // Nothing may be awaited between these two: while there is a session, the lobby would save its tokens again.
  store.dispatch(clearLastLoginInfo());
  clearUserData();
  store.dispatch(forgetAccount(playerId));
  if (playerId) AppEventBus.emit(EVENT_EMITTER_TYPE.ACCOUNT_GONE, playerId);
  await emptyStoredCredential(playerId);
  return true;
});
