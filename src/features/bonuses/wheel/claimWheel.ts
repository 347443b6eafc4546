/*
 * Claims the daily wheel bonus through the query API and then sends the analytics event. The wheel
 * data loaded before the claim has two uses: its totals tell `watchPayment` which coins and
 * loyalty points to expect, and they fill the event. The claim reply adds the streak amounts.
 */
import { balanceBefore, readAmount } from '#/features/bonuses/balanceBefore';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { reportFailure } from '#/services/analytics/reportFailure';
import { callServer, UNREPORTED } from '#/services/http/callServer';
import { UNSUBSCRIBED } from '#/services/http/UNSUBSCRIBED';
import { watchPayment } from '#/services/http/watchPayment';
import { oneAtATime } from '#/state/oneAtATime';
import { store } from '#/state/store';
import { dailyWheelApi } from './dailyWheelApi';
import type { ClaimRecord, DailyWheelData } from './dailyWheelData';

const claimLogHandler = (claim: ClaimRecord, data: DailyWheelData | undefined, skipped: boolean) => {
  // Without wheel data the fields are undefined and the tier lookup is skipped, so the event goes
  // out with fewer values. The `?? undefined` below turns a null total into an absent one.
  const { bonusInfo, totalLoyalty, totalCoinsAfterTierBonus } = data ?? {};
  const tier = bonusInfo?.MEMBER_TIERS.find(({ tier_name }) => tier_name === bonusInfo.CURRENT_MEMBER_TIER);
  MetricsFacade.sendEvent(EVENT_TYPES.DAILY_WHEEL_CLAIMED, {
    balance_before: balanceBefore('coin', totalCoinsAfterTierBonus),
    loyalty_points_before: balanceBefore('loyalty', totalLoyalty),
    loyalty_points: totalLoyalty ?? undefined,
    coins: totalCoinsAfterTierBonus ?? undefined,
    streak_coins: claim.login_streak_coins_list?.[claim.current_reward_day]?.amount,
    streak_loyalty_points: claim.login_streak_loyalty_list?.[claim.current_reward_day]?.amount,
    login_streak: claim.login_streak_day,
    skipped,
    ...(tier && { tier_bonus: `${tier.daily_bonus_boost_percentage}%` }),
    user_level: store.getState().levelInfo.level,
  });
};

/** Claims the day's bonus and sends its event. Rejects when the claim fails or is refused, never because of the event. */
export const claimWheel = oneAtATime(async (data: DailyWheelData | undefined, skipped: boolean) => {
  // The claim is declared as a query, so without `forceRefetch` a cached result could be returned
  // and no claim sent.
  const request = dailyWheelApi.endpoints.getDailyWheelBonus.initiate(undefined, {
    forceRefetch: true,
    ...UNSUBSCRIBED,
  });
  const [coin, loyalty] = [readAmount(data?.totalCoinsAfterTierBonus), readAmount(data?.totalLoyalty)];
  const day = data?.bonusInfo.CURRENT_REWARD_DAY ?? 0;
  // The reply prepared for a detected payment holds just the day. The event is still sent in that
  // case, but its streak amounts and login streak are undefined.
  const { claim } = await callServer(UNREPORTED, () => store.dispatch(request).unwrap(), {
    ifPaid: watchPayment({ coin, loyalty }, { claim: { current_reward_day: day } }),
  });
  // The server has answered by now, so an error while building the event is reported and dropped.
  // Let through, it would make a successful claim look like a failed one.
  try {
    if (claim) claimLogHandler(claim, data, skipped);
  } catch (error) {
    reportFailure(FrontendErrorCodes.CLAIM_DAILY_BONUS_FAIL, error);
  }
  return { success: true };
});
