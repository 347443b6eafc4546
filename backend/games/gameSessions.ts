import { createHash, randomBytes } from 'node:crypto';
import type { Round } from './rules/playRound';

/**
 * One opened game. Its page authenticates with a key of its own and never sees the player's session token. It is stored
 * in the player's record, so that the coins and the round that changed them are saved in one write.
 */
export type GameSession = {
  /** Only a hash, so that a leaked record cannot be used to play. */
  key: string;
  gameId: string;
  usedAt: number;
  /** The number of rounds played. The page sends each round's number, so a repeated request is the same round. */
  rounds: number;
  last: Round | null;
  /** The page has shown the last round to its end. */
  isShown: boolean;
  /** Coins won in a game that was left before it had shown them. */
  missed: number;
};

const MOST = 4;
const LIFETIME = 24 * 60 * 60_000;

const hash = (key: string) => createHash('sha256').update(key).digest('hex');

export const missedIn = ({ last, isShown, missed }: GameSession) => missed + (last && !isShown ? last.coins : 0);

type Owner = { id: string; gameSessions: GameSession[] };

/** Opens a game session and returns the key for its page. Beyond `MOST` sessions, the oldest ends. */
export const openGame = ({ id, gameSessions: sessions }: Owner, gameId: string, now: number) => {
  const key = `${id}.${randomBytes(24).toString('base64url')}`;
  const missed = sessions.reduce((sum, session) => sum + missedIn(session), 0);
  for (const session of sessions) Object.assign(session, { isShown: true, missed: 0 });
  sessions.push({ key: hash(key), gameId, usedAt: now, rounds: 0, last: null, isShown: true, missed });
  sessions.splice(0, sessions.length - MOST);
  return key;
};

export const ownerOf = (key: string) => key.split('.')[0]!;

export const findSession = ({ gameSessions }: Owner, key: string, now: number) => {
  const wanted = hash(key);
  return gameSessions.find((session) => session.key === wanted && now - session.usedAt < LIFETIME);
};
