type GamePrompts = {
  /** Asks the player to rate the app, if the last answer allows it. */
  ShowRateUs?: () => void;
};

/** What games ask for and other features show. They take their places when the app is put together. */
export const gamePrompts: GamePrompts = {};
