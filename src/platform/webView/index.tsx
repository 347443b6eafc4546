import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView, type WebViewProps as NativeWebViewProps } from 'react-native-webview';
import { IS_IOS } from '#/platform/device/platformChecks';
import { stopWhenHidden } from './stopWhenHidden';
import type { WebViewProps } from './types';

const FOR_GAMES: Partial<NativeWebViewProps> = {
  originWhitelist: ['*'],
  mixedContentMode: 'compatibility',
  scalesPageToFit: false,
  // A finger would drag the whole game along.
  bounces: false,
  overScrollMode: 'never',
  injectedJavaScript: IS_IOS ? undefined : stopWhenHidden,
};

const FOR_VIDEOS: Partial<NativeWebViewProps> = {
  allowsInlineMediaPlayback: true,
  mediaPlaybackRequiresUserAction: false,
};

const accessTo = (folder: string) => ({
  allowingReadAccessToURL: folder,
  allowFileAccess: true,
  allowFileAccessFromFileURLs: true,
  allowUniversalAccessFromFileURLs: true,
});

/** A web page embedded in the app. */
export const WebView = ({
  ref,
  source,
  onMessage,
  onNavigation,
  onLoadEnd,
  onLost,
  isGame,
  playsVideo,
  folder,
  style,
}: WebViewProps) => {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(
    ref,
    () => ({
      postMessage: (message) => view.current?.postMessage(message),
      // Ends in `true`, because iOS complains about a script whose result it cannot serialise.
      inject: (script) => view.current?.injectJavaScript(`${script}\ntrue;`),
    }),
    [],
  );
  const mayLoad = ({ url }: { url: string }) => onNavigation?.(url) ?? true;
  return (
    <NativeWebView<object>
      ref={view}
      source={source}
      style={style}
      setSupportMultipleWindows={false}
      textZoom={100}
      mediaCapturePermissionGrantType="deny" // no page may listen: the app says that it does not use the microphone
      {...(isGame && FOR_GAMES)}
      {...(playsVideo && FOR_VIDEOS)}
      {...(folder && accessTo(folder))}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onShouldStartLoadWithRequest={mayLoad}
      // Android does not call the should-load handler for pages reached by submitting a form.
      onNavigationStateChange={(page) => {
        if (!mayLoad(page)) view.current?.stopLoading();
      }}
      onContentProcessDidTerminate={onLost} // iOS
      onRenderProcessGone={onLost} // Android
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.('code' in nativeEvent ? nativeEvent : undefined)}
    />
  );
};
