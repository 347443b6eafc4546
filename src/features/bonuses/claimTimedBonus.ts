import { EVENT_TYPES } from '../../services/analytics/eventTypes';
import { FrontendErrorCodes } from '../../services/analytics/frontendErrorCodes';
import { MetricsFacade } from '../../services/analytics/metricsFacade';
import { callServer } from '../../services/http/callServer';
import { apiGet } from '../../services/http/requestHelper';
import { Endpoints } from '../../shared/endpoints';
import { store } from '../../state/store';
import { wholeNumber } from '../../state/write';

type TimedBonusReply = {
  /** The bonus was ready. */
  success: boolean;
  rewardAmount: number | string;
  rewardCurrency: string;
  /** Seconds until the next one is ready. */
  timeLeft: number | string;
  timeInterval: number | string;
};

/** Claims the bonus that comes from time to time. Gives the next one, also when this one was not ready. */
export const claimTimedBonus = async () => {
  const reply = await callServer(
    FrontendErrorCodes.CLAIM_TIMED_BONUS_FAIL,
    () => apiGet<TimedBonusReply>({ endpoint: Endpoints.CLAIM_TIMED_BONUS }, true),
    { keepsRefusal: true },
  );
  if (reply.success) {
    const coins = wholeNumber(reply.rewardAmount, 0);
    // The reply's balance is in the store by now.
    const balance = wholeNumber(store.getState().coin.value, 0) - coins;
    MetricsFacade.sendEvent(EVENT_TYPES.TIMED_BONUS_CLAIMED, { balance_before: String(balance), coins: String(coins) });
  }
  return reply;
};
