import { Endpoints } from '#/shared/endpoints';
import { wholeAmount } from '#/shared/numberFormat';
import { wholeNumber } from '#/shared/wholeNumber';
import { selectOpenGame } from '#/state/games';
import { perPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import type { IfPaid } from './callServer';
import { httpHandlers } from './httpHandlers';

/** What a request changes the balances by. */
export type Payment = { coin?: number; loyalty?: number };
type Amounts = Required<Payment>;

const NOTHING: Amounts = { coin: 0, loyalty: 0 };

const balances = (): Amounts => {
  const { coin, loyalty } = store.getState();
  return { coin: wholeNumber(coin.value, 0), loyalty: wholeNumber(loyalty.value, 0) };
};
const add = (one: Amounts, other: Amounts) => ({ coin: one.coin + other.coin, loyalty: one.loyalty + other.loyalty });

/** So many have thousands of sums. Of more payments at once, the first are not found. */
const MOST_OPEN = 12;

/** The balances that these payments can lead to, depending on which of them are done. */
const sumsOf = (before: Amounts, payments: Amounts[]) => {
  let sums = [before];
  for (const payment of payments.slice(-MOST_OPEN)) sums = sums.flatMap((sum) => [sum, add(sum, payment)]);
  return sums;
};

/** The payments whose outcome is not known yet, and the balances if none of them is done. */
const ledger = perPlayer(() => ({ before: NOTHING, open: [] as Amounts[] }));

/**
 * Call it before a paying request, for its `ifPaid`: gives `reply` if the balances can only have become what they are with
 * this payment, whichever of the others that are open at the same time are done.
 */
export const watchPayment = <Reply>(payment: Payment, reply: Reply): IfPaid<Reply> | undefined => {
  // A server may write its numbers as texts, which "+" would join.
  const own = { coin: wholeAmount(payment.coin), loyalty: wholeAmount(payment.loyalty) };
  if (own.coin === 0 && own.loyalty === 0) return undefined;
  const account = ledger();
  const [now, sums] = [balances(), sumsOf(account.before, account.open)];
  // A game or a purchase may have changed either balance while others were open.
  for (const name of ['coin', 'loyalty'] as const)
    if (!sums.some((sum) => sum[name] === now[name])) account.before = { ...account.before, [name]: now[name] };
  account.open.push(own);

  const find = async () => {
    await httpHandlers.readBalances();
    const others = account.open.filter((one) => one !== own);
    // Of equal ones, the first is the likelier to have arrived: a later one does not stand for it.
    const isLaterTwin = (one: Amounts) =>
      account.open.indexOf(one) > account.open.indexOf(own) && one.coin === own.coin && one.loyalty === own.loyalty;
    const withIt = sumsOf(add(account.before, own), others);
    const withoutIt = sumsOf(
      account.before,
      others.filter((one) => !isLaterTwin(one)),
    );
    // A game that is played meanwhile changes the coins, but not the points.
    const name = own.loyalty === 0 ? 'coin' : 'loyalty';
    const isNow = (sum: Amounts) => sum[name] === balances()[name];
    return withIt.some(isNow) && !withoutIt.some(isNow) ? reply : undefined;
  };
  const end = (isPaid: boolean) => {
    account.open = account.open.filter((one) => one !== own);
    if (isPaid) account.before = add(account.before, own);
  };
  return { find, end };
};

const payingRequests = { sent: 0, open: 0 };

/** The HTTP client calls it for every paying request. Returns what to call at its end. */
export const countPayingRequest = (path: string) => {
  // Sent at each start, and it seldom pays. If it does, the level shows it.
  if (path === Endpoints.LEVEL_UP) return () => {};
  payingRequests.sent += 1;
  payingRequests.open += 1;
  return () => void (payingRequests.open -= 1);
};

const isPlaying = () => selectOpenGame(store.getState()).gameId !== '';
const level = () => store.getState().levelInfo.level;

/**
 * Call it before a paying request whose amount only the reply tells. Returns what the balances have gained since, or
 * nothing if a game, a new level or another paying request may have changed them too.
 */
export const watchGain = () => {
  const [before, levelBefore] = [balances(), level()];
  const isAlone = payingRequests.open === 0 && ledger().open.length === 0 && !isPlaying();
  const only = payingRequests.sent + 1;
  return async (): Promise<Payment> => {
    await httpHandlers.readBalances();
    const { coin, loyalty } = balances();
    return isAlone && payingRequests.sent === only && !isPlaying() && level() === levelBefore
      ? { coin: coin - before.coin, loyalty: loyalty - before.loyalty }
      : {};
  };
};
