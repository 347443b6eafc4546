import { drop } from '../core/filters';
import { times } from '../core/geometry';
import { vertical } from '../core/paint';
import { at, circle, group, path, turned } from '../core/shapes';
import { wordmark } from './wordmark';

const PETAL = 'M0 -9C-7 -13 -6.4 -25 0 -27C6.4 -25 7 -13 0 -9Z';

const dial = () => {
  const [plain, quarter] = [vertical(['#ffe9a0', '#ffb52e']), vertical(['#ffffff', '#ffe27a'])];
  const petals = times(12, (i) => turned(i * 30, path(PETAL, i % 3 ? plain : quarter)));
  return petals.join('') + circle(0, 0, 5.4, '#ffffff');
};

/** The O is a dial of twelve petals; those of the quarters are white. */
export const tolve = () => {
  const type = { font: { family: 'Poppins', weight: 700 } } as const;
  const [first, rest] = [wordmark('T', 60, '#ffffff', type), wordmark('LVE', 60, '#ffffff', type)];
  const room = 64;
  const left = -(first.width + room + rest.width) / 2;
  return at(
    0,
    5,
    group(
      at(left + first.width / 2, 21, first.drawing) +
        at(left + first.width + room / 2, 0, dial(), { scale: 1.2 }) +
        at(left + first.width + room + 1 + rest.width / 2, 21, rest.drawing),
      { filter: drop(3, 2.5, 0.5, '#000a2a') },
    ),
  );
};
