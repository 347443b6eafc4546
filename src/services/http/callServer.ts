import { reportFailure } from '#/services/analytics/reportFailure';
import { withinSeconds } from '#/shared/withinSeconds';
import { sessionToken } from '#/state/currentSession';
import { watchPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { httpHandlers } from './httpHandlers';
import { findRefusal, RequestFailure, toRequestFailure } from './requestFailure';

/** A code of `FrontendErrorCodes`, or a function that reports the failure itself. */
type Report = number | ((failure: RequestFailure) => void);

/**
 * Finds out whether a request was done although its reply was lost. Called when the balances and passes have been fetched
 * again, or cannot be for now; returns a reply in place of the lost one if they show the payment.
 */
export type IfPaid<Reply> = () => Reply | undefined | Promise<Reply | undefined>;

type Options<Reply> = {
  /** Names the call in the message of a refusal. */
  name?: string;
  /** Returns a refusal (`success` false) to the caller instead of throwing it. */
  keepsRefusal?: boolean;
  /** For a paying request. */
  ifPaid?: IfPaid<Reply>;
};

/** For calls that have no error code. */
export const UNREPORTED: Report = () => {};

const check = <Reply>(
  reply: Reply | false | null | undefined | '',
  { name = 'Server', keepsRefusal }: Options<Reply>,
) => {
  if (reply === false || reply === null || reply === undefined || reply === '') {
    if (!store.getState().device.isConnected) throw new RequestFailure('offline', `${name} needs a connection.`);
    throw new RequestFailure(reply === false ? 'refused' : 'badReply', `[${name}-response] There is no result.`, 200);
  }
  const refusal = findRefusal(reply);
  if (refusal && !keepsRefusal) throw new RequestFailure('refused', `[${name}-response] ${refusal.error}`, 200, reply);
  return reply;
};

/** The player waits for the outcome: what is known after these times decides. */
const SEARCH = { balancesS: 4, ifPaidS: 2 };

const findPayment = async <Reply>({ kind }: RequestFailure, ifPaid?: IfPaid<Reply>) => {
  if (!ifPaid || kind === 'refused') return undefined;
  await withinSeconds(SEARCH.balancesS, httpHandlers.whenBalancesAreKnown());
  return withinSeconds(SEARCH.ifPaidS, Promise.resolve(ifPaid()));
};

/**
 * Makes a request for the signed-in player, by `apiGet`, `apiPost` or a query API's `unwrap()`.
 * - No reply, or a refusal with status 200, is a failure.
 * - A failure is reported, then thrown as a `RequestFailure`.
 * - If the player has left meanwhile the promise never settles: no `then`, `catch` or `finally` runs for the next player.
 *   So what is set before the call must end with the player too (`perPlayer`, `oneAtATime`, component state).
 */
export const callServer = <Reply>(
  report: Report,
  request: () => Promise<Reply | false | null | undefined>,
  options: Options<NoInfer<Reply>> = {},
) =>
  new Promise<Reply>((resolve, reject) => {
    const isStillHere = sessionToken() ? watchPlayer() : () => true;
    const ask = async () => {
      try {
        const reply = await request();
        if (isStillHere()) resolve(check(reply, options));
      } catch (thrown) {
        if (!isStillHere()) return;
        const failure = toRequestFailure(thrown);
        // If the search itself fails, the caller still gets the failure.
        const paid = await findPayment(failure, options.ifPaid).catch(() => undefined);
        if (!isStillHere()) return;
        if (paid !== undefined) {
          resolve(paid);
          return;
        }
        reject(failure);
        if (typeof report === 'number') reportFailure(report, failure);
        else report(failure);
      }
    };
    void ask();
  });
