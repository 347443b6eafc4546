export type ServerOptions = {
  /** Folder of the browser build. Without one, or without Metro, only the calls are answered. */
  pages?: string;
  /** Folder where players are kept. Without one they live as long as the server. */
  data?: string;
  /** Lets in the test users of Facebook, Google and Apple that the browser build signs in. */
  testUsers?: boolean;
  /** Address of Metro while developing: it delivers the app in place of `pages`. */
  metro?: string;
  /** The phone that the browser build plays unless its address says otherwise. */
  device?: string;
};
