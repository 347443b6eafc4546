/*
 * Checks how `fetchReply` tells a complete body from one that broke off, using a fake `fetch`
 * whose body is either given or stays open until the abort signal.
 */
import { endRequests, fetchReply } from './fetchReply';
import type { RequestFailure } from './requestFailure';

/** Like Android: a body that breaks off after the headers ends there, without an error. Undefined only ends by an abort. */
const serve = (headers: Record<string, string>, body?: string) => {
  globalThis.fetch = async (_address, request) => {
    const aborted = new Promise<string>((resolve) => {
      request!.signal!.addEventListener('abort', () => resolve(''));
    });
    return { status: 200, headers: new Headers(headers), text: async () => body ?? aborted } as Response;
  };
};
const ask = () => fetchReply('http://server/texts', { method: 'GET', headers: {}, timeout: 20 });

test.each([
  ['the time limit', 'timeout', () => {}],
  ['the connection', 'offline', endRequests],
])('a body that ends with %s is a failure', async (_what, kind, end) => {
  serve({});
  const reply = ask();
  // Lets `fetchReply` get past the headers, so that the end comes while the body is read.
  await Promise.resolve();
  end();
  await expect(reply).rejects.toMatchObject({ kind });
});

/**
 * 14 characters but 15 bytes, as "ö" takes two in UTF-8.
 */
const BODY = '{"OK":"Schön"}';
test.each([
  ['whole', { 'content-length': '15' }, BODY, BODY],
  ['cut off before its first byte', { 'content-length': '15' }, '', 'offline'],
  ['empty', { 'content-length': '0' }, '', ''],
  ['of unknown length', {}, '', ''],
  ['unpacked from more bytes', { 'content-length': '35' }, BODY, BODY],
])('a body that is %s', async (_how, headers: Record<string, string>, body, outcome) => {
  serve(headers, body);
  const told = ask()
    .then(({ text }) => text)
    .catch(({ kind }: RequestFailure) => kind);
  expect(await told).toBe(outcome);
});
