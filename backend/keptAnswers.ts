import { createHash } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import { HEADER } from '#/services/http/httpConstants';
import { requestRules } from '#/shared/endpoints';

export type Answer = { status: number; body: unknown };
/** `answer` is text, so that later changes to the player cannot reach into it. */
export type KeptAnswer = { key: string; at: number; answer: string };

/** The app waits a minute for a reply, so no copy of a request matters for longer. */
const LIFETIME_MS = 2 * 60_000;

/**
 * Browsers and phones resend a request whose connection was cut, under the same id. This key is the same for a request
 * and its copies, and differs for anybody else's. Undefined for a request that only reads, which may be done again.
 */
export const copyKeyOf = ({ method, url, headers, body }: FastifyRequest) => {
  const [id, token] = [HEADER.REQUEST_ID, HEADER.TOKEN].map((name) => headers[name.toLowerCase()]);
  if (!id || requestRules(method, url).onlyReads) return undefined;
  return createHash('sha256')
    .update(JSON.stringify([id, token, method, url]))
    .update(Buffer.isBuffer(body) ? body : JSON.stringify(body ?? null))
    .digest('hex');
};

export const findAnswer = (kept: KeptAnswer[], key: string, now: number) => {
  const found = kept.find((one) => one.key === key && now - one.at < LIFETIME_MS);
  return found && (JSON.parse(found.answer) as Answer);
};

/** Adds an answer and drops the old ones. */
export const addAnswer = (kept: KeptAnswer[], key: string, answer: Answer, now: number): KeptAnswer[] => [
  ...kept.filter(({ at }) => now - at < LIFETIME_MS),
  { key, at: now, answer: JSON.stringify(answer) },
];

/** The answers to all players. They can hold session tokens, so they are kept in memory only. */
export const openAnswers = (now: () => number) => {
  let answers: KeptAnswer[] = [];
  return {
    list: () => answers,
    add(key: string, answer: Answer) {
      answers = addAnswer(answers, key, answer, now());
    },
    clear() {
      answers = [];
    },
  };
};
