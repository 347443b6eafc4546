export type PageSettings = {
  /** The simulated phone: "android-phone", "ios-tablet", "web" and so on. */
  device?: string;
  /** Build texts that the delivering server knows better: its own hosts. */
  texts?: Record<string, string>;
};

/** What the server that delivers the browser build says before the app starts. Nothing on phones. */
export const pageSettings = (globalThis as { pageSettings?: PageSettings }).pageSettings ?? {};
