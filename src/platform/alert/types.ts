export type AlertButton<Answer> = { text: string; answer: Answer; isCancel?: boolean };

export type Question<Answer> = { title: string; message?: string; buttons: AlertButton<Answer>[] };

/** Shows a native alert above everything and resolves with the pressed button's answer. Only a button closes it. */
export type AskInAlert = <Answer>(question: Question<Answer>) => Promise<Answer>;
