/*
 * Runs a game in a page that loads first and is then started by a second, injected script.
 * `GameFrame` calls `onOpen` when the page has loaded, and a timer then injects the start script
 * and signals `onLoaded`.
 */
import { useEffect, useRef } from 'react';
import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';
import type { WebViewHandle } from '#/platform/webView/types';
import { BuildConfig } from '#/shared/buildConfig';
import { GameFrame, type GameViewProps, type PostToPage } from './GameFrame';
import { netEntPage, netEntScripts } from './netEntPage';

const START_MS = 800;

const post: PostToPage = (page, message) => page.inject(netEntScripts.post(message));

/** This provider's games are started by an injected script, shortly after their page has loaded. */
export const Netent = ({ netEntConfig, game, sender, onLoaded, onLost }: GameViewProps) => {
  const start = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this, a view closed within the 800 ms would still start its game and report it as
  // loaded.
  useEffect(() => () => clearTimeout(start.current), []);
  if (!netEntConfig) return null;

  const onOpen = (page: WebViewHandle) => {
    // A page that loads again restarts the wait, so only one start is pending.
    clearTimeout(start.current);
    start.current = setTimeout(() => {
      page.inject(netEntScripts.start(netEntConfig, getDeviceWidthHeight()));
      // Called here because `GameFrame` leaves this signal to views that pass `onOpen`.
      onLoaded();
    }, START_MS);
  };
  return (
    <GameFrame
      source={{ html: netEntPage(BuildConfig.NETENT_INCLUSION_SCRIPT ?? '') }}
      post={post}
      onOpen={onOpen}
      game={game}
      sender={sender}
      onLoaded={onLoaded}
      onLost={onLost}
    />
  );
};
