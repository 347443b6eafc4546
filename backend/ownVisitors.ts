import { isIP } from 'node:net';
import type { FastifyRequest } from 'fastify';

const hostOf = (address: string) => {
  try {
    return new URL(address).host;
  } catch {
    return '';
  }
};

/**
 * Protects the console from cross-site requests. Host names other than "localhost" are refused too, because a site can
 * point its own name at this machine (DNS rebinding).
 */
export const isOwnVisitor = ({ headers, host, hostname, method, url }: FastifyRequest) => {
  const isOurName =
    hostname === 'localhost' || hostname.endsWith('.localhost') || isIP(hostname.replace(/^\[|\]$/g, '')) > 0;
  if (!isOurName) return false;
  if (headers.origin !== undefined && hostOf(headers.origin) !== host) return false;
  const site = headers['sec-fetch-site'];
  if (site === undefined || site === 'same-origin' || site === 'none') return true;
  // Another site may link to the page, but not read or change anything.
  return method === 'GET' && headers['sec-fetch-mode'] === 'navigate' && !url.startsWith('/console/api');
};
