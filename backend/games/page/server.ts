import type { Round } from '../rules/playRound';

export type Purse = { coins: number; bets: number[] };
export type Opened = Purse & { bet: number; rounds: number; missed: number };
export type Played = Purse & { round: Round };

/** A refusal by the server, with its HTTP status. */
export class Refused extends Error {
  constructor(
    message: string,
    readonly status: number,
  ) {
    super(message);
  }
}

const TIMEOUT_MS = 6000;
const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * The game session's key is in the URL's fragment, which is never sent to a server. For a downloaded game the app
 * appends more parameters to it.
 */
const key = location.hash.slice(1).split('&')[0];

const isPurse = (answer: Partial<Purse> | null) => typeof answer?.coins === 'number' && Array.isArray(answer.bets);

const ask = async <Answer extends Purse>(what: string, fields: object = {}): Promise<Answer> => {
  const reply = await fetch(`/games/${what}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ key, ...fields }),
    signal: AbortSignal.timeout(TIMEOUT_MS),
  });
  if (reply.status >= 500) throw new Error(`The server answered ${reply.status}.`);
  const answer = (await reply.json()) as Answer & { error?: string };
  if (!reply.ok) throw new Refused(answer.error ?? 'The server refused.', reply.status);
  // A 200 reply from something other than our server does not count.
  if (!isPurse(answer)) throw new Error('The answer holds no purse.');
  return answer;
};

/** Retries while there is no reply. Only for idempotent requests. */
const insist = async <Answer extends Purse>(what: string, fields: object = {}): Promise<Answer> => {
  for (const wait of [300, 1000, 2500]) {
    try {
      return await ask<Answer>(what, fields);
    } catch (error) {
      if (error instanceof Refused) throw error;
      await pause(wait);
    }
  }
  return ask(what, fields);
};

export const server = {
  open: () => insist<Opened>('open'),
  /** Fetches the current balance and bets. `shown` is the last round whose result the player has seen. */
  purse: (shown: number) => ask<Purse>('purse', { shown }),
  /** Rounds are numbered, so the server plays each only once, however often it is requested. */
  spin: (round: number, bet: number) => insist<Played>('spin', { round, bet }),
};
