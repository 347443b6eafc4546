import type { ComponentType } from 'react';
import type { InitGameRecord } from '#/features/games/public';
import { leaveGame } from './leaveGame';
import { parseBetInfo } from './providers/betInfo';
import type { GameInterface } from './providers/GameInterface';
import { providerAdapters } from './providers/providerAdapters';
import type { GameViewProps } from './views/GameFrame';
import type { NetEntConfig } from './views/netEntPage';
import { viewOf } from './views/providerViews';

/** A game that the server has opened for the player. */
export type OpenGame = {
  gameId: string;
  provider: string;
  /** The component that renders its page. */
  View: ComponentType<GameViewProps>;
  game: GameInterface;
  /** The page's URL; null for a downloaded game. */
  link: string | null;
  embedData: string | null;
  netEntConfig?: NetEntConfig;
};

/** This provider's `URL` field holds several server URLs instead of the page's URL. */
const netEntConfigOf = ({ URL, SESSION_ID, PROVIDER_GAME_ID }: InitGameRecord): NetEntConfig => {
  const { game_server_url, static_server_url } = (URL ?? {}) as Record<string, string | undefined>;
  return {
    gameId: PROVIDER_GAME_ID,
    languagePrefix: 'SC',
    staticServerURL: static_server_url,
    gameServerURL: game_server_url,
    sessionId: SESSION_ID,
  };
};

/** Returns undefined for a provider without an adapter. A reloaded game (`before`) keeps its adapter instance. */
export const readInitGame = (gameId: string, reply: InitGameRecord, before?: OpenGame): OpenGame | undefined => {
  const { PROVIDER: provider, URL, BET_INFO, EMBED_DATA } = reply;
  const Adapter = providerAdapters.get(provider ?? '');
  if (!provider || !Adapter) return undefined;
  const goesOn = before?.provider === provider;
  if (goesOn) before.game.pageReplaced();
  const netEntConfig = provider === 'netent' ? netEntConfigOf(reply) : undefined;
  return {
    gameId,
    provider,
    View: viewOf(provider),
    game: goesOn ? before.game : new Adapter(parseBetInfo(BET_INFO), leaveGame),
    link: netEntConfig ? (netEntConfig.gameServerURL ?? null) : URL,
    embedData: EMBED_DATA as string | null,
    netEntConfig,
  };
};
