import { HTTP_STATUS } from './httpConstants';
import { type ServerResponse, ServerResponseKeys } from './responseKeys';

/**
 * The kind of a failure, from which callers decide what to show: no connection, a timeout, a server error, a refusal or
 * an invalid reply. The first three are worth a retry.
 */
export type ProblemKind = 'offline' | 'timeout' | 'server' | 'refused' | 'badReply';

/** The only error that the HTTP client throws. It never includes the request, which may hold tokens and passwords. */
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

/** Finds a refusal at the top level of the reply or in its result slot. */
export const findRefusal = (reply: unknown) =>
  [reply, (reply as ServerResponse | null | undefined)?.[ServerResponseKeys.CALL_RESPONSE]].find(isRefusal);

/** Every reply of the back-end is a record or a list. A text is the page of a gateway or captive portal. */
export const isReply = (reply: unknown): reply is ServerResponse => typeof reply === 'object' && reply !== null;

/** Whether the server itself has said no, or has failed at the request. After any other failure it may have done it. */
export const isOwnAnswer = ({ kind, status }: Pick<RequestFailure, 'kind' | 'status'>) =>
  kind === 'refused' || kind === 'badReply' || status === HTTP_STATUS.INTERNAL_SERVER_ERROR;

/** For a query's `accept`. */
export const isAccepted = (reply: unknown) => isReply(reply) && !findRefusal(reply);

/**
 * Converts anything thrown to a `RequestFailure`. Query APIs reject with plain objects; the rest count as `badReply`.
 */
export const toRequestFailure = (thrown: unknown) => {
  if (thrown instanceof RequestFailure) return thrown;
  const { kind = 'badReply', message = String(thrown), status, data } = (thrown ?? {}) as Partial<RequestFailure>;
  return new RequestFailure(kind, message, status, data);
};

/** Throws if a reply with status 200 is a refusal. `call` names the request in the error message. */
export const expectSuccess = <Reply>(call: string, reply: Reply): Reply => {
  if (!isRefusal(reply)) return reply;
  throw new RequestFailure('refused', `[${call}-response] ${reply.error}`, 200, reply);
};
