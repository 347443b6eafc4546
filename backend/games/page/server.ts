import type { Round } from '../rules/playRound';

export type Purse = { coins: number; bets: number[] };
export type Opened = Purse & { bet: number; rounds: number; missed: number };
export type Played = Purse & { round: Round };

/** The server's no. `status` says why. */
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
 * The key of this opened game came behind the # of the page's address, and so was sent to nobody. The app puts more there
 * when the page lies on the device.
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
  // Somebody else's answer with status 200 is none.
  if (!isPurse(answer)) throw new Error('The answer holds no purse.');
  return answer;
};

/** Asks again while no answer comes. Only for questions that may be asked twice. */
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
  /** The true balance and bets now. `shown` is the round whose result the player has seen. */
  purse: (shown: number) => ask<Purse>('purse', { shown }),
  /** Rounds have numbers: the server plays each one once, however often it is asked. */
  spin: (round: number, bet: number) => insist<Played>('spin', { round, bet }),
};
