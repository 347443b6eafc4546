import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewHandle = {
  /** The page gets it as a "message" event of its window. */
  postMessage: (message: string) => void;
  /** Runs a script in the page. A browser lets the app do so in pages of its own address and in those it writes. */
  inject: (script: string) => void;
};

export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  /** An address, or a page that the app writes itself. */
  source: { uri: string } | { html: string; baseUrl?: string };
  /** What the page says with `ReactNativeWebView.postMessage(text)`. */
  onMessage?: (message: string) => void;
  /**
   * Asked for each address that the page leads to; false keeps it from loading. One address may come several times. A
   * browser tells addresses of the app's own server only, once they have loaded.
   */
  onNavigation?: (address: string) => boolean;
  onLoadEnd?: (problem?: { code: number; description: string }) => void;
  /** For games: they bring content from anywhere, and are drawn as large as they are. */
  isGame?: boolean;
  /** The page may start a video by itself, inside its own box. */
  playsVideo?: boolean;
  /** For a page that lies on the device: the folder it may read. */
  folder?: string;
  style?: StyleProp<ViewStyle>;
};
