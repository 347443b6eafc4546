import type { QueryFailure } from '#/services/http/httpBaseQuery';

/** Timeout and rate limit: these mean "retry later", not that the session is invalid. */
const COME_AGAIN = new Set<number | undefined>([408, 429]);

/** That of a firewall, for example. */
const isPage = (data: unknown) => typeof data === 'string' && data.trimStart().startsWith('<');

/**
 * Whether the server has rejected the session. A network failure, a server error or a foreign page in place of the
 * reply does not count: discarding the credentials then would lose the account with all its coins.
 */
export const isSessionGone = ({ kind, status, data }: QueryFailure) => {
  if (kind === 'refused') return !COME_AGAIN.has(status) && !isPage(data);
  return kind === 'badReply' && typeof data === 'object' && data !== null;
};
