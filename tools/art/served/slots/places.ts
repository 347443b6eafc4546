// The positions of a slot game's parts on its screen. The game's page reads the same numbers.
import { CELL, SCREEN } from '../../slot/grid';
import { AT_REST, WINNING } from '../../slot/reels';

/** A part of the screen: the upper left corner of its picture, and the size. */
export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

const area = (x: number, y: number, width: number, height: number): Area => ({ x, y, width, height });

/** A square area centred on x, y. */
const around = (x: number, y: number, size: number) => area(x - size / 2, y - size / 2, size, size);

/** Higher than the screen, for tablets: a phone shows its middle. */
export const BACKGROUND = area(0, -115, SCREEN.width, 620);

export const AREAS = {
  reels: area(138, 20, 568, 304),
  frame: area(138, 20, 568, 304),
  lines: area(138, 20, 568, 304),
  panel: area(30, 300, 688, 84),
  title: area(172, 0, 500, 60),
  figure: around(747, 138, 176),
  spin: around(745, 300, 132),
  less: around(250, 338, 50),
  more: around(386, 338, 50),
  back: around(68, 32, 48),
  menu: around(776, 32, 48),
  jackpots: area(46, 58, 114, 148),
} as const;

/** Symbols are drawn around the middle of their cell. At rest and in a winning cell they are scaled. */
export const SYMBOL = { size: 120, atRest: AT_REST, winning: WINNING };

/** Light that reaches over the edges of a winning cell. */
export const WINNING_CELL = { margin: 12, width: CELL.width + 24, height: CELL.height + 24 };

export const TAB = 48;
export const DIGITS = { characters: '0123456789,.x+', width: 70, height: 92 };
export const COIN = { size: 64, steps: 12 };
