import { errorNotice } from '#/components/notices/errorNotice';
import type { PurchaseResponse } from '#/features/rewardCenter/offer/purchaseReward';
import { getText } from '#/services/texts/getText';
import { PURCHASE_RESPONSE } from '#/shared/constants';

/** Title, message and button label for the outcome of a redeem. */
export const responseWords = ({ status, message }: PurchaseResponse) =>
  status === PURCHASE_RESPONSE.SUCCESS
    ? { title: getText('CONGRATULATIONS'), message, button: getText('DONE') }
    : errorNotice(message);
