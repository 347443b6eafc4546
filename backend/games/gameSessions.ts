import { createHash, randomBytes } from 'node:crypto';
import type { Round } from './rules/playRound';

/**
 * One opened game. Its page plays with a key of its own and never learns the player's session token. It lies in the
 * player's record, so that coins and the round that moved them are kept in one step.
 */
export type GameSession = {
  /** Only a hash: a copy of the record lets nobody play. */
  key: string;
  gameId: string;
  usedAt: number;
  /** How many rounds were played. The page counts too: the same number asked again is the same round. */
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

/** Opens a game and returns the key for its page. The oldest of several open games ends. */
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
