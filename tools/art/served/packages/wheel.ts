// The daily wheel in its layers. All of them share one square: the face turns, the rest stands still.
import { mix, type Material } from '../../core/colour';
import { blur, outlined, raised } from '../../core/filters';
import { polar, ring, rounded, points, times, wedge, xy } from '../../core/geometry';
import { fading, radial, radialAt, stop, vertical } from '../../core/paint';
import type { Picture } from '../../core/picture';
import { at, circle, group, line, path } from '../../core/shapes';
import { crown } from '../../objects/crown';
import { houseMark } from '../../objects/houseMark';
import { sheen } from '../../objects/item';
import { edition } from '../../editions';
import { material } from '../../core/colour';
import { GOLD, RAMPS } from '../../tones';

const SIZE = 553;
/** The visible part; round it lies room for shadows and the pointer. */
const RADIUS = 208.5;
const FIELD = 194;
const SLOTS = 16;
const INK = '#16022a';

const layer = (draw: () => string): Picture => ({
  width: SIZE,
  height: SIZE,
  scale: 2.4,
  draw: () => at(SIZE / 2, SIZE / 2, draw()),
});

const COLOURS = ['violet', 'pink', 'blue', 'teal', 'red'] as const;

/** The first slot holds the top prize: gold, with a crown where the others have their icon. */
const goldenField = () => {
  const half = 180 / SLOTS;
  const gold = [
    stop(0.3, GOLD.dark),
    stop(0.55, GOLD.light),
    stop(0.72, GOLD.white),
    stop(0.88, GOLD.light),
    stop(1, GOLD.base),
  ];
  return (
    path(wedge(FIELD, -half, half), radialAt(gold, [0, 0], FIELD)) +
    times(4, (i) => path(wedge(FIELD, -half + i * 6, -half + i * 6 + 3), '#ffffff', { opacity: 0.2 })).join('')
  );
};

const field = (i: number) => {
  const colour: Material = material(RAMPS[COLOURS[(i - 1) % COLOURS.length]!]);
  const step = 360 / SLOTS;
  const from = (i - 0.5) * step;
  // Dark enough for the white amounts that the app writes from the rim inwards.
  const light = [
    stop(0, colour.at(0.1)),
    stop(0.4, colour.at(0.26)),
    stop(0.75, colour.at(0.37)),
    stop(0.96, colour.at(0.47)),
    stop(1, colour.at(0.24)),
  ];
  return (
    path(wedge(FIELD, from, from + step + 0.2), radialAt(light, [0, 0], FIELD)) +
    path(wedge(FIELD, from, from + step / 2), '#ffffff', { opacity: 0.06 })
  );
};

const spokes = () => {
  const step = 360 / SLOTS;
  const outline = times(SLOTS, (i) => `M0 0L${xy(polar(FIELD, (i - 0.5) * step))}`).join('');
  const studs = times(SLOTS, (i) => {
    const [x, y] = polar(FIELD - 8, (i - 0.5) * step);
    return circle(x, y, 3.6, GOLD.ink) + circle(x, y, 2.8, sheen(GOLD));
  });
  return line(outline, GOLD.dark, 4) + line(outline, GOLD.pale, 1.8) + studs.join('');
};

export const wheelFace = layer(
  () =>
    circle(0, 0, FIELD, INK) +
    times(SLOTS - 1, (i) => field(i + 1)).join('') +
    goldenField() +
    spokes() +
    circle(0, 0, 92, radial([stop(0, '#10001c', 0.75), stop(0.62, '#10001c', 0.6), stop(1, '#10001c', 0)])) +
    at(86, 0, crown(), { scale: 0.15 }) +
    circle(
      0,
      0,
      FIELD,
      radialAt([stop(0, '#10001c', 0), stop(0.88, '#10001c', 0), stop(1, '#10001c', 0.5)], [0, 0], FIELD),
    ),
);

const bulb = (i: number) => {
  const [x, y] = polar((RADIUS + FIELD) / 2 - 0.6, i * 11.25 + 5.625);
  const glass = i % 2 ? radial(['#ffffff', '#fffbd0', '#ffd84a']) : radial(['#ffd9a0', '#f0902a', '#a04400']);
  return (
    (i % 2 ? circle(x, y, 13, fading('#fff0a0', 0.8)) : '') +
    circle(x, y, 5.4, GOLD.ink) +
    circle(x, y, 4.4, glass) +
    circle(x - 1.2, y - 1.4, 1.2, '#ffffff')
  );
};

export const wheelFrame = layer(() => {
  const { enamel } = edition();
  const metal = path(ring(RADIUS + 4, FIELD - 4), sheen(GOLD), {
    filter: raised({ depth: 2, softness: 1.2, shade: GOLD.ink, shadeOpacity: 0.5 }),
  });
  const glass = vertical([stop(0, '#ffffff', 0.2), stop(1, '#ffffff', 0.02)]);
  return (
    path(ring(RADIUS + 9, RADIUS - 2), '#0a0014', { opacity: 0.5, filter: blur(6, 0.1) }) +
    group(metal, { filter: outlined({ width: 2.6, colour: INK }) }) +
    path(ring(RADIUS + 0.6, FIELD - 0.4), vertical([enamel.base, enamel.dark, enamel.ink])) +
    times(32, bulb).join('') +
    path('M-176 -30A179 179 0 0 1 176 -30Q96 -78 0 -78Q-96 -78 -176 -30Z', glass)
  );
});

/** The pointer, on the right, where the winning slot stops. */
export const wheelTicker = layer(() => {
  const shape = rounded(points('262,-30 262,30 222,22 184,0 222,-22'), [13, 13, 9, 3, 9]);
  const stone = radial(['#ffd7ee', '#ff3f86', '#a3003f'], { centre: [0.4, 0.32], radius: 0.7 });
  return (
    at(-3, 5, path(shape, '#0a0014', { opacity: 0.55, filter: blur(4, 0.3) })) +
    group(
      path(shape, sheen(GOLD), { filter: raised({ depth: 2.4, softness: 1.4, shade: GOLD.ink, shadeOpacity: 0.5 }) }),
      {
        filter: outlined({ width: 3.2, colour: INK }),
      },
    ) +
    circle(240, 0, 14.6, GOLD.dark) +
    circle(240, 0, 12.4, stone) +
    line('M232 -4A9 9 0 0 1 240 -9', '#ffffff', 3)
  );
});

/** The app writes SPIN on it. */
export const wheelHub = layer(() => {
  const green = vertical([stop(0, '#9cf57a'), stop(0.48, '#3cbc24'), stop(0.5, '#209410'), stop(1, '#7be04a')]);
  const relief = raised({ depth: 3, softness: 1.8, shade: '#063a00', shadeOpacity: 0.5 });
  return (
    circle(0, 6, 67, '#10001c', { opacity: 0.6, filter: blur(6) }) +
    circle(0, 0, 65, GOLD.ink) +
    circle(0, 0, 62.6, sheen(GOLD), { filter: raised({ depth: 2.4, softness: 1.4, shade: GOLD.ink }) }) +
    circle(0, 0, 54, GOLD.dark) +
    circle(0, 0, 51.6, green, { filter: relief }) +
    path('M-42 -12A44 44 0 0 1 42 -12Q0 -1 -42 -12Z', '#ffffff', { opacity: 0.4 })
  );
});

/** On the hub once the wheel turns. */
export const hubLogo: Picture = {
  width: 68,
  height: 68,
  scale: 3,
  draw: () =>
    at(34, 35, group(houseMark(), { filter: outlined({ width: 3.4, colour: mix('#0b4a00', '#000000', 0.3) }) }), {
      scale: 0.56,
    }),
};
