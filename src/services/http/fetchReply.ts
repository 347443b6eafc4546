import { announcedLength } from '#/shared/announcedLength';
import { RequestFailure } from './requestFailure';

type WireRequest = {
  method: string;
  headers: Record<string, string>;
  body?: string | Uint8Array<ArrayBuffer>;
  /** In milliseconds; no timeout if absent. */
  timeout?: number;
  cache?: 'no-store';
};

const underWay = new Set<() => void>();

/**
 * Fails all open requests. Call it when the device goes offline: their connections are dead, and without an error each
 * would hold its caller up until the time limit.
 */
export const endRequests = () => {
  for (const end of underWay) end();
};

/** Fetches a reply's status, text and time. Rejects only on a timeout or network error, not on an error status. */
export const fetchReply = async (address: string, { timeout, ...request }: WireRequest) => {
  const limit = new AbortController();
  const timer = timeout === undefined ? undefined : setTimeout(() => limit.abort(), timeout);
  let isCutOff = false;
  const end = () => {
    isCutOff = true;
    limit.abort();
  };
  underWay.add(end);
  try {
    const reply = await fetch(address, { ...request, signal: limit.signal });
    const text = await reply.text();
    // After an abort or a lost connection, Android gives what has come by then as the whole text. Half a reply does not
    // parse. Its length is not compared: a browser hides that a reply from another server was packed.
    if (limit.signal.aborted || (text === '' && announcedLength(reply) > 0))
      throw new Error('The reply has broken off.');
    return { status: reply.status, text, date: reply.headers.get('date') };
  } catch {
    throw limit.signal.aborted && !isCutOff
      ? new RequestFailure('timeout', 'The server takes too long to answer.')
      : new RequestFailure('offline', 'The server cannot be reached.');
  } finally {
    clearTimeout(timer);
    underWay.delete(end);
  }
};
