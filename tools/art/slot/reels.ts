import { blur } from '../core/filters';
import { roundedBox, times, type Point } from '../core/geometry';
import { linearAt, stop, vertical } from '../core/paint';
import { at, box, path, within } from '../core/shapes';
import { modelled } from '../icons/parts/figure';
import { CELL, cornerOf, GRID, middleOf } from './grid';
import type { SlotTheme, SymbolRole } from './theme';

/** The visible symbols: one list for each reel, from the top down. */
export type Stand = readonly (readonly SymbolRole[])[];

/** Symbols are drawn for a box of 100 px and shown a little smaller; the winning ones grow. */
export const AT_REST = 0.78;
export const WINNING = 0.84;

/** How far the frame reaches over the grid. */
const BORDER = { side: 18, top: 14 };
const FRAME = {
  x: GRID.x - BORDER.side,
  y: GRID.y - BORDER.top,
  width: GRID.width + 2 * BORDER.side,
  height: GRID.height + 2 * BORDER.top,
  radius: 28,
};
const frameShape = (inset = 0) =>
  roundedBox(FRAME.x + inset, FRAME.y + inset, FRAME.width - 2 * inset, FRAME.height - 2 * inset, FRAME.radius - inset);

const downTheFrame = (...colours: readonly string[]) => linearAt(colours, [0, FRAME.y], [0, FRAME.y + FRAME.height]);
const GOLD_EDGE = downTheFrame('#fff8cf', '#ffcf4a', '#d08a12', '#ffe28a', '#a86206');

const reel = (theme: SlotTheme, roles: readonly SymbolRole[], index: number) => {
  const [edge, between, middle] = theme.colours.reel;
  const [x] = cornerOf({ reel: index, row: 0 });
  const round = vertical([edge, stop(0.2, between), stop(0.5, middle), stop(0.8, between), edge]);
  const divider =
    box(x - 3.5, GRID.y - 2, 3, GRID.height + 4, 0, GOLD_EDGE) +
    box(x - 0.5, GRID.y - 2, 3, GRID.height + 4, 0, edge, { opacity: 0.45 });
  const symbols = roles.map((role, row) =>
    at(...middleOf({ reel: index, row }), theme.symbols[role].draw(), { scale: AT_REST }),
  );
  return box(x - 2, GRID.y - 2, CELL.width + 4, GRID.height + 4, 0, round) + symbols.join('') + (index ? divider : '');
};

/** The reels in their dark window. `veiled` dims them while a win is shown. */
export const reels = (theme: SlotTheme, stand: Stand, { veiled = false } = {}) => {
  const { ink, reel: colours } = theme.colours;
  const [left, width] = [GRID.x - 4, GRID.width + 8];
  const opening = roundedBox(GRID.x - 3, GRID.y - 2, GRID.width + 6, GRID.height + 4, 13);
  const shade = (y: number, from: number, to: number) =>
    box(left, y, width, 26, 0, vertical([stop(0, ink, from), stop(1, ink, to)]));
  return [
    at(0, 5, path(frameShape(), ink, { opacity: 0.6, filter: blur(7, 0.1) })),
    path(frameShape(2), colours[0]),
    within(
      opening,
      [
        ...stand.map((roles, index) => reel(theme, roles, index)),
        veiled ? box(left, GRID.y - 3, width, GRID.height + 6, 0, ink, { opacity: 0.3 }) : '',
        shade(GRID.y - 3, 0.75, 0) + shade(GRID.y + GRID.height - 22, 0, 0.4),
      ].join(''),
    ),
  ].join('');
};

const BEADS = 19;

export const reelFrame = ({ colours, bead, corner }: SlotTheme) => {
  const ring = (inset: number, width: number, paint: string) =>
    path(frameShape(inset) + frameShape(inset + width), paint, { fillRule: 'evenodd' });
  const [left, right, foot] = [FRAME.x, FRAME.x + FRAME.width, FRAME.y + FRAME.height];
  const beads = times(BEADS, (i) => {
    const x = left + 36 + (i * (FRAME.width - 72)) / (BEADS - 1);
    return at(x, FRAME.y + 7.8, bead(i % 3 === 0)) + at(x, foot - 7.8, bead(i % 3 === 0));
  });
  const corners: Point[] = [
    [left + 9, foot - 9],
    [right - 9, foot - 9],
  ];
  return [
    modelled(
      { depth: 1.4, softness: 0.8, light: 0.8 },
      ring(0, 4.5, GOLD_EDGE),
      ring(4.5, 6.5, downTheFrame(...colours.frame)),
      ring(11, 3.5, GOLD_EDGE),
    ),
    ...beads,
    path(frameShape(), 'none', { stroke: colours.ink, strokeWidth: 1.4 }),
    ...corners.map(([x, y], i) => at(x, y, corner(), { turn: i ? 16 : -16 })),
  ].join('');
};
