/** The bars of the phone itself. They come back whenever the system has shown something of its own over the app. */
export type SystemBars = { hide: () => void };
