// What each game has for itself, whichever set of symbols it plays with: its name and its wild.
import { roundedBox } from '../../core/geometry';
import { lettering } from '../../core/lettering';
import type { Pictures } from '../../core/picture';
import { at, within } from '../../core/shapes';
import type { Game } from '../../icons/gameIcon';
import { gameTitle } from '../../icons/gameTitle';
import { GAMES } from '../../icons/games';
import { SLOT_THEMES } from '../../slot/themes';
import { banner, figureOf } from '../../slot/symbol';
import { AREAS, SYMBOL } from './places';

/** The name over the reels, in the lettering of the game's icon. */
const heading = ({ name, title }: Game) => {
  const text = name.toUpperCase();
  const { width } = lettering(text, 72);
  const line = { text, x: 0, y: 0, width, height: 54, top: 9, bottom: 5 };
  return at(AREAS.title.width / 2, 39, gameTitle({ ...title, lines: [line] }), { scale: 0.5 });
};

const wild = (key: string, game: Game) => {
  const own = Object.entries(SLOT_THEMES).find(([name]) => name === key)?.[1];
  if (own) return own.symbols.wild.draw();
  const { outline, side } = game.title;
  const fill = typeof game.title.fill === 'string' ? game.title.fill : game.title.fill[0]!;
  // What a figure stands on ends behind the word.
  return within(roundedBox(-60, -60, 120, 100), figureOf(game, { lift: 2 })) + banner('WILD', { fill, outline, side });
};

export const gamePictures: Pictures = Object.fromEntries(
  Object.entries(GAMES).flatMap(([key, game]) => [
    [`${key}/title.png`, { width: AREAS.title.width, height: AREAS.title.height, scale: 2, draw: () => heading(game) }],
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
