export type ServerOptions = {
  /** Folder of the browser build. Without it or Metro, only the API is served. */
  pages?: string;
  /** Folder where players are stored. Without it they are kept in memory. */
  data?: string;
  /** Accepts the browser build's test users of Facebook, Google and Apple. */
  testUsers?: boolean;
  /** Metro's URL during development: it serves the app instead of `pages`. */
  metro?: string;
  /** Another back-end, which answers the app's calls in place of this one. */
  apiRoot?: string;
  /** The device that the browser build simulates unless its URL names another. */
  device?: string;
};
