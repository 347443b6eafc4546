/** The game's events that are reported to the app. */
type Events = {
  loading: { percent: number };
  ready: object;
  bet: { bet: number };
  balance: { balance: number };
  /** A round begins: the bet is paid, and the balance is what is left. */
  stake: { bet: number; balance: number };
  /** The first of `left` free games begins. */
  freeGame: { left: number };
  /** A spin has stopped with this win, which may be 0. */
  win: { coins: number };
  /** The round is over, and everything is paid. */
  roundEnd: { bet: number; coins: number; balance: number };
  tooFewCoins: { bet: number; balance: number };
  error: { text: string };
  /** The player leaves the game. */
  closed: object;
};
export type EventName = keyof Events;
export type EventOf<Name extends EventName> = Events[Name];

/** A command from the app to the game. */
export type Wish = { sound: boolean } | { music: boolean } | { sound: boolean; music: boolean } | { bet: number };

/** For providers with a single switch for sound and music. */
export const volume = (isOn: boolean) => ({ sound: isOn, music: isOn });

/** The message protocol of one provider. */
export type Protocol = {
  /** The messages to send for each event, in order. Objects are sent as JSON. */
  say: { [Name in EventName]: (event: Events[Name]) => (string | object)[] };
  /** Parses a message from the app into a command, if it is one. Omitted if the app never sends any. */
  hear?: (message: unknown) => Wish | undefined;
};

const nothing = () => [];
/** Defaults for the events that a provider does not report. */
export const SILENT: Protocol['say'] = {
  loading: nothing,
  ready: nothing,
  bet: nothing,
  balance: nothing,
  stake: nothing,
  freeGame: nothing,
  win: nothing,
  roundEnd: nothing,
  tooFewCoins: nothing,
  error: nothing,
  closed: nothing,
};

/** Parses a JSON message; any other message yields an empty object. */
export const jsonIn = (message: unknown): Record<string, unknown> => {
  try {
    return Object(JSON.parse(String(message))) as Record<string, unknown>;
  } catch {
    return {};
  }
};
