import type { QueryFailure } from '#/services/http/httpBaseQuery';
import { HTTP_STATUS } from '#/services/http/httpConstants';
import { findRefusal } from '#/services/http/requestFailure';

/** Timeout and rate limit: these mean "retry later", not that the session is invalid. */
const COME_AGAIN = new Set<number | undefined>([408, 429]);

/** That of a firewall, for example. */
const isPage = (data: unknown) => typeof data === 'string' && data.trimStart().startsWith('<');

/**
 * Whether the session is over. A 401 says so whatever its body, as many frameworks answer with a page of their own. Of
 * the other refusals only a page does not count. One that was a gateway's costs little: a member logs in again, and a
 * guest's account is kept. If the server's own did not count, its players could never log in again.
 */
export const isSessionGone = ({ kind, status, data }: QueryFailure) => {
  if (status === HTTP_STATUS.UNAUTHORIZED) return true;
  if (kind === 'refused') return !COME_AGAIN.has(status) && !isPage(data);
  return kind === 'badReply' && typeof data === 'object' && data !== null;
};

/**
 * Whether the saved credentials may be discarded, which costs a guest the account with all its coins. Here a refusal
 * other than a 401 must have the form of the server's: any other may be a firewall's or a gateway's.
 */
export const isAccountGone = (failure: QueryFailure) =>
  isSessionGone(failure) &&
  (failure.kind !== 'refused' ||
    failure.status === HTTP_STATUS.UNAUTHORIZED ||
    findRefusal(failure.data) !== undefined);
