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
export type Wish = { sound: boolean } | { music: boolean } | { bet: number };

/** The language of one provider. */
export type Protocol = {
  /** For each event the messages that tell it, in the order in which the app gets them. */
  say: { [Name in EventName]: (event: Events[Name]) => (string | object)[] };
  /** The wish in a message of the app, if there is one. */
  hear: (message: unknown) => Wish | undefined;
};
