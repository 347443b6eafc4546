import { type ServerResponse, ServerResponseKeys } from './responseKeys';

/**
 * What went wrong, for whoever decides what the player sees: no way to the server, no answer in time, a fault of the
 * server's own, a no from the server, or a reply that makes no sense. The first three are worth another try.
 */
export type ProblemKind = 'offline' | 'timeout' | 'server' | 'refused' | 'badReply';

/** All that leaves the HTTP client when a request fails: never the request, which may hold tokens and passwords. */
export class RequestFailure extends Error {
  override name = 'RequestFailure';

  constructor(
    readonly kind: ProblemKind,
    message: string,
    /** Missing when no reply came. */
    readonly status?: number,
    /** The reply's body. */
    readonly data?: unknown,
  ) {
    super(message);
  }
}

export const isRefusal = (reply: unknown): reply is ServerResponse =>
  (reply as ServerResponse | null | undefined)?.success === false;

/** The server says no in the reply as a whole, or in the call's own slot. */
export const findRefusal = (reply: unknown) =>
  [reply, (reply as ServerResponse | null | undefined)?.[ServerResponseKeys.CALL_RESPONSE]].find(isRefusal);

/** For a query's `accept`. */
export const isAccepted = (reply: unknown) => !findRefusal(reply);

/** Query APIs reject with plain records; anything else that is thrown counts as a bad reply. */
export const toRequestFailure = (thrown: unknown) => {
  if (thrown instanceof RequestFailure) return thrown;
  const { kind = 'badReply', message = String(thrown), status, data } = (thrown ?? {}) as Partial<RequestFailure>;
  return new RequestFailure(kind, message, status, data);
};

/** The server may say no in a reply that came through well. `call` names the call in the failure's message. */
export const expectSuccess = <Reply>(call: string, reply: Reply): Reply => {
  if (!isRefusal(reply)) return reply;
  throw new RequestFailure('refused', `[${call}-response] ${reply.error}`, 200, reply);
};
