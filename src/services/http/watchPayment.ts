import { wholeAmount } from '#/shared/numberFormat';
import { wholeNumber } from '#/shared/wholeNumber';
import { selectOpenGame } from '#/state/games';
import { store } from '#/state/store';

/** What a request changes the balances by. */
export type Payment = { coin?: number; loyalty?: number };

const balanceOf = (name: keyof Payment) => wholeNumber(store.getState()[name].value, 0);

/** Call it before a paying request, for its `ifPaid`: returns `reply` if the balances have changed by just the payment. */
export const watchPayment = <Reply>(payment: Payment, reply: Reply) => {
  // A server may write its numbers as texts, which "+" would join.
  const [coin, loyalty] = [wholeAmount(payment.coin), wholeAmount(payment.loyalty)];
  if (coin === 0 && loyalty === 0) return undefined;
  const expected = { coin: balanceOf('coin') + coin, loyalty: balanceOf('loyalty') + loyalty };
  return () => (balanceOf('coin') === expected.coin && balanceOf('loyalty') === expected.loyalty ? reply : undefined);
};

const payingRequests = { sent: 0, open: 0 };

/** The HTTP client calls it for every paying request. Returns what to call at its end. */
export const countPayingRequest = () => {
  payingRequests.sent += 1;
  payingRequests.open += 1;
  return () => void (payingRequests.open -= 1);
};

const isPlaying = () => selectOpenGame(store.getState()).gameId !== '';

/**
 * Call it before a paying request whose amount only the reply tells. Returns what the balances have gained since, or
 * nothing if a game or another paying request may have changed them too.
 */
export const watchGain = () => {
  const before = { coin: balanceOf('coin'), loyalty: balanceOf('loyalty') };
  const isAlone = payingRequests.open === 0 && !isPlaying();
  const only = payingRequests.sent + 1;
  return (): Payment =>
    isAlone && payingRequests.sent === only && !isPlaying()
      ? { coin: balanceOf('coin') - before.coin, loyalty: balanceOf('loyalty') - before.loyalty }
      : {};
};
