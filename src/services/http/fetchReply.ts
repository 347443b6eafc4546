import { RequestFailure } from './requestFailure';

type WireRequest = {
  method: string;
  headers: Record<string, string>;
  body?: string | Uint8Array<ArrayBuffer>;
  /** Milliseconds. Without it the request waits as long as the connection lasts. */
  timeout?: number;
};

/** One exchange with a server, whatever status it answers with. */
export const fetchReply = async (address: string, { timeout, ...request }: WireRequest) => {
  const limit = new AbortController();
  const timer = timeout === undefined ? undefined : setTimeout(() => limit.abort(), timeout);
  try {
    const reply = await fetch(address, { ...request, signal: limit.signal });
    return { status: reply.status, text: await reply.text() };
  } catch {
    throw limit.signal.aborted
      ? new RequestFailure('timeout', 'The server takes too long to answer.')
      : new RequestFailure('offline', 'The server cannot be reached.');
  } finally {
    clearTimeout(timer);
  }
};
