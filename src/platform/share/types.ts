<<<<<<< HEAD
/** Opens the share sheet with a text. Resolves when the sheet closes, without the player's choice. */
=======
/** Opens the system share sheet with a text. The player's choice is not returned. */
>>>>>>> 406d00e (Inbox and settings: layout mends, a steady spinner, more tests, plain comments)
export type ShareText = (message: string) => Promise<void>;
