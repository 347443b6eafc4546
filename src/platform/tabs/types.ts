/** The browser's tabs, which share what the app has stored. */
export type Tabs = {
  /** False on phones, where the app runs only once. */
  mayBeMany: boolean;
  /** Runs something that tabs must not do at the same time: the others wait for their turn. */
  takeTurns: <Result>(name: string, run: () => Promise<Result>) => Promise<Result>;
  /** Calls `listener` when another tab has stored something, and when the browser brings this page back. */
  onStored: (listener: () => void) => void;
  /** Starts the app anew in this tab. */
  startAnew: () => void;
};
