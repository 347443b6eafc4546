import type { QueryFailure } from '#/services/http/httpBaseQuery';
import { HTTP_STATUS } from '#/services/http/httpConstants';
import { findRefusal } from '#/services/http/requestFailure';

/** Timeout and rate limit: these mean "retry later", not that the session is invalid. */
const COME_AGAIN = new Set<number | undefined>([408, 429]);

/**
 * Whether the server has rejected the session. A 401 says so whatever its body, as many frameworks answer with a page of
 * their own. Any other refusal may be a firewall's or a gateway's, unless it has the form of the server's. Those, a network
 * failure and a server error do not count: discarding the credentials then would lose the account with all its coins.
 */
export const isSessionGone = ({ kind, status, data }: QueryFailure) => {
  if (status === HTTP_STATUS.UNAUTHORIZED) return true;
  if (kind === 'refused') return !COME_AGAIN.has(status) && findRefusal(data) !== undefined;
  return kind === 'badReply' && typeof data === 'object' && data !== null;
};
