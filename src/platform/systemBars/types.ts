/** The phone's system bars. They reappear whenever the system has shown its own UI over the app. */
export type SystemBars = { hide: () => void };
