// What all slot games share: buttons, lines, digits, and the moments of a win.
import { roundButton } from '../../controls/roundButton';
import { blur } from '../../core/filters';
import { fan, times } from '../../core/geometry';
import { fading, radialAt, stop } from '../../core/paint';
import type { Picture, Pictures } from '../../core/picture';
import { at, box, circle, path } from '../../core/shapes';
import { coin } from '../../objects/coin';
import { title } from '../../objects/title';
import { betButton, spinButton } from '../../slot/domeButton';
import { CELL, GRID, middleOf } from '../../slot/grid';
import { jackpot } from '../../slot/jackpots';
import { payline, PAYLINES, paylineTab, type Payline } from '../../slot/paylines';
import { winningCell } from '../../slot/winningCell';
import { AREAS, COIN, DIGITS, TAB, WINNING_CELL } from './places';
import { cut } from './theme';

const STATES = { '': 'normal', '-pressed': 'pressed', '-disabled': 'disabled' } as const;

const inStates = (name: string, size: number, draw: (state: 'normal' | 'pressed' | 'disabled') => string): Pictures =>
  Object.fromEntries(
    Object.entries(STATES).map(([ending, state]) => [
      `buttons/${name}${ending}.png`,
      { width: size, height: size, scale: 3, draw: () => at(size / 2, size / 2, draw(state)) },
    ]),
  );

const words = (text: string, width: number, size: number): Picture => ({
  width,
  height: 150,
  scale: 2,
  draw: () =>
    at(width / 2, 112, title(text, { size, rise: 0.2, growth: 0.12, edge: ['#ff9af0', '#b01aa6', '#3a0458'] })),
});

const digits = (): Picture => {
  const { characters, width, height } = DIGITS;
  return {
    width: width * characters.length,
    height,
    scale: 1.5,
    draw: () =>
      Array.from(characters, (character, i) =>
        at(
          (i + 0.5) * width,
          height - 29,
          title(character, { size: 66, rise: 0, growth: 0, margin: 2, edge: ['#ffb84a', '#a83a00', '#4a1000'] }),
        ),
      ).join(''),
  };
};

/** A sprite sheet: one rotation of a coin, its frames side by side. */
const coinTurn: Picture = {
  width: COIN.size * COIN.steps,
  height: COIN.size,
  scale: 1.5,
  draw: () =>
    times(COIN.steps, (i) => {
      const angle = (i * 360) / COIN.steps;
      const tilt = Math.min(angle % 180, 180 - (angle % 180));
      const edge = angle % 180 < 90 ? 0 : 180;
      return at((i + 0.5) * COIN.size, COIN.size / 2, coin({ size: COIN.size - 8, tilt, edge }));
    }).join(''),
};

/** Rays that rotate behind a big win. */
const rays: Picture = {
  width: 480,
  height: 480,
  scale: 1.6,
  draw: () => {
    const light = radialAt(
      [stop(0, '#fff2a8', 0.95), stop(0.28, '#ffbe2a', 0.85), stop(0.55, '#ff8a0a', 0.5), stop(1, '#ff6a00', 0.04)],
      [0, 0],
      236,
    );
    return at(240, 240, path(fan(16, 236, 11), light) + circle(0, 0, 110, fading('#ffc23a', 0.6)));
  },
};

const { margin } = WINNING_CELL;

/** A filter needs a bounding box with a height, which a horizontal line lacks, so its glow is a box. */
const levelGlow = ({ rows, colour }: Payline) => {
  if (new Set(rows).size > 1) return '';
  const y = middleOf({ reel: 0, row: rows[0] })[1];
  return box(GRID.x, y - 6.5, GRID.width - CELL.width / 2, 13, 6.5, colour, { opacity: 0.75, filter: blur(4, 0.8) });
};

const tab = (line: Payline, active: boolean): Picture => ({
  width: TAB,
  height: TAB,
  scale: 3,
  draw: () => at(TAB / 2, TAB / 2, paylineTab(line, { active })),
});

export const controlPictures: Pictures = {
  ...inStates('spin', AREAS.spin.width, (state) => spinButton({ size: 116, state })),
  ...inStates('more', AREAS.more.width, (state) => betButton('more', { size: 42, state })),
  ...inStates('less', AREAS.less.width, (state) => betButton('less', { size: 42, state })),
  ...inStates('back', AREAS.back.width, (state) => roundButton({ size: 40, sign: 'back', state })),
  ...inStates('menu', AREAS.menu.width, (state) => roundButton({ size: 40, sign: 'menu', state })),
  ...inStates('info', AREAS.menu.width, (state) => roundButton({ size: 40, sign: 'info', state })),
  ...inStates('close', AREAS.menu.width, (state) => roundButton({ size: 40, sign: 'close', tone: 'red', state })),
  'winning-cell.png': {
    width: WINNING_CELL.width,
    height: WINNING_CELL.height,
    scale: 2,
    draw: () => at(margin, margin, winningCell('')),
  },
  ...Object.fromEntries(
    PAYLINES.flatMap((line) => [
      [`lines/${line.number}.png`, cut(AREAS.lines, () => levelGlow(line) + payline(line), 1.5)],
      [`lines/${line.number}-tab.png`, tab(line, false)],
      [`lines/${line.number}-tab-active.png`, tab(line, true)],
    ]),
  ),
  'jackpots.png': cut(AREAS.jackpots, () =>
    (
      [
        ['GRAND', 'pink'],
        ['MAJOR', 'purple'],
        ['MINI', 'blue'],
      ] as const
    )
      .map(([name, tone], i) => at(50, 62 + i * 50, jackpot({ name, sum: '', tone })))
      .join(''),
  ),
  'words/big-win.png': words('BIG WIN', 480, 96),
  'words/mega-win.png': words('MEGA WIN', 560, 96),
  'words/super-win.png': words('SUPER WIN', 600, 96),
  'words/free-games.png': words('FREE GAMES', 600, 84),
  'words/total-win.png': words('TOTAL WIN', 540, 84),
  'digits.png': digits(),
  'coin.png': coinTurn,
  'rays.png': rays,
};
