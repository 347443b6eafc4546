/*
 * Sends one bonus link to the server and reports the outcome to analytics. A paid link is reported
 * with its reward and the balances before it, a refused one as an error event, and the reply goes
 * back to the caller in both cases. If the request itself fails, the rejection passes through and
 * neither event is sent.
 */
import { balanceBefore } from '#/features/bonuses/balanceBefore';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { callServer } from '#/services/http/callServer';
import { apiPost } from '#/services/http/requestHelper';
import { watchGain } from '#/services/http/watchPayment';
import { Endpoints } from '#/shared/endpoints';
import type { BonusLinkReply, PendingMessage } from '#/state/pendingMessages';

const LINK_REFUSED_CODE = 15;

const sendClaimed = (id: PendingMessage['id'], { redeem }: BonusLinkReply) => {
  // Gives the amount for the reward's own currency and an empty string for the other: 1500 coins
  // make coins 1500 and points ''.
  const amountIn = (currency: string) => (redeem?.currency === currency ? redeem.amount : '');
  const [coins, points] = [amountIn('coins'), amountIn('loyalty')];
  MetricsFacade.sendEvent(EVENT_TYPES.BONUS_LINK_CLAIMED, {
    coins,
    loyalty_points: points,
    balance_before: balanceBefore('coin', coins),
    loyalty_points_before: balanceBefore('loyalty', points),
    id,
  });
};

/** After a lost reply, the reward is what the balances have gained: a link pays in one currency. */
const watchReward = () => {
  // Starts watching when the options of the request are built, before it is sent, so the gain is
  // measured from the balances before the claim.
  const gain = watchGain();
  return async (): Promise<BonusLinkReply | undefined> => {
    const { coin = 0, loyalty = 0 } = await gain();
    // Exactly one balance may have grown. A gain of 1500 coins alone is taken as the reward; 1500
    // coins with 20 loyalty points can't be told apart from other income and gives undefined, as
    // does no gain.
    if (coin > 0 && loyalty === 0) return { success: true, redeem: { currency: 'coins', amount: coin } };
    if (loyalty > 0 && coin === 0) return { success: true, redeem: { currency: 'loyalty', amount: loyalty } };
    return undefined;
  };
};

/** Claims a bonus link. A refusal resolves with `success` false. */
export const submitBonusableLink = async ({ id, hash }: PendingMessage) => {
  const request = { endpoint: Endpoints.SUBMIT_BONUSABLE_LINK, body: { blink_id: id, blink_hash: hash } };
  const reply = await callServer(
    FrontendErrorCodes.SUBMIT_BONUSABLE_LINK_FAIL,
    () => apiPost<BonusLinkReply>(request, true),
    { keepsRefusal: true, ifPaid: { find: watchReward() } },
  );
  if (reply.success) sendClaimed(id, reply);
  else
    MetricsFacade.sendEvent(EVENT_TYPES.ERROR_CREATED, {
      description: `The bonus link ${id} could not be claimed`,
      code: LINK_REFUSED_CODE,
    });
  return reply;
};
