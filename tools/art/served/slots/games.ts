// Each game's own pictures, whichever symbol set it uses: its title, its figure and its wild.
import { lettering } from '../../core/lettering';
import type { Pictures } from '../../core/picture';
import { at, flipped, within } from '../../core/shapes';
import type { Game } from '../../icons/gameIcon';
import { gameTitle } from '../../icons/gameTitle';
import { SLOT_THEMES } from '../../slot/themes';
import { banner, figureOf } from '../../slot/symbol';
import { ALL_GAMES } from '../icons';
import { AREAS, SYMBOL } from './places';

/** The four games that lend their symbols to the others have figures drawn for the reels. */
const themeOf = (key: string) => Object.entries(SLOT_THEMES).find(([name]) => name === key)?.[1];

/** Games whose emblem has letters or numbers on it, and so cannot be flipped. */
const WITH_WRITING = new Set(['blackjack', 'roulette', 'baccarat', 'videoPoker']);

/** The name over the reels in the lettering of the game's icon, between two of its emblems. */
const heading = (key: string, game: Game) => {
  const text = game.name.toUpperCase();
  const { width } = lettering(text, 72);
  const line = { text, x: 0, y: 0, width, height: 54, top: 9, bottom: 5 };
  const emblem = themeOf(key)?.emblem() ?? figureOf(game, { scale: 0.19 });
  const x = width / 4 + 24;
  const left = at(-x, -13, emblem);
  const right = WITH_WRITING.has(key) ? at(x, -13, emblem) : flipped(left);
  const name = at(0, 0, gameTitle({ ...game.title, lines: [line] }), { scale: 0.5 });
  return at(AREAS.title.width / 2, 41, left + right + name);
};

/** Stands beside the reels. */
const figure = (key: string, game: Game) => {
  const guest = themeOf(key)?.guest();
  return guest ? at(0, 4, guest, { scale: 1.1, turn: 5 }) : figureOf(game, { scale: 0.54 });
};

/** Hides the middle of a figure's base, which would show below the word. What stands beside the word stays whole. */
const BEHIND_WORD = 'M-60-60H60V48H32V40H-32V48H-60Z';

const wild = (key: string, game: Game) => {
  const own = themeOf(key);
  if (own) return own.symbols.wild.draw();
  const { outline, side } = game.title;
  const fill = typeof game.title.fill === 'string' ? game.title.fill : game.title.fill[0]!;
  return within(BEHIND_WORD, figureOf(game, { lift: 2 })) + banner('WILD', { fill, outline, side });
};

export const gamePictures: Pictures = Object.fromEntries(
  Object.entries(ALL_GAMES).flatMap(([key, game]) => [
    [
      `${key}/title.png`,
      { width: AREAS.title.width, height: AREAS.title.height, scale: 2, draw: () => heading(key, game) },
    ],
    [
      `${key}/figure.png`,
      {
        width: AREAS.figure.width,
        height: AREAS.figure.height,
        scale: 2,
        draw: () => at(AREAS.figure.width / 2, AREAS.figure.height / 2, figure(key, game)),
      },
    ],
    [
      `${key}/wild.png`,
      {
        width: SYMBOL.size,
        height: SYMBOL.size,
        scale: 2,
        draw: () => at(SYMBOL.size / 2, SYMBOL.size / 2, wild(key, game)),
      },
    ],
  ]),
);
