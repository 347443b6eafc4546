import { dice } from '../../core/dice';
import { times } from '../../core/geometry';
import { at } from '../../core/shapes';
import { coin } from '../coin';
import { gem } from '../gem';
import { HALF_DEPTH, HALF_WIDTH, HEIGHT, see } from './space';

const ROWS = 6;
const COLUMNS = 7;

/** The coins in the open box, from the back to the front. `height` is their heap in the middle. */
export const coins = (height: number) => {
  const random = dice(12);
  const around = (reach: number) => (random() - 0.5) * reach;
  const places = times(ROWS * COLUMNS, (i) => {
    const [row, column] = [Math.floor(i / COLUMNS), i % COLUMNS];
    const z = 8 - HALF_DEPTH + (row * (2 * HALF_DEPTH - 14)) / (ROWS - 1);
    const side = (column / (COLUMNS - 1)) * 2 - 1;
    const heap = (1 - side * side) * (1 - 0.55 * (z / HALF_DEPTH) ** 2);
    return { side, place: see([side * (HALF_WIDTH - 17) + around(9), HEIGHT + 3 + heap * height + around(5), z]) };
  });
  return places
    .map(({ side, place }) => {
      const standing = random() < 0.3;
      const edge = 90 - side * 50 + around(60);
      const tilt = standing ? 18 + random() * 25 : 44 + random() * 20;
      return at(...place, coin({ size: 42, edge, tilt, spin: around(60), under: 0.55 }));
    })
    .join('');
};

export const gems = () =>
  at(...see([-50, HEIGHT + 26, 34]), gem({ size: 40, colour: 'pink' }), { turn: -14 }) +
  at(...see([44, HEIGHT + 26, 36]), gem({ size: 36, colour: 'teal' }), { turn: 18 }) +
  at(...see([2, HEIGHT + 44, 10]), gem({ size: 44, colour: 'violet' }), { turn: 4 });
