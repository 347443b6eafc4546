/** What happens in the game, as the app that shows it is told. */
type Events = {
  loading: { percent: number };
  ready: object;
  bet: { bet: number };
  balance: { balance: number };
  /** A round begins: the bet is paid, and the balance is what is left. */
  stake: { bet: number; balance: number };
  /** The first of so many free games begins. */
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

/** What the app may ask of the game. */
export type Wish = { sound: boolean } | { music: boolean } | { sound: boolean; music: boolean } | { bet: number };

/** For providers that know one switch for all that is heard. */
export const volume = (isOn: boolean) => ({ sound: isOn, music: isOn });

/** The language of one provider. */
export type Protocol = {
  /** For each event the messages that tell it, in the order in which the app gets them; objects go as JSON. */
  say: { [Name in EventName]: (event: Events[Name]) => (string | object)[] };
  /** The wish in a message of the app, if there is one. Left out where the app never says anything. */
  hear?: (message: unknown) => Wish | undefined;
};

const nothing = () => [];
/** For the events that a provider does not tell. */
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

/** What a message says in JSON: nothing for other messages. */
export const jsonIn = (message: unknown): Record<string, unknown> => {
  try {
    return Object(JSON.parse(String(message))) as Record<string, unknown>;
  } catch {
    return {};
  }
};
