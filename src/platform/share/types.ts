/** Offers a text to other apps. It ends when the sheet has closed, and does not tell what the player chose. */
export type ShareText = (message: string) => Promise<void>;
