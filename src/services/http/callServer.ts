import { reportFailure } from '#/services/analytics/reportFailure';
import { sessionToken } from '#/state/currentSession';
import { watchPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { HTTP_STATUS } from './httpConstants';
import { outagePause } from './outagePause';
import { findRefusal, isOwnAnswer, RequestFailure, toRequestFailure } from './requestFailure';

/** A code of `FrontendErrorCodes`, or a function that reports the failure itself. */
type Report = number | ((failure: RequestFailure) => void);

/**
 * Asks the server whether a request was done although its reply has not come, or has come as a failure. Resolves to a
 * reply in place of the missing one, or to undefined if nothing was done so far. Rejects while the server does not tell.
 */
export type IfPaid<Reply> = ((failure?: RequestFailure) => Promise<Reply | undefined>) & {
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
 * For how many seconds after its start a failed request may still be done: a gateway that has waited long enough says
 * nothing about the server behind it, and a broken connection little. After any other error it is done or never will be.
 */
const mayBeDoneFor = ({ kind, status }: RequestFailure) => {
  if (kind === 'timeout' || status === HTTP_STATUS.GATEWAY_TIMEOUT) return 60;
  return kind === 'offline' ? 15 : 0;
};

/** How often a server that has failed at the request is asked in vain, about a minute: the list may be broken, too. */
const MOST_TRIES = 18;

const findPayment = async <Reply>(
  ifPaid: IfPaid<Reply>,
  failure: RequestFailure,
  startedAt: number,
  isAwaited: () => boolean,
) => {
  for (let tries = 0; isAwaited(); tries += 1) {
    try {
      const reply = await ifPaid(failure);
      if (reply !== undefined || Date.now() - startedAt >= mayBeDoneFor(failure) * 1000) return reply;
    } catch {
      // The server does not tell yet.
      if (isOwnAnswer(failure) && tries >= MOST_TRIES) return undefined;
    }
    await outagePause(tries, isAwaited);
  }
  return undefined;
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

    const askWhileOpen = async () => {
      const reply = isStillHere() ? await ifPaid?.().catch(() => undefined) : undefined;
      if (reply !== undefined && isAwaited()) succeed(reply);
    };
    const timer = ifPaid && setTimeout(() => void askWhileOpen(), OPEN_MS);
    const ask = async () => {
      try {
        const reply = await request().finally(() => clearTimeout(timer));
        if (isAwaited()) succeed(check(reply, options));
      } catch (thrown) {
        const failure = toRequestFailure(thrown);
        const isSearched = ifPaid && failure.kind !== 'refused';
        const paid = isSearched ? await findPayment(ifPaid, failure, startedAt, isAwaited) : undefined;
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
    void ask();
  });
