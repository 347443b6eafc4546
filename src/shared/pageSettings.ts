export type PageSettings = {
  /** The simulated phone: "android-phone", "ios-tablet", "web" and so on. */
  device?: string;
  /** Overrides of the build configuration, such as the server's own hosts. */
  buildConfig?: Record<string, string>;
};

/** Settings injected by the server that hosts the browser build, before the app starts. Empty on phones. */
export const pageSettings = (globalThis as { pageSettings?: PageSettings }).pageSettings ?? {};
