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
 * Other web sites may not use the console through the browser of somebody who visits them. A site can let its own name
 * lead to this machine, so a name other than "localhost" is no address of ours.
 */
export const isOwnVisitor = ({ headers, host, hostname, method, url }: FastifyRequest) => {
  const isOurName =
    hostname === 'localhost' || hostname.endsWith('.localhost') || isIP(hostname.replace(/^\[|\]$/g, '')) > 0;
  if (!isOurName) return false;
  if (headers.origin !== undefined && hostOf(headers.origin) !== host) return false;
  const site = headers['sec-fetch-site'];
  if (site === undefined || site === 'same-origin' || site === 'none') return true;
  // A link to the page is fine, reading or changing anything is not.
  return method === 'GET' && headers['sec-fetch-mode'] === 'navigate' && !url.startsWith('/console/api');
};
