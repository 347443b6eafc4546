import { hash } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import { HEADER } from '#/services/http/httpConstants';
import { requestRules } from '#/shared/endpoints';
import type { SafeStorage } from './allOrNothing';

export type Answer = { status: number; body: unknown };
/** `answer` is text, so that later changes to the player cannot reach into it. */
export type KeptAnswer = { key: string; at: number; answer: string };
type Owner = { id: string; lastAnswers: KeptAnswer[] };

/** The app waits a minute for a reply, so no copy of a request matters for longer. */
const LIFETIME_MS = 2 * 60_000;
/** A player's record is written with every change, so it holds only a few answers. */
const MOST_IN_RECORD = 10;
const FOLDER = 'answers';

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
export const openAnswers = (storage: SafeStorage, now: () => number, players: Owner[]) => {
  // Dropped a whole map at a time, so that no request searches for old answers.
  let [latest, older] = [new Map<string, KeptAnswer>(), new Map<string, KeptAnswer>()];
  let latestSince = -Infinity;
  const isRecent = (at: number) => Math.abs(now() - at) < LIFETIME_MS;

  /** Answers that no longer fit into the player's record have files of their own: "answers/TIME-PLAYER". */
  const files = () =>
    storage.list(FOLDER).map((name) => {
      const [at, playerId] = name.slice(FOLDER.length + 1).split('-');
      return { name, at: Number(at), playerId: playerId! };
    });
  const load = (playerId: string, kept: KeptAnswer[]) => {
    for (const one of kept) latest.set(ofPlayer(playerId, one.key), one);
  };
  for (const { name, playerId } of files()) load(playerId, (storage.read(name) as KeptAnswer[] | null) ?? []);
  for (const { id, lastAnswers } of players) load(id, lastAnswers);

  const removeFiles = (isMeant: (file: ReturnType<typeof files>[number]) => boolean) => {
    for (const { name } of files().filter(isMeant)) storage.remove(name);
  };
  const dropOld = () => {
    if (performance.now() - latestSince < LIFETIME_MS) return;
    [older, latest, latestSince] = [latest, new Map(), performance.now()];
    removeFiles(({ at }) => !isRecent(at));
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
    /** Adds the answer to the player's record too, so that a restart does not lose it. */
    addTo(player: Owner, { key }: CopyKey, answer: Answer) {
      const recent = player.lastAnswers.filter(({ at }) => isRecent(at));
      if (recent.length >= MOST_IN_RECORD)
        storage.write(`${FOLDER}/${recent.at(-1)!.at}-${player.id}`, recent.splice(0));
      player.lastAnswers = [...recent, { key, at: now(), answer: JSON.stringify(answer) }];
    },
    removeAllOf: (playerId: string) => removeFiles((file) => file.playerId === playerId),
    clear() {
      removeFiles(() => true);
      latest.clear();
      older.clear();
    },
  };
};
