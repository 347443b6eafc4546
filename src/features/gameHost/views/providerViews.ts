/*
 * Maps a provider's name to the component that shows its games.
 */
import type { ComponentType } from 'react';
import { Ainsworth } from './Ainsworth';
import { DefaultGames } from './DefaultGames';
import { Konami, Quorvane } from './DownloadedGame';
import type { GameViewProps } from './GameFrame';
import { Netent } from './Netent';

/** The view of each provider. Those not listed use `DefaultGames`. */
const providerViews = new Map<string, ComponentType<GameViewProps>>([
  ['quorvane', Quorvane],
  ['konami_rgs', Konami],
  ['ainsworth', Ainsworth],
  ['netent', Netent],
]);

/**
 * The match is exact, so the name must be in lower case, as `announce` in gameRoomService.ts
 * stores it.
 */
export const viewOf = (provider: string) => providerViews.get(provider) ?? DefaultGames;
