import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewHandle = {
  /** The page gets it as a "message" event of its window. */
  postMessage: (message: string) => void;
  /** Runs a script in the page. In a browser this works only for same-origin pages and inline HTML. */
  inject: (script: string) => void;
};

export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  /** A URL or inline HTML. */
  source: { uri: string } | { html: string; baseUrl?: string };
  /** Receives what the page sends with `ReactNativeWebView.postMessage(text)`. */
  onMessage?: (message: string) => void;
  /**
   * Called for each URL that the page navigates to, possibly more than once; return false to block it. In a browser it
   * is called only for same-origin URLs, after they have loaded.
   */
  onNavigation?: (address: string) => boolean;
  onLoadEnd?: (problem?: { code: number; description: string }) => void;
  /**
   * Called when the system has ended the page, mostly for want of memory. The view stays blank and must be replaced. Never
   * called in a browser.
   */
  onLost?: () => void;
  /** For games: allows content from any origin, does not scale the page, and stops it when the app is left. */
  isGame?: boolean;
  /** The page may autoplay video inline. */
  playsVideo?: boolean;
  /** For a local page: the folder it may read. */
  folder?: string;
  style?: StyleProp<ViewStyle>;
};
