import { reportFailure } from '#/services/analytics/reportFailure';
import { sessionToken } from '#/state/currentSession';
import { watchPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { findPayment } from './findPayment';
import { findRefusal, RequestFailure, toRequestFailure } from './requestFailure';

/** A code of `FrontendErrorCodes`, or a function that reports the failure itself. */
type Report = number | ((failure: RequestFailure) => void);

/** Finds out whether a request was done although its reply has not come, or has come as a failure. */
export type IfPaid<Reply> = {
  /** Resolves to a reply in its place, or to undefined if nothing was done so far. Rejects while nobody can tell. */
  find: (failure?: RequestFailure) => Promise<Reply | undefined>;
  /** Called when the outcome is known. */
  end?: (isPaid: boolean) => void;
};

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

/** When the server is asked about a request that is still open: its reply may be lost without an error. */
const OPEN_MS = 10_000;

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
    const { ifPaid } = options;
    const startedAt = Date.now();
    const isStillHere = sessionToken() ? watchPlayer() : () => true;
    let isKnown = false;
    const isAwaited = () => !isKnown && isStillHere();
    const end = (isPaid: boolean) => {
      isKnown = true;
      ifPaid?.end?.(isPaid);
    };
    const succeed = (reply: Reply) => {
      end(!findRefusal(reply));
      resolve(reply);
    };

    const lookWhileOpen = async () => {
      const reply = isStillHere() ? await ifPaid?.find().catch(() => undefined) : undefined;
      if (reply !== undefined && isAwaited()) succeed(reply);
    };
    const timer = ifPaid && setTimeout(() => void lookWhileOpen(), OPEN_MS);
    const send = async () => {
      try {
        const reply = await request().finally(() => clearTimeout(timer));
        if (isAwaited()) succeed(check(reply, options));
      } catch (thrown) {
        const failure = toRequestFailure(thrown);
        const isSearched = ifPaid && failure.kind !== 'refused';
        const paid = isSearched ? await findPayment(ifPaid.find, failure, startedAt, isAwaited) : undefined;
        if (!isAwaited()) return;
        if (paid !== undefined) {
          succeed(paid);
          return;
        }
        end(false);
        reject(failure);
        if (typeof report === 'number') reportFailure(report, failure);
        else report(failure);
      }
    };
    void send();
  });
