import { wholeNumber } from '#/shared/wholeNumber';
import { store } from '#/state/store';

/** An amount as a number, also from a display text with separators. 0 for what is missing. */
export const readAmount = (amount: string | number | null | undefined) =>
  wholeNumber(String(amount).replaceAll(',', ''), 0);

/** For claim events: the stored balance less the amount, as text. A reply's balances are stored before it is read. */
export const balanceBefore = (balance: 'coin' | 'loyalty', amount: string | number | null | undefined) =>
  String(wholeNumber(store.getState()[balance].value, 0) - readAmount(amount));
