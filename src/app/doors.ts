/** The dynamic import of each feature's screens and popups, one chunk each, in prefetch order. */
export const doors = {
  shop: () => import('../features/shop/screens'),
  social: () => import('../features/social/screens'),
  settings: () => import('../features/settings/screens'),
  gameHost: () => import('../features/gameHost/screens'),
  games: () => import('../features/games/screens'),
  bonuses: () => import('../features/bonuses/screens'),
  actionCommands: () => import('../features/actionCommands/screens'),
  missions: () => import('../features/missions/screens'),
  events: () => import('../features/events/screens'),
  rewardCenter: () => import('../features/rewardCenter/screens'),
  loyaltyCards: () => import('../features/loyaltyCards/screens'),
  accounts: () => import('../features/accounts/screens'),
};

export type Door = keyof typeof doors;
export type Behind<Name extends Door> = Awaited<ReturnType<(typeof doors)[Name]>>;

const opened = new Map<Door, unknown>();

/** Returns a feature's chunk if it is already loaded, so that it can render synchronously. */
export const openedDoor = <Name extends Door>(name: Name) => opened.get(name) as Behind<Name> | undefined;

/** Loads and caches a feature's chunk. A failure is not cached: the next call retries. */
export const openDoor = async <Name extends Door>(name: Name): Promise<Behind<Name>> => {
  if (!opened.has(name)) opened.set(name, await doors[name]());
  return opened.get(name) as Behind<Name>;
};
