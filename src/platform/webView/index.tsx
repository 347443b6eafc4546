import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import type { WebViewProps } from './types';

/** A page of the network inside the app. */
export const WebView = ({ ref, source, onMessage, onNavigation, onLoadEnd, style }: WebViewProps) => {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(
    ref,
    () => ({
      postMessage: (message) => view.current?.postMessage(message),
      // An iPhone complains about scripts that end in anything it cannot carry over.
      inject: (script) => view.current?.injectJavaScript(`${script}\ntrue;`),
    }),
    [],
  );
  const mayLoad = ({ url }: { url: string }) => onNavigation?.(url) ?? true;
  return (
    <NativeWebView
      ref={view}
      source={source}
      style={style}
      setSupportMultipleWindows={false}
      textZoom={100}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onShouldStartLoadWithRequest={mayLoad}
      // Android does not ask about pages that a form leads to.
      onNavigationStateChange={(page) => {
        if (!mayLoad(page)) view.current?.stopLoading();
      }}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.('code' in nativeEvent ? nativeEvent : undefined)}
    />
  );
};
