import { drop } from '../core/filters';
import { glint } from '../core/light';
import { linearAt, vertical } from '../core/paint';
import { at, group, path, stroke, swollen } from '../core/shapes';

const STONE = 'M-13 -6L-7 -13H7L13 -6L0 9Z';

const stone = () =>
  swollen(STONE, '#1a141d', 4.5) +
  path(STONE, vertical(['#ffffff', '#ffe6ae', '#f0b95a'])) +
  path('M-5 -6L0 -13L5 -6L0 9Z', '#ffffff', { opacity: 0.75 }) +
  path('M5 -6H13L0 9Z', '#b97a1c', { opacity: 0.45 });

/** Fine gold lines; the O is a ring with its stone. */
export const vo = () => {
  const gold = linearAt(['#fff6cf', '#f0c65a', '#b97a1c', '#ffe9a0'], [-80, -50], [80, 60]);
  const letters =
    stroke('M-84 -40L-42 43L0 -40', gold, 8) + stroke('M1.5 6A39 39 0 1 1 79.5 6A39 39 0 1 1 1.5 6Z', gold, 8);
  return at(
    0,
    5,
    group(letters, { filter: drop(3, 3, 0.6, '#000000') }) +
      at(40.5, -37, stone(), { scale: 1.15 }) +
      at(52, -50, glint(9, '#fff6cf')),
  );
};
