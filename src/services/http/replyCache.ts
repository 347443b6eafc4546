import { Endpoints } from '#/shared/endpoints';

const USUAL_AGE_MS = 5000;

/** GETs with side effects, as prefixes: some paths continue with an id. */
const CHANGING_GETS = [
  Endpoints.TOGGLE_SOUND,
  Endpoints.TOGGLE_MUSIC,
  Endpoints.LEVEL_UP,
  Endpoints.CLAIM_TIMED_BONUS,
  Endpoints.CLAIM_DAILY_BONUS,
  Endpoints.WATCH_AND_EARN_START,
  Endpoints.WATCH_AND_EARN_COMPLETE,
  Endpoints.GET_INBOX_MESSAGE_DETAILS,
  Endpoints.DELETE_INBOX_MESSAGE,
  Endpoints.DELETE_PLAYER_ACCOUNT,
  Endpoints.INIT_GAME,
];

/** Reads that are never served from the cache: they check for a recent change, or are sent as a POST. */
const FRESH_READS = [Endpoints.GET_PLAYER_PROFILE, Endpoints.GET_FAV_GAMES, Endpoints.GET_INBOX_MESSAGES];

const isAmong = (endpoints: string[], path: string) => endpoints.some((endpoint) => path.startsWith(endpoint));

/** The request changes nothing on the server, so a later request's balances are at least as new as its own. */
export const onlyReads = (method: string, path: string) =>
  isAmong(FRESH_READS, path) || (method === 'get' && !isAmong(CHANGING_GETS, path));

/** Replies are cached as text, so that each caller parses its own copy. */
let replies = new Map<string, { at: number; text: string }>();

export const replyCache = {
  serves: (method: string, path: string) => onlyReads(method, path) && !isAmong(FRESH_READS, path),

  find(key: string, maxAge = USUAL_AGE_MS) {
    const reply = replies.get(key);
    return reply && performance.now() - reply.at < maxAge ? reply.text : undefined;
  },

  /** Call it when sending a request. Returns a function that caches the reply, unless the cache was cleared since. */
  reserve(key: string) {
    const present = replies;
    return (text: string) => void present.set(key, { at: performance.now(), text });
  },

  /** Call it after any request that may have changed data on the server. */
  clear() {
    replies = new Map();
  },
};
