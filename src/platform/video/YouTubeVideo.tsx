import { useEffect, useMemo, useRef, useState } from 'react';
import { WebView } from '#/platform/webView';
import type { WebViewHandle } from '#/platform/webView/types';
import type { PlayerProps } from './types';

/** A base URL for the page: the embedded player refuses pages without one. */
const PAGE_ADDRESS = 'https://localhost/';

/**
 * The player's page. It posts "ready", "ended", "error" or the seconds played. The id is untrusted, so it is escaped.
 */
const pageOf = (videoId: string) => `
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, #player { margin: 0; width: 100%; height: 100%; overflow: hidden; background: #000 }</style>
<div id="player"></div>
<script>
  const say = (word) => window.ReactNativeWebView.postMessage(String(word));
  window.onYouTubeIframeAPIReady = () => {
    window.video = new YT.Player('player', {
      videoId: "${encodeURIComponent(videoId)}",
      playerVars: { autoplay: 1, controls: 0, disablekb: 1, fs: 0, playsinline: 1, rel: 0, showinfo: 0 },
      events: {
        onReady: () => {
          say('ready');
          setInterval(() => say(video.getCurrentTime()), 250);
        },
        onStateChange: ({ data }) => data === YT.PlayerState.ENDED && say('ended'),
        onError: () => say('error'),
      },
    });
  };
</script>
<script src="https://www.youtube.com/iframe_api" onerror="say('error')"></script>`;

/** A YouTube video in the embedded player. It does not report a duration. */
export const YouTubeVideo = ({
  videoId,
  isPaused,
  onProgress,
  onEnd,
  onError,
  style,
}: PlayerProps & { videoId: string }) => {
  const page = useRef<WebViewHandle>(null);
  const source = useMemo(() => ({ html: pageOf(videoId), baseUrl: PAGE_ADDRESS }), [videoId]);
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    if (isReady) page.current?.inject(isPaused ? 'video.pauseVideo();' : 'video.playVideo();');
  }, [isReady, isPaused]);

  const hear = (word: string) => {
    if (word === 'ready') setIsReady(true);
    else if (word === 'ended') onEnd();
    else if (word === 'error') onError();
    else onProgress(Number(word) || 0);
  };
  return <WebView ref={page} source={source} onMessage={hear} playsVideo style={style} />;
};
