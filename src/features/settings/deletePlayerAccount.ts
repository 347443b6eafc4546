import { type CallResult, clearUserData, PlayerAccountService } from '#/features/accounts/public';
import { confirmUnfinished } from '#/features/shop/public';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { ServerResponseKeys } from '#/services/http/responseKeys';
import { emptyStoredCredential } from '#/services/session/storedCredential';
import { AppEventBus, EVENT_EMITTER_TYPE } from '#/shared/appEventBus';
import { withinSeconds } from '#/shared/withinSeconds';
import { oneAtATime } from '#/state/oneAtATime';
import { watchPlayer } from '#/state/perPlayer';
import { clearLastLoginInfo, forgetAccount } from '#/state/session';
import { store } from '#/state/store';

/** How many seconds the store may take to confirm what is paid, and then the server: the player cannot leave meanwhile. */
const LIMIT_S = { store: 3, reply: 12 };

/** After a sign-out this never goes on: `callServer` drops the reply, so nothing here touches the next player. */
const requestDeletion = async () => {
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
};

/**
 * Deletes the account and signs out. Sends nothing if the player has left before, or `isStillMeant` says no. Resolves to
 * false when the server does not confirm in time; a late confirmation still signs out.
 */
export const deletePlayerAccount = oneAtATime(async (isStillMeant: () => boolean) => {
  const isStillHere = watchPlayer();
  MetricsFacade.sendEvent(EVENT_TYPES.ACCOUNT_DELETION_REQUESTED, {});
  // Nobody else could confirm what this player has paid for.
  await withinSeconds(LIMIT_S.store, confirmUnfinished());
  if (!isStillHere() || !isStillMeant()) return false;
  return (await withinSeconds(LIMIT_S.reply, requestDeletion())) ?? false;
});
