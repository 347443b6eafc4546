import { reloadIfGone } from '#/platform/lateCode';

/** The dynamic import of each feature's screens and popups, one chunk each, in prefetch order. */
export const chunks = {
  shop: () => import('#/features/shop/screens'),
  social: () => import('#/features/social/screens'),
  settings: () => import('#/features/settings/screens'),
  gameHost: () => import('#/features/gameHost/screens'),
  games: () => import('#/features/games/screens'),
  bonuses: () => import('#/features/bonuses/screens'),
  actionCommands: () => import('#/features/actionCommands/screens'),
  missions: () => import('#/features/missions/screens'),
  events: () => import('#/features/events/screens'),
  rewardCenter: () => import('#/features/rewardCenter/screens'),
  loyaltyCards: () => import('#/features/loyaltyCards/screens'),
  accounts: () => import('#/features/accounts/screens'),
};

export type ChunkName = keyof typeof chunks;
export type Chunk<Name extends ChunkName> = Awaited<ReturnType<(typeof chunks)[Name]>>;

const loaded = new Map<ChunkName, unknown>();

/** Returns a feature's chunk if it is already loaded, so that it can render synchronously. */
export const loadedChunk = <Name extends ChunkName>(name: Name) => loaded.get(name) as Chunk<Name> | undefined;

/** Loads and caches a feature's chunk. A failure is not cached: the next call retries. */
export const fetchChunk = async <Name extends ChunkName>(name: Name): Promise<Chunk<Name>> => {
  if (!loaded.has(name)) loaded.set(name, await chunks[name]());
  return loaded.get(name) as Chunk<Name>;
};

/** Like `fetchChunk`, for a player who waits for it. If its file is gone the page loads anew, and this never settles. */
export const loadChunk = async <Name extends ChunkName>(name: Name): Promise<Chunk<Name>> => {
  try {
    return await fetchChunk(name);
  } catch (failure) {
    if (await reloadIfGone(failure)) return new Promise<never>(() => {});
    throw failure;
  }
};
