import { isIP } from 'node:net';
import type { FastifyRequest } from 'fastify';

const readAddress = (address: string) => {
  try {
    return new URL(address);
  } catch {
    return { host: '', hostname: '' };
  }
};

/**
 * Protects the console from cross-site requests. Host names other than "localhost" are refused too, because a site can
 * point its own name at this machine (DNS rebinding).
 */
export const isOwnVisitor = ({ headers, host: asked, method, routeOptions }: FastifyRequest) => {
  const { host, hostname } = readAddress(`http://${asked}`);
  const isOurName =
    hostname === 'localhost' || hostname.endsWith('.localhost') || isIP(hostname.replace(/^\[|\]$/g, '')) > 0;
  if (!isOurName) return false;
  if (headers.origin !== undefined && readAddress(headers.origin).host !== host) return false;
  const site = headers['sec-fetch-site'];
  if (site === undefined || site === 'same-origin' || site === 'none') return true;
  // Another site may link to the page, but not read or change anything.
  return method === 'GET' && headers['sec-fetch-mode'] === 'navigate' && !routeOptions.url?.startsWith('/console/api');
};

/**
 * For a GET that changes something. It has no `origin`, and to an address like 0.0.0.0 a browser does not name the asking
 * site either. But an own page always names itself.
 */
export const isOwnPage = ({ headers, host }: FastifyRequest) =>
  headers['sec-fetch-site'] === 'same-origin' ||
  readAddress(headers.referer ?? '').host === readAddress(`http://${host}`).host;
