import { hash } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import { HEADER } from '#/services/http/httpConstants';
import { requestRules } from '#/shared/endpoints';

export type Answer = { status: number; body: unknown };
/** `answer` is text, so that later changes to the player cannot reach into it. */
export type KeptAnswer = { key: string; at: number; answer: string };
type Owner = { id: string; lastAnswers: KeptAnswer[] };

/** The app waits a minute for a reply, so no copy of a request matters for longer. */
const LIFETIME_MS = 2 * 60_000;
/** A player's record is written with every change, so it holds only the last answers. */
const MOST_IN_RECORD = 10;

const ofPlayer = (playerId: string, key: string) => `${playerId} ${key}`;

/**
 * Browsers and phones resend a request whose connection was cut, under the same id. The key is the same for a request
 * and its copies. Undefined for a request that only reads, which may be done again.
 */
export const copyKeyOf = ({ method, url, headers, body, playerId }: FastifyRequest) => {
  const [id, ...tokens] = [HEADER.REQUEST_ID, HEADER.TOKEN, HEADER.SESSION_ID].map(
    (name) => headers[name.toLowerCase()],
  );
  if (!id || requestRules(method, url).onlyReads) return undefined;
  const content = Buffer.isBuffer(body) ? hash('sha256', body) : body;
  const key = hash('sha256', JSON.stringify([id, method, url, content]));
  // The answer is the player's. If the request ends the session, its copy has no player, but the same tokens.
  const names = [JSON.stringify([...tokens, key])];
  if (playerId !== null) names.push(ofPlayer(playerId, key));
  return { key, names };
};
export type CopyKey = NonNullable<ReturnType<typeof copyKeyOf>>;

/** The answers to the changing requests of the last minutes. */
export const openAnswers = (now: () => number, players: Owner[]) => {
  // Dropped a whole map at a time, so that no request searches for old answers.
  let [latest, older] = [new Map<string, KeptAnswer>(), new Map<string, KeptAnswer>()];
  let latestSince = -Infinity;
  const isRecent = (at: number) => Math.abs(now() - at) < LIFETIME_MS;

  for (const { id, lastAnswers } of players) for (const one of lastAnswers) latest.set(ofPlayer(id, one.key), one);

  const dropOld = () => {
    if (performance.now() - latestSince < LIFETIME_MS) return;
    [older, latest, latestSince] = [latest, new Map(), performance.now()];
  };

  return {
    find({ names }: CopyKey) {
      dropOld();
      const found = names.map((name) => latest.get(name) ?? older.get(name)).find((one) => one && isRecent(one.at));
      return found && (JSON.parse(found.answer) as Answer);
    },
    add({ key, names }: CopyKey, answer: Answer) {
      const kept = { key, at: now(), answer: JSON.stringify(answer) };
      for (const name of names) latest.set(name, kept);
    },
    /** Adds the answer to the player's record too, for copies that come after a restart. */
    addTo(player: Owner, { key }: CopyKey, answer: Answer) {
      const others = player.lastAnswers.filter(({ at }) => isRecent(at)).slice(1 - MOST_IN_RECORD);
      player.lastAnswers = [...others, { key, at: now(), answer: JSON.stringify(answer) }];
    },
    clear() {
      latest.clear();
      older.clear();
    },
  };
};
