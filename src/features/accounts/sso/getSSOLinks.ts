/*
 * Fetches the sign-on URLs and throws if no reply came, so that the caller can handle this in the
 * same `catch` as a missing URL.
 */
import { expectSuccess, RequestFailure } from '#/services/http/requestFailure';
import { apiGet } from '#/services/http/requestHelper';
import type { SSOLinksResponseKeys } from '#/services/http/responseKeys';
import { Endpoints } from '#/shared/endpoints';

/**
 * Each URL may be absent, so a caller must check the one it needs.
 */
type SsoLinks = { [Name in (typeof SSOLinksResponseKeys)[keyof typeof SSOLinksResponseKeys]]?: string };

/** Fetches the URLs of the casino's sign-on pages. */
export const getSSOLinks = async () => {
  const reply = await apiGet<SsoLinks>({ endpoint: Endpoints.GET_SSO_LINKS });
  if (!reply) throw new RequestFailure('offline', '[Get-SSO-Links-response] undefined');
  return expectSuccess('Get-SSO-Links', reply);
};
