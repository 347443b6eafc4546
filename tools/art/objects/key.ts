import { points, rounded } from '../core/geometry';
import { diagonal, linear, radial, stop, vertical } from '../core/paint';
import { at, box, circle, line, path, turned } from '../core/shapes';
import { GOLD, PINK } from '../tones';
import { embossed, item } from './item';

const TEETH = rounded(points('44,6 58,6 58,34 44,34'), 3) + rounded(points('66,6 84,6 84,40 66,40'), 3);
const EDGE = { stroke: GOLD.dark, strokeWidth: 2 };
const COLLAR = vertical([GOLD.white, GOLD.light, GOLD.dark]);

const bow = () => {
  const knob = radial([GOLD.white, GOLD.light, GOLD.dark], { centre: [0.6, 0.3], radius: 0.7 });
  const round = linear([GOLD.white, GOLD.pale, GOLD.light, GOLD.base], [1, 0], [0, 1]);
  return (
    circle(0, 0, 39, round, { ...EDGE, filter: embossed(GOLD) }) +
    circle(0, -40, 9.5, knob, EDGE) +
    circle(0, 40, 9.5, knob, EDGE) +
    circle(-40, 0, 9.5, knob, EDGE) +
    circle(0, 0, 25, GOLD.dark)
  );
};

const stone = () => {
  const colours = [stop(0, '#ffffff'), stop(0.25, PINK.pale), stop(0.6, PINK.base), stop(1, PINK.dark)];
  return (
    circle(0, 0, 22, radial(colours, { radius: 0.55, focus: [0.38, 0.3] })) +
    line('M-14 -8A17 17 0 0 1 8 -14', '#ffffff', 5, { opacity: 0.9 }) +
    line('M12 12A17 17 0 0 1 -4 17', '#ffd0f6', 3, { opacity: 0.8 })
  );
};

/** Drawn horizontally, then rotated. The stone is rotated back, so that its highlight stays on top. */
export const key = () =>
  item(
    turned(
      -45,
      at(
        6,
        0,
        path(TEETH, diagonal([GOLD.pale, GOLD.base]), EDGE) +
          box(-28, -10, 122, 20, 9, linear([GOLD.white, GOLD.pale, GOLD.light, GOLD.dark], [0.6, 0], [0, 1]), EDGE) +
          line('M-10 -4H84', '#ffffff', 3.6) +
          box(-16, -15, 11, 30, 4, COLLAR, EDGE) +
          box(0, -13, 8, 26, 3.5, COLLAR, EDGE) +
          at(-54, 0, bow() + turned(45, stone())),
      ),
    ),
  );
