import type { Protocol, Wish } from './protocol';

const wishIn = (name: string, value: string): Wish | undefined => {
  if (name === 'sound') return { sound: value === 'true' };
  if (name === 'music') return { music: value === 'true' };
  return name === 'bet' && Number(value) > 0 ? { bet: Number(value) } : undefined;
};

/** The app opens its out-of-coins offer when a game goes idle with less than its bet. */
const IDLE = 'ILLUMINATOR_MODE:IdleMode';

const actionIn = (text: string) => {
  try {
    const { action } = JSON.parse(text) as { action?: { name?: unknown; value?: unknown } };
    return action && [action.name, action.value];
  } catch {
    return undefined;
  }
};

/** Our own games' protocol: a name and a value, such as "BALANCE:1500". */
export const quorvane = {
  say: {
    loading: ({ percent }) => [`LOADING_PROGRESS:${percent}`],
    ready: () => ['GAME_MODE:READY', { event: { name: 'splashScreenClose' } }],
    bet: ({ bet }) => [`BET:${bet}`],
    balance: ({ balance }) => [`BALANCE:${balance}`],
    // The stake comes first: the app adds XP only for a stake that its last known balance covers.
    stake: ({ bet, balance }) => [`INCREASESTAKE:${bet}`, `BALANCE:${balance}`, 'GAME_MODE:SPINNING'],
    freeGame: ({ left }) => [`FREE_BETS:${left}`],
    win: ({ coins }) => [`INCREASEWIN:${coins}`],
    roundEnd: ({ bet, coins, balance }) => [
      `BALANCE:${balance}`,
      `UNCOLLECTED_WIN:${coins}`,
      ...(balance < bet ? [IDLE] : []),
    ],
    tooFewCoins: ({ bet, balance }) => [`BET:${bet}`, `BALANCE:${balance}`, IDLE],
    // Colons are replaced, because the app splits a message at its last one.
    error: ({ text }) => [`ERROR_DESCRIPTION:${text.replaceAll(':', ' -')}`],
    closed: () => ['GAME_MODE:CLOSED'],
  },
  /**
   * A game in an iframe receives "SOUND:TRUE", a downloaded one
   * {"action":{"name":"sound","value":true,"mode":"SILENT"}}.
   */
  hear(message) {
    if (typeof message !== 'string') return undefined;
    const [name, value] = actionIn(message) ?? message.split(':');
    return wishIn(String(name).toLowerCase(), String(value).toLowerCase());
  },
} satisfies Protocol;
