/*
 * Requests a level-up and, if it is granted, brings the client up to date. The reply's keys are
 * translated first, and the game rooms, analytics, profile and XP threshold are handled from that
 * translated reply. Listeners are told last, when the new threshold is already in the store. A
 * refusal ends the call before any of these steps.
 */
import { getPlayerProfile } from '#/features/accounts/public';
import { fetchGameRooms } from '#/features/games/public';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { callServer, UNREPORTED } from '#/services/http/callServer';
import { isRefusal, isReply } from '#/services/http/requestFailure';
import { apiGet } from '#/services/http/requestHelper';
import { LevelUpResponseKeys } from '#/services/http/responseKeys';
import { transformObjectResponseKeys } from '#/services/http/transformResponse';
import { Endpoints } from '#/shared/endpoints';
import { makeEventEmitter } from '#/shared/eventEmitter';
import { wholeNumber } from '#/shared/wholeNumber';
import { setXpRequired } from '#/state/progression';
import { store } from '#/state/store';
import { balanceBefore } from './balanceBefore';

type LevelUpResponse = {
  /** XP still missing for the next level. */
  XP_TO_NEXT: number | string | null;
  REWARD: { currentLevel: number; c: number };
  CAMPAIGN_INFO: { appsflyer?: string } | null;
  TIMED_BONUS_AMOUNT: number | null;
  OUT_OF_COINS_PKG_INFO: object | null;
};

const events = makeEventEmitter<{ LEVEL_UP: LevelUpResponse }>();

/** Asks the server for a level-up and emits "LEVEL_UP" with its reply. */
export const LevelUpInterface = {
  on: events.on,
  off: events.off,

  async tryLevelUp() {
    // No result means no new level.
    const ask = async () => {
      const result = await apiGet({ endpoint: Endpoints.LEVEL_UP }, true);
      return isReply(result) ? result : { success: false };
    };
    const reply = await callServer(UNREPORTED, ask, { keepsRefusal: true });
    // Only a refusal gives false; a granted level-up resolves to undefined, so callers must
    // compare with false and not test for truthiness.
    if (isRefusal(reply)) return false;
    const levelUp = transformObjectResponseKeys(reply, LevelUpResponseKeys) as LevelUpResponse;
    const { XP_TO_NEXT, REWARD, CAMPAIGN_INFO } = levelUp;
    // A higher level unlocks games.
    void fetchGameRooms(true);
    // The event is sent before the profile is requested below, so that xp_before comes from the
    // store as it was until then.
    if (CAMPAIGN_INFO?.appsflyer === 'yes') {
      MetricsFacade.sendEvent(EVENT_TYPES.LEVEL_UP, {
        level_after: REWARD.currentLevel,
        xp_before: String(store.getState().xpInfo.xp),
        coins: REWARD.c,
        balance_before: balanceBefore('coin', REWARD.c),
      });
    }
    await getPlayerProfile();
    // The server gives the XP still missing, while the store keeps a total: with 200 missing and
    // 800 owned, it becomes 1000. The XP is read only after the profile request has finished. If
    // that request rejects, neither the threshold nor the event follows.
    store.dispatch(setXpRequired(wholeNumber(XP_TO_NEXT, 0) + wholeNumber(store.getState().xpInfo.xp, 0)));
    events.emit('LEVEL_UP', levelUp);
    return undefined;
  },
};
