import { createCipheriv, createDecipheriv, createHash, randomBytes } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import { HEADER } from '../src/services/http/httpConstants';
import { onlyReads } from '../src/services/http/replyCache';
import type { Storage } from './storage';

export type Answer = { status: number; body: unknown };
export type KeptAnswer = { id: string; at: number; sealed: string };

/** The app waits a minute for a reply, so no copy of a request matters for longer. */
const LIFETIME_MS = 2 * 60_000;
const MOST = 20;
const CIPHER = 'aes-256-gcm';
const [IV_BYTES, TAG_BYTES] = [12, 16];

const headerOf = ({ headers }: FastifyRequest, name: string) => headers[name.toLowerCase()];

const seal = (key: Buffer, answer: Answer) => {
  const iv = randomBytes(IV_BYTES);
  const cipher = createCipheriv(CIPHER, key, iv);
  const text = Buffer.concat([cipher.update(JSON.stringify(answer)), cipher.final()]);
  return Buffer.concat([iv, cipher.getAuthTag(), text]).toString('base64');
};
const unseal = (key: Buffer, sealed: string) => {
  const bytes = Buffer.from(sealed, 'base64');
  const decipher = createDecipheriv(CIPHER, key, bytes.subarray(0, IV_BYTES));
  decipher.setAuthTag(bytes.subarray(IV_BYTES, IV_BYTES + TAG_BYTES));
  const text = Buffer.concat([decipher.update(bytes.subarray(IV_BYTES + TAG_BYTES)), decipher.final()]);
  return JSON.parse(text.toString()) as Answer;
};

/**
 * Browsers and phones resend a request whose connection was cut, under the same id. The copy must get the first answer
 * instead of being done again. Returns how to keep and find the answer to this request, or undefined for one that only
 * reads.
 *
 * Answers can hold session tokens, so they are sealed with a key that is made of the whole request and kept nowhere:
 * only the same request, with its session token or its password, opens them.
 */
export const keptAnswerTo = (request: FastifyRequest, now: number) => {
  const { method, url, body } = request;
  const requestId = headerOf(request, HEADER.REQUEST_ID);
  if (!requestId || onlyReads(method.toLowerCase(), url)) return undefined;

  const digest = createHash('sha512')
    .update(JSON.stringify([requestId, headerOf(request, HEADER.TOKEN), method, url]))
    .update(Buffer.isBuffer(body) ? body : JSON.stringify(body ?? null))
    .digest();
  const [id, key] = [digest.toString('hex', 0, 32), digest.subarray(32)];
  const recent = (kept: KeptAnswer[]) => kept.filter(({ at }) => now - at < LIFETIME_MS);

  return {
    findIn(kept: KeptAnswer[]) {
      const found = recent(kept).find((one) => one.id === id);
      return found && unseal(key, found.sealed);
    },
    addTo: (kept: KeptAnswer[], answer: Answer) =>
      [...recent(kept), { id, at: now, sealed: seal(key, answer) }].slice(-MOST),
  };
};

export type AnswerKeeper = NonNullable<ReturnType<typeof keptAnswerTo>>;

/** Answers to requests without a player. A player's own are kept in their record. */
export const openAnswers = (storage: Storage) => {
  let answers = (storage.read('answers') as KeptAnswer[] | null) ?? [];
  const keep = (next: KeptAnswer[]) => {
    answers = next;
    storage.write('answers', answers);
  };
  return { all: () => answers, keep, clear: () => keep([]) };
};
