import type { ComponentType } from 'react';
import type { InitGameRecord } from '../games/public';
import { leaveGame } from './leaveGame';
import { parseBetInfo } from './providers/betInfo';
import type { GameInterface } from './providers/GameInterface';
import { providerAdapters } from './providers/providerAdapters';
import type { GameViewProps } from './views/GameFrame';
import type { NetEntConfig } from './views/netEntPage';
import { viewOf } from './views/providerViews';

/** A game that the server has let the player into. */
export type OpenGame = {
  gameId: string;
  provider: string;
  /** Shows its page. */
  View: ComponentType<GameViewProps>;
  game: GameInterface;
  /** Where its page is; none for a game that lies on the device. */
  link: string | null;
  embedData: string | null;
  netEntConfig?: NetEntConfig;
};

/** One provider names several servers where the others give the address of the game's page. */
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

/** Nothing when the app does not speak the provider's language. A game that goes on keeps its adapter. */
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
