// Icons of the games, by the names that the list of games gives them.
import { vertical } from '../core/paint';
import { gameIcon, type Game } from '../icons/gameIcon';
import { GAMES } from '../icons/games';
import { vipIcon } from '../icons/looks';
import { TABLE_GAMES } from '../icons/tables';
import { forAll } from './forAll';
import { derbyDay } from './icons/derbyDay';
import { freeThrow } from './icons/freeThrow';
import { oldReels } from './icons/oldReels';
import { penaltyKick } from './icons/penaltyKick';
import { testBench } from './icons/testBench';

const { poker, ...tables } = TABLE_GAMES;

const videoPoker: Game = {
  ...poker,
  name: 'Video Poker',
  title: {
    ...poker.title,
    lines: [
      { text: 'VIDEO', y: 213, width: 96, height: 18, spacing: 60, fill: vertical(['#ffffff', '#f0d0ff']) },
      ...poker.title.lines,
    ],
  },
};

/** All games that the back-end lists, by the names of their icons. */
export const ALL_GAMES = {
  ...GAMES,
  ...tables,
  videoPoker,
  penaltyKick,
  derbyDay,
  freeThrow,
  testBench,
  oldReels,
} satisfies Record<string, Game>;

/** VIP games get the VIP frame. */
const GOLD = ['dragonLanterns', 'sunmane', 'deepFacet', 'roseRegalia'] as const;

export const icons = forAll(
  Object.fromEntries(
    [
      ...Object.entries(ALL_GAMES).map(([name, game]) => [name, gameIcon(game)] as const),
      ...GOLD.map((name) => [`${name}Gold`, vipIcon(GAMES[name], { hasJackpot: name === 'dragonLanterns' })] as const),
    ].map(([name, icon]) => [`app/images/games/1x1/${name}.png`, { ...icon, scale: 1.6 }]),
  ),
);
