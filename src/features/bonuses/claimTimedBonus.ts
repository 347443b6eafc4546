import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { callServer } from '#/services/http/callServer';
import { apiGet } from '#/services/http/requestHelper';
import { watchPayment } from '#/services/http/watchPayment';
import { Endpoints } from '#/shared/endpoints';
import { store } from '#/state/store';
import { balanceBefore, readAmount } from './balanceBefore';

type TimedBonusReply = {
  /** Whether the bonus was ready and has been paid. */
  success: boolean;
  rewardAmount?: number | string;
  rewardCurrency?: string;
  /** Seconds until the next one is ready. */
  timeLeft?: number | string;
  timeInterval?: number | string;
};

/** Claims the timed bonus. A refusal is returned too: it says when the next one is ready. */
export const claimTimedBonus = async () => {
  const { rewardAmount } = store.getState().consumables.timedBonus as Partial<TimedBonusReply>;
  const reply = await callServer(
    FrontendErrorCodes.CLAIM_TIMED_BONUS_FAIL,
    () => apiGet<TimedBonusReply>({ endpoint: Endpoints.CLAIM_TIMED_BONUS }, true),
    { keepsRefusal: true, ifPaid: watchPayment({ coin: readAmount(rewardAmount) }, { success: true, rewardAmount }) },
  );
  if (reply.success)
    MetricsFacade.sendEvent(EVENT_TYPES.TIMED_BONUS_CLAIMED, {
      balance_before: balanceBefore('coin', reply.rewardAmount),
      coins: String(readAmount(reply.rewardAmount)),
    });
  return reply;
};
