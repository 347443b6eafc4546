import type { QueryFailure } from '#/services/http/httpBaseQuery';
import { HTTP_STATUS } from '#/services/http/httpConstants';
import { findRefusal } from '#/services/http/requestFailure';

/** Timeout and rate limit: these mean "retry later", not that the session is invalid. */
const COME_AGAIN = new Set<number | undefined>([408, 429]);

/** That of a firewall, for example. */
const isPage = (data: unknown) => typeof data === 'string' && data.trimStart().startsWith('<');

/** Whether somebody has refused the session: the server, or perhaps a gateway or a firewall. */
export const isRefused = ({ kind, status, data }: QueryFailure) =>
  kind === 'refused' ? !COME_AGAIN.has(status) : kind === 'badReply' && typeof data === 'object' && data !== null;

/**
 * Whether the session is over. A 401 says so whatever its body, as many frameworks answer with a page of their own; with
 * another status a page may be a firewall's. Any other refusal counts, though it may be a gateway's: then a member logs in
 * once more, and a guest's account is kept. If it did not, servers with words of their own would shut their players out.
 */
export const isSessionGone = (failure: QueryFailure) =>
  isRefused(failure) && (failure.status === HTTP_STATUS.UNAUTHORIZED || !isPage(failure.data));

/**
 * Whether the saved credentials may be discarded, which costs a guest the account with all its coins. Only a refusal in
 * the server's own form says so.
 */
export const isAccountGone = (failure: QueryFailure) => isRefused(failure) && findRefusal(failure.data) !== undefined;
