export type ServerOptions = {
  /** Folder of the browser build. Without one, or without Metro, only the calls are answered. */
  pages?: string;
  /** Folder where players are kept. Without one they live as long as the server. */
  data?: string;
  /** Address of Metro while developing: it delivers the app in place of `pages`. */
  metro?: string;
  /** The phone that the browser build plays unless its address says otherwise. */
  device?: string;
};
