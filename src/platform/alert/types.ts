export type AlertButton<Answer> = { text: string; answer: Answer; isCancel?: boolean };

export type Question<Answer> = { title: string; message?: string; buttons: AlertButton<Answer>[] };

/** Asks in the system's own dialog, above everything, and waits for a button: nothing else closes it. */
export type AskInAlert = <Answer>(question: Question<Answer>) => Promise<Answer>;
