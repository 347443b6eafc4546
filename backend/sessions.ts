import { createHash, randomBytes } from 'node:crypto';
import type { SafeStorage } from './allOrNothing';
import { Refusal } from './refusal';

type Session = {
  playerId: string;
  startedAt: number;
  /** Hashes of the tokens, so that leaked records cannot be used to sign in. */
  token: string;
  restartToken: string;
  /** The restart token that made this session. It stays valid until this one is first used: the reply may have been lost. */
  formerRestartToken?: string;
};

const hash = (token: string) => createHash('sha256').update(token).digest('hex');
const newToken = () => randomBytes(32).toString('base64url');

/**
 * The session store. A session has a token for requests, and a restart token that can be exchanged once for a new
 * session.
 */
export const openSessions = (storage: SafeStorage, now: () => number) => {
  let sessions = (storage.read('sessions') as Session[] | null) ?? [];
  const keep = (next: Session[]) => {
    const before = sessions;
    sessions = next;
    storage.write('sessions', sessions, () => (sessions = before));
  };
  const start = (playerId: string, others = sessions, formerRestartToken?: string) => {
    const tokens = { token: newToken(), restartToken: newToken() };
    const session = { playerId, startedAt: now(), token: hash(tokens.token), restartToken: hash(tokens.restartToken) };
    keep([...others, { ...session, formerRestartToken }]);
    return tokens;
  };

  return {
    start: (playerId: string) => start(playerId),
    playerOf(token: string) {
      const wanted = hash(token);
      const found = sessions.find((session) => session.token === wanted);
      if (found?.formerRestartToken) {
        try {
          keep(sessions.with(sessions.indexOf(found), { ...found, formerRestartToken: undefined }));
        } catch {
          // The next request tries again: on a full disk the player can still read.
        }
      }
      return found?.playerId;
    },
    /** Exchanges a restart token for new tokens. The old session's request token becomes invalid. */
    restart(restartToken: string) {
      const wanted = hash(restartToken);
      const old = sessions.find((session) => session.restartToken === wanted || session.formerRestartToken === wanted);
      if (!old) return undefined;
      const others = sessions.filter((session) => session !== old);
      return { playerId: old.playerId, ...start(old.playerId, others, wanted) };
    },
    /** Ends the player's sessions. With `canRestart` their restart tokens stay valid. */
    expire(playerId: string, canRestart: boolean) {
      const ended = canRestart ? sessions.map((s) => (s.playerId === playerId ? { ...s, token: '' } : s)) : undefined;
      keep(ended ?? sessions.filter((session) => session.playerId !== playerId));
    },
    /** Ends the player's sessions except the one with this token. */
    expireOthers(playerId: string, token: string) {
      const own = hash(token);
      // Exchanged while the request was arriving: the new one would end with the others.
      if (!sessions.some((session) => session.token === own)) throw new Refusal('Please try again.');
      keep(sessions.filter((session) => session.playerId !== playerId || session.token === own));
    },
    /** For the console: no tokens. */
    list: () => sessions.map(({ playerId, startedAt, token }) => ({ playerId, startedAt, isOpen: token !== '' })),
    clear: () => keep([]),
  };
};
