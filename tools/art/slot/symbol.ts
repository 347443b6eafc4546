// What the symbols of all games have in common. A symbol is drawn in a box of 100 px around 0, 0.
import { lettering } from '../core/lettering';
import { fading, radial, vertical } from '../core/paint';
import { at, circle, ellipse, path } from '../core/shapes';
import type { Game } from '../icons/gameIcon';
import { gameTitle, type GameTitle, type TitleLine } from '../icons/gameTitle';
import { inked, MIDDLE, type Layers } from '../icons/parts/figure';

export interface SlotSymbol {
  name: string;
  draw: () => string;
}

/** The same outline and shadow for every symbol, so that a set belongs together on any reel. */
export const seated = (...parts: Layers) => inked({ colour: '#0a0a3a', width: 1.8 }, ...parts);

/** The figure of a game's icon, small enough for a reel. */
export const figureOf = (game: Game, { scale = 0.42, lift = 0 } = {}) =>
  at(-MIDDLE * scale, -112 * scale - lift, seated(...game.figure()), { scale });

/** A word across the foot of a symbol, drawn at twice its size: the lines of a title are made for large letters. */
export const banner = (text: string, style: Omit<GameTitle, 'lines'>) => {
  const height = 34;
  const { width } = lettering(text, height / 0.7);
  return at(0, 43, gameTitle({ ...style, thickness: 4, lines: [{ text, x: 0, y: 0, width, height }] }), { scale: 0.5 });
};

const LETTER_PAINTS = {
  A: { fill: vertical(['#ffe0c9', '#ff6a3a', '#d01a1a']), outline: '#6a0a1a' },
  K: { fill: vertical(['#f4ffc9', '#6ad82a', '#1c8a1c']), outline: '#06441c' },
  Q: { fill: vertical(['#ffe0ff', '#c95cff', '#7a1ad0']), outline: '#3a0a6a' },
  J: { fill: vertical(['#d8f7ff', '#2fb0ff', '#0f5ad0']), outline: '#0a2468' },
} as const;
export type CardLetter = keyof typeof LETTER_PAINTS;

/** A low symbol: its colour is the same in all games, its finish and its ornament belong to the theme. */
export const cardLetter = (letter: CardLetter, finish: Partial<TitleLine> = {}, ornament = '') => {
  const { fill, outline } = LETTER_PAINTS[letter];
  const line = { text: letter, x: 0, y: 0, width: letter === 'J' ? 60 : 82, height: 82, ...finish };
  const shape = gameTitle({
    lines: [line],
    fill,
    rim: '#ffe08a',
    rimWidth: 8,
    outline,
    side: outline,
    thickness: 4,
    gloss: 0.5,
  });
  return at(0, 33, shape, { scale: 0.8 }) + ornament;
};

/** Large friendly eyes for small animals. */
export const friendlyEye = (x: number, y: number, radius: number, look = 0) => {
  const white = radial(['#ffffff', '#ffffff', '#cfd6f0'], { centre: [0.5, 0.4], radius: 0.6 });
  const iris = radial(['#5a7cff', '#1c1450', '#0c0624'], { centre: [0.5, 0.8], radius: 0.7 });
  return at(
    x,
    y,
    circle(0, 0, radius, white, { stroke: '#14062a', strokeWidth: 1.4 }) +
      circle(look, radius * 0.08, radius * 0.68, iris) +
      circle(look - radius * 0.22, -radius * 0.26, radius * 0.28, '#ffffff') +
      circle(look + radius * 0.24, radius * 0.3, radius * 0.12, '#ffffff'),
  );
};

export const blush = (x: number, y: number, radius: number, colour = '#ff5a8a') =>
  ellipse(x, y, radius, radius * 0.6, fading(colour, 0.75));

/** An open, smiling mouth. */
export const grin = (x: number, y: number, half: number, colour: string) =>
  path(`M${x - half} ${y}Q${x} ${y + half * 1.25} ${x + half} ${y}Q${x} ${y + half * 0.4} ${x - half} ${y}Z`, colour, {
    stroke: colour,
    strokeWidth: 2,
    strokeLinejoin: 'round',
  });
