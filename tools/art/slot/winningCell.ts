import { blur } from '../core/filters';
import { roundedBox } from '../core/geometry';
import { glint } from '../core/light';
import { radialAt } from '../core/paint';
import { at, box, path, within } from '../core/shapes';
import { modelled } from '../icons/parts/figure';
import { GILT } from '../icons/parts/metal';
import { rays } from '../icons/scenery';
import { CELL } from './grid';
import { WINNING } from './reels';

/** The cell of a symbol that wins, from its upper left corner: glowing gold, rays, and the symbol a little larger. */
export const winningCell = (symbol: string) => {
  const { width, height } = CELL;
  const [x, y] = [width / 2, height / 2];
  const rim = roundedBox(-1, 0, width + 2, height, 13);
  const inside = roundedBox(2, 3, width - 4, height - 6, 10);
  return [
    box(-2, -1, width + 4, height + 2, 13, '#ffe27a', { opacity: 0.95, filter: blur(5, 0.25) }),
    box(0, 1, width, height - 2, 12, radialAt(['#fff8c0', '#ffc83a', '#f0780a'], [x, y], 56)),
    within(inside, rays({ from: [x, y], radius: 60, count: 12, opacity: 0.75, turn: 8 })),
    modelled(
      { depth: 1.2, softness: 0.7 },
      path(rim + roundedBox(4, 5, width - 8, height - 10, 9), GILT, { fillRule: 'evenodd' }),
    ),
    path(rim, 'none', { stroke: '#5a2400', strokeWidth: 1.2 }),
    at(x, y, symbol, { scale: WINNING }),
    at(8, 9, glint(9)) + at(width - 9, height - 12, glint(7)),
  ].join('');
};
