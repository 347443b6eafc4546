/*
 * Sends events as prefixed strings that the launcher script unpacks, and hears the plain JSON that
 * its `set` posts.
 */
import { jsonIn, SILENT, volume, type Protocol } from './protocol';

/** Marks messages for the launcher script, `netEntInclusion.ts`, which passes them on to the app. */
export const NETENT_PREFIX = 'netent:';
/**
 * `tell('gameReady')` gives `netent:{"eventName":"gameReady"}`; the launcher ignores messages that
 * are not strings.
 */
const tell = (eventName: string, more: object = {}) => [`${NETENT_PREFIX}${JSON.stringify({ eventName, ...more })}`];

/** Hundredths of coins. */
const cents = (coins: number) => coins * 100;

export const netent: Protocol = {
  say: {
    ...SILENT,
    ready: () => tell('gameReady'),
    stake: () => tell('gameRoundStarted'),
    // The launcher keeps `properties` for the app to `get`; a bet of 50 is stored as 5000.
    roundEnd: ({ bet, coins, balance }) =>
      tell('gameRoundEnded', {
        properties: { betInCents: cents(bet), winInCents: cents(coins), balanceInCents: cents(balance) },
      }),
    tooFewCoins: () => tell('gameError', { params: 10 }),
    error: () => tell('gameError', { params: 1 }),
  },
  hear(message) {
    const { audio } = jsonIn(message);
    return typeof audio === 'boolean' ? volume(audio) : undefined;
  },
};
