import { useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { WebViewProps } from './types';

/** The bridge that the native web view injects into every page. */
const BRIDGE = `window.ReactNativeWebView = { postMessage: (message) => parent.postMessage(message, '*') };`;

const addressOf = (frame: HTMLIFrameElement) => {
  try {
    return frame.contentWindow?.location.href;
  } catch {
    // A cross-origin page.
    return undefined;
  }
};

/** A web page embedded in the app, as an iframe. */
export const WebView = ({ ref, source, onMessage, onNavigation, onLoadEnd, style }: WebViewProps) => {
  const frame = useRef<HTMLIFrameElement>(null);

  const inject = (script: string) => {
    // Without a root while the frame changes its page.
    const root = frame.current?.contentDocument?.documentElement;
    if (!root) return;
    const element = root.ownerDocument.createElement('script');
    element.textContent = script;
    root.append(element);
    element.remove();
  };
  useImperativeHandle(
    ref,
    () => ({ postMessage: (message) => frame.current?.contentWindow?.postMessage(message, '*'), inject }),
    [],
  );

  const receive = useEffectEvent(({ source: sender, data }: MessageEvent<unknown>) => {
    const isFromPage = sender !== null && sender === frame.current?.contentWindow;
    if (isFromPage && typeof data === 'string') onMessage?.(data);
  });
  // A layout effect, to listen before the page can send its first message.
  useLayoutEffect(() => {
    const listener = (event: MessageEvent<unknown>) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  const page =
    'uri' in source ? { src: source.uri } : { srcDoc: `<!doctype html><script>${BRIDGE}</script>${source.html}` };
  return (
    <View style={style}>
      <iframe
        ref={frame}
        title="Page"
        allow="autoplay; fullscreen"
        // It may do what pages do, but not lead the app elsewhere.
        // oxlint-disable-next-line react/iframe-missing-sandbox -- games need their scripts and what they have stored
        sandbox="allow-scripts allow-same-origin allow-forms allow-modals allow-popups"
        {...page}
        style={{ width: '100%', height: '100%', border: 0 }}
        onLoad={({ currentTarget }) => {
          if ('uri' in source) inject(BRIDGE);
          const address = addressOf(currentTarget);
          if (address) onNavigation?.(address);
          onLoadEnd?.();
        }}
      />
    </View>
  );
};
