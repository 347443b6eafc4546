import { store } from '../../state/store';
import { wholeNumber } from '../../state/write';
import { httpHandlers } from './httpHandlers';
import type { RequestFailure } from './requestFailure';

/** What a request changes the balances by. */
export type Payment = { coin?: number; loyalty?: number };

const balanceOf = (name: keyof Payment) => wholeNumber(store.getState()[name].value, 0);

/**
 * Call it before a paying request. If that fails, the returned function tells whether it was done all the same: only the
 * reply was lost, and the balances that are then fetched have changed by just the payment.
 */
export const watchPayment = ({ coin = 0, loyalty = 0 }: Payment) => {
  const expected = { coin: balanceOf('coin') + coin, loyalty: balanceOf('loyalty') + loyalty };
  return async ({ kind }: RequestFailure) => {
    if (kind === 'refused' || (coin === 0 && loyalty === 0)) return false;
    await httpHandlers.whenBalancesAreKnown();

    return balanceOf('coin') === expected.coin && balanceOf('loyalty') === expected.loyalty;
  };
};
