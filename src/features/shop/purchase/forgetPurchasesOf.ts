import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { reportFailure } from '#/services/analytics/reportFailure';
import { forgetRequestsOf } from './purchaseRequests';
import { forgetTransactionsOf } from './unfinishedTransactions';

/**
 * Drops what the device keeps of the purchases of a player who will never come back. The store still holds what was
 * paid, and the next buy of the product on this device gets it.
 */
export const forgetPurchasesOf = async (playerId: string) => {
  try {
    await forgetRequestsOf(playerId);
    await forgetTransactionsOf(playerId);
  } catch (error) {
    reportFailure(FrontendErrorCodes.PURCHASE_ERROR_HANDLER_LISTENER, error);
  }
};
