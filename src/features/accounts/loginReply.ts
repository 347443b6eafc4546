import { LoginResponseKeys } from '#/shared/sessionReplyKeys';

/** The normalised result of every login method. */
export type Login = {
  playerId: string;
  /** The player's number as a member of the casino; guests have none. */
  casinoId: string;
  sessionToken: string;
  restartToken: string;
  isNewAccount: boolean;
};

type Reply = Readonly<Record<string | number, unknown>>;

const { PLAYER_ID, CASINO_ID, AUTH_TOKEN, RETURN_TOKEN } = LoginResponseKeys;

const textOf = (reply: Reply, ...places: (string | number)[]) => {
  const value = places.map((place) => reply[place]).find(Boolean);
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
};

/** Normalises the server's three login formats: camel-case keys, snake-case keys, or positions in an array. */
export const toLogin = (reply: unknown): Login => {
  const from = (reply ?? {}) as Reply;
  return {
    playerId: textOf(from, 'playerId', 'player_id', PLAYER_ID),
    casinoId: textOf(from, 'casinoId', 'casino_id', CASINO_ID),
    sessionToken: textOf(from, 'sessionId', 'session_id', AUTH_TOKEN),
    restartToken: textOf(from, 'restartToken', 'restart_token', RETURN_TOKEN),
    isNewAccount: from.is_new_account === true || from.is_new_account === 'yes',
  };
};

export const hasSession = (reply: unknown) => toLogin(reply).sessionToken !== '';
