/** Opens the share sheet with a text. Resolves when the sheet closes, without the player's choice. */
export type ShareText = (message: string) => Promise<void>;
