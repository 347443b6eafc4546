import type { OfferHistoryItem } from '#/features/rewardCenter/api/types';
import { getDecimalAmount } from '#/shared/numberFormat';
import { EXPIRED_STATE } from '#/shared/rewardCenterConstants';

/** What a voucher is still worth. */
export const remainingAmount = ({ state, amountLeft }: OfferHistoryItem) =>
  state === EXPIRED_STATE ? '-' : getDecimalAmount(amountLeft ?? 0);
