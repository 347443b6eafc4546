import type { Provider } from './games/page/app';
import type { Player } from './player';
import type { Settings } from './settings';

export type Game = {
  id: string;
  name: string;
  /** File name of its icon. */
  icon: string;
  /** The provider whose message protocol the game uses. */
  provider: Provider;
  unlockLevel: number;
  isHidden: boolean;
  hasJackpot: boolean;
  /** The app downloads its files and runs it from the device. */
  isDownloaded: boolean;
};

const game = (id: number, name: string, more: Partial<Game> = {}): Game => ({
  id: String(id),
  name,
  icon: name.replace(/ ./g, (gap) => gap.trim().toUpperCase()).replace(/^./, (first) => first.toLowerCase()),
  provider: 'quorvane',
  unlockLevel: 1,
  isHidden: false,
  hasJackpot: false,
  isDownloaded: false,
  ...more,
});

const SLOT_NAMES = [
  'Pearl Hollow',
  'Scarab Noon',
  'Howl Hour',
  'Dragon Lanterns',
  'Cherry Parlour',
  'Polar Glow',
  'Idol Grove',
  'Cogwing',
  'Lolly Parade',
  'Captain Grin',
  'Thunder Horn',
  'Rose Regalia',
  'Sunmane',
  'Ember Roost',
  'Deep Facet',
  'Koi Courtyard',
  'Wisp Manor',
  'Bleep Arcade',
  'Comet Ferry',
  'Toucan Cove',
  'Honey Meadow',
  'Elixir Cellar',
  'Prickle County',
  'Masque Canal',
];
/** Slots of third-party providers. With the table games there is one of each, so that every adapter is exercised. */
const MAKERS: Record<string, Provider> = {
  'Scarab Noon': 'spingames',
  'Howl Hour': 'netent',
  'Dragon Lanterns': 'agsi',
  Cogwing: 'konami_rgs',
};
/** Downloaded games: one for each provider that supports downloads. */
const DOWNLOADED = new Set(['Polar Glow', 'Cogwing']);
const WITH_JACKPOT = new Set(['Scarab Noon', 'Dragon Lanterns', 'Deep Facet', 'Masque Canal']);

/** Each level unlocks one more slot game; two are hidden. */
export const SLOTS = [
  ...SLOT_NAMES.map((name, at) =>
    game(at + 1, name, {
      provider: MAKERS[name] ?? 'quorvane',
      unlockLevel: at + 1,
      hasJackpot: WITH_JACKPOT.has(name),
      isDownloaded: DOWNLOADED.has(name),
    }),
  ),
  game(25, 'Test Bench', { isHidden: true }),
  game(26, 'Old Reels', { isHidden: true }),
];
export const TABLES = [
  game(101, 'Blackjack', { provider: 'abzorba' }),
  game(102, 'Roulette', { provider: 'ainsworth' }),
  game(103, 'Baccarat', { provider: 'everi_rgs' }),
  game(104, 'Video Poker', { provider: 'konami_rgs' }),
];
export const SPORTS = [game(201, 'Penalty Kick'), game(202, 'Derby Day'), game(203, 'Free Throw')];
/** Slot games with higher bets. */
export const VIP = [
  game(301, 'Dragon Lanterns Gold', { hasJackpot: true }),
  game(302, 'Sunmane Gold'),
  game(303, 'Deep Facet Gold'),
  game(304, 'Rose Regalia Gold'),
];
export const GAMES = [...SLOTS, ...TABLES, ...SPORTS, ...VIP];

export const findGame = (id: string) => GAMES.find((one) => one.id === id);
export const isVipGame = (one: Game) => VIP.includes(one);

/** The end of a game's sneak peek for this player, as Unix time in milliseconds; undefined without one. */
export const sneakPeekOf = ({ id }: Game, settings: Settings, player: Player, now: number) => {
  const end = Math.max(settings.sneakPeeks[id] ?? 0, player.sneakPeeks[id] ?? 0);
  return end > now ? end : undefined;
};

/** A game's room type, as the app names it. */
export const typeOf = (one: Game) => {
  if (isVipGame(one)) return 'configurable_vip';
  return TABLES.includes(one) ? 'table' : 'slots';
};

/** Members of the upper tiers need no pass for the VIP room. */
export const hasOpenVip = ({ card }: Player) => ['Gold', 'Platinum', 'Diamond'].includes(card.tier);
