/** Carries out what the server wants done in the lobby. Takes its place when the app is put together. */
export const commandRunner = {
  /** Starts the first waiting command that is meant for the screen on which the player is. */
  run: (): void => undefined,
};
