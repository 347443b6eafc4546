/** The placeholder of a handler that `app/` sets at start-up. It throws, so that a forgotten one cannot go unnoticed. */
export const unwired = (name: string) => (): never => {
  throw new Error(`${name} was called before the app had set it.`);
};
