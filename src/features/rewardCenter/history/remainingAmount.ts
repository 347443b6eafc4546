import { getDecimalAmount } from '../../../shared/numberFormat';
import { EXPIRED_STATE } from '../../../shared/rewardCenterConstants';
import type { OfferHistoryItem } from '../api/types';

/** What a voucher is still worth. */
export const remainingAmount = ({ state, amountLeft }: OfferHistoryItem) =>
  state === EXPIRED_STATE ? '-' : getDecimalAmount(amountLeft ?? 0);
