import { Endpoints } from '#/shared/endpoints';
import { MISSIONS_ACTIONS } from '#/shared/MissionsConstants';

/** Path fragments of the requests that grant or charge coins, points or a pass. */
const PAYING = [
  Endpoints.FINISH_MOBILE_PURCHASE,
  Endpoints.CLAIM_FREE_CONSUMABLE,
  Endpoints.CLAIM_DAILY_BONUS,
  Endpoints.COLLECT_WELCOME_BONUS,
  Endpoints.CLAIM_TIMED_BONUS,
  Endpoints.WATCH_AND_EARN_COMPLETE,
  Endpoints.SUBMIT_BONUSABLE_LINK,
  Endpoints.LEVEL_UP,
  Endpoints.COLLECT_MESSAGE_REWARDS,
  Endpoints.PURCHASE_OFFER,
  Endpoints.LINK_LOYALTY_CARD,
  Endpoints.REGISTER_REWARD_CARD,
  `?action=${MISSIONS_ACTIONS.CLAIM_MISSION_REWARD}`,
];

export const isPayingRequest = (path: string) => PAYING.some((part) => path.includes(part));
