import { truncateFormat } from '#/shared/numberFormat';
import { SLOTS } from '../../../backend/bonuses/wheel';
import { material, type Material } from '../core/colour';
import { blur, drop, outlined, raised } from '../core/filters';
import { points, polar, ring, rounded, times, wedge, xy } from '../core/geometry';
import { word } from '../core/lettering';
import { radial, radialAt, stop, vertical } from '../core/paint';
import { at, circle, group, line, path, scaled, turned } from '../core/shapes';
import { edition } from '../editions';
import { GOLD, RAMPS } from '../tones';
import { coin } from './coin';
import { crown } from './crown';
import { embossed, sheen } from './item';
import { token } from './token';

/** Small pictures of the prizes, about 32 units high. */
const PRIZES = {
  coins: () => coin({ size: 28 }),
  points: () => token({ size: 32 }),
  crown: () => scaled(0.185, crown()),
};

export interface Slice {
  text: string;
  prize: keyof typeof PRIZES;
}

/** The slots that can be won. The first is the great prize and stands at the top, in gold. */
const SLICES = SLOTS.map(([currency, amount], i): Slice => {
  const prize = currency === 'loyalty' ? 'points' : 'coins';
  return { text: truncateFormat(amount), prize: i === 0 ? 'crown' : prize };
});

const GREAT_PRIZE = material(['#7a2600', '#d86a00', '#ff9d14', '#ffc93b', '#ffe98a', '#fffce0']);
const INK = '#16022a';

/** Radius of the slices; the frame with its bulbs reaches to 200. */
const FIELD = 166;

const slice = (angle: number, step: number, colour: Material, lift: number) => {
  const light = [
    stop(0, colour.at(0.16 + lift)),
    stop(0.35, colour.at(0.28 + lift)),
    stop(0.7, colour.at(0.41 + lift)),
    stop(0.95, colour.at(0.52 + lift)),
    stop(1, colour.at(0.28 + lift)),
  ];
  return (
    path(wedge(FIELD, angle, angle + step + 0.2), radialAt(light, [0, 0], FIELD)) +
    path(wedge(FIELD, angle, angle + step / 2), '#ffffff', { opacity: 0.07 })
  );
};

const prizeLabel = ({ text, prize }: Slice, colour: Material, great: boolean) => {
  const size = text.length > 3 ? 18.5 : text.length > 2 ? 21 : 25;
  const fill = vertical(great ? ['#ffffff', '#fff4c8'] : ['#ffffff', '#ffffff', '#ffe9a0']);
  return (
    at(0, 36 - FIELD, word(text, size, { fill, ink: great ? colour.ink : colour.at(0.06), inkWidth: 5.5 })) +
    at(0, 58 - FIELD, PRIZES[prize]())
  );
};

const bulb = (metal: Material, on: boolean) => {
  const socket = circle(0, 0, 8.4, metal.ink) + circle(0, 0, 7.4, vertical([metal.dark, metal.pale]));
  if (on) {
    const halo = radial([stop(0, '#fff6b8', 0.85), stop(0.4, '#ffc94a', 0.35), stop(1, '#ff9a14', 0)]);
    const glass = radial(['#ffffff', '#fffbd0', '#ffd84a'], { centre: [0.5, 0.45], radius: 0.6 });
    return socket + circle(0, 0, 17, halo) + circle(0, 0, 5.9, glass);
  }
  const glass = radial(['#ffd9a0', '#e98a2a', '#8f3b00'], { centre: [0.42, 0.35], radius: 0.7 });
  return socket + circle(0, 0, 5.9, glass) + circle(-1.6, -2, 1.6, '#ffffff', { opacity: 0.8 });
};

const frame = (enamel: Material, metal: Material, bulbs: number) => {
  const { white, pale, light, base, ink } = metal;
  const rim = circle(0, 0, 200, sheen(metal), { filter: embossed(metal, 2.5) });
  const lamps = times(bulbs, (i) => {
    const [x, y] = polar(183, -90 + (i * 360) / bulbs);
    return at(x, y, bulb(metal, i % 2 === 0));
  });
  return (
    group(rim, { filter: outlined({ width: 4.25, colour: INK }) }) +
    circle(0, 0, 194.5, ink) +
    circle(0, 0, 193, vertical([enamel.at(0.5), enamel.at(0.34), enamel.at(0.16), enamel.at(0.3)])) +
    path(ring(192, 188.5), '#ffffff', { opacity: 0.22 }) +
    lamps.join('') +
    circle(0, 0, 174, ink) +
    path(ring(172.5, FIELD), vertical([white, pale, base, light, pale]))
  );
};

const hub = (metal: Material) => {
  const green = vertical([stop(0, '#8ff06a'), stop(0.48, '#36b81e'), stop(0.5, '#1f9410'), stop(1, '#7be04a')]);
  const relief = raised({ depth: 2.5, softness: 1.5, shade: '#063a00', shadeOpacity: 0.5 });
  return (
    circle(0, 5, 58, '#10001c', { opacity: 0.55, filter: blur(5) }) +
    circle(0, 0, 54, metal.ink) +
    circle(0, 0, 52, sheen(metal), { filter: embossed(metal) }) +
    circle(0, 0, 43.5, metal.dark) +
    circle(0, 0, 41.5, green, { filter: relief }) +
    path('M-33 -10A35 35 0 0 1 33 -10Q0 -1 -33 -10Z', '#ffffff', { opacity: 0.38 }) +
    at(0, 8.5, word('SPIN', 25, { ink: '#0b4a00', inkWidth: 6 }))
  );
};

const pointer = (metal: Material) => {
  const shape = rounded(points('-26,-228 26,-228 21,-196 0,-156 -21,-196'), [10, 10, 8, 3, 8]);
  const colours = vertical([metal.white, metal.pale, metal.light, metal.dark]);
  const stone = radial(['#ffd7ee', '#ff3f86', '#a3003f'], { centre: [0.4, 0.32], radius: 0.7 });
  return group(
    group(path(shape, colours, { filter: embossed(metal) }), { filter: outlined({ width: 3.4, colour: INK }) }) +
      path('M0 -160V-200L20 -196Z', metal.dark, { opacity: 0.45 }) +
      circle(0, -209, 13, metal.dark) +
      circle(0, -209, 11, stone) +
      line('M-7 -212A8 8 0 0 1 1 -217', '#ffffff', 3),
    { filter: drop(4, 3, 0.55) },
  );
};

export interface WheelOptions {
  slices?: Slice[];
  /** Colours of the slices, used in turn. */
  colours?: readonly (keyof typeof RAMPS)[];
  frame?: Material;
  metal?: Material;
  /** Degrees by which the slices are turned under the pointer. */
  turn?: number;
}

/** The prize wheel, radius 200, centred on 0, 0. */
export const wheel = ({
  slices = SLICES,
  colours = ['violet', 'pink', 'blue', 'violet', 'pink', 'blue', 'violet', 'pink'],
  frame: enamel = edition().enamel,
  metal = GOLD,
  turn = 0,
}: WheelOptions = {}) => {
  const step = 360 / slices.length;
  const colourOf = (i: number) => (i === 0 ? GREAT_PRIZE : material(RAMPS[colours[i % colours.length]!]));
  const fields = slices.map((_, i) => slice(-90 + (i - 0.5) * step, step, colourOf(i), i === 0 ? 0.2 : 0));
  const spokes = slices.map((_, i) => `M0 0L${xy(polar(FIELD, -90 + (i - 0.5) * step))}`).join('');
  const labels = slices.map((entry, i) => turned(i * step, prizeLabel(entry, colourOf(i), i === 0)));
  const edgeShade = radialAt([stop(0, '#10001c', 0), stop(0.86, '#10001c', 0), stop(1, '#10001c', 0.5)], [0, 9], 174);
  const glass = vertical([stop(0, '#ffffff', 0.2), stop(1, '#ffffff', 0.02)]);
  return [
    frame(enamel, metal, slices.length * 2),
    turned(turn, fields.join('') + line(spokes, metal.dark, 4.4) + line(spokes, metal.pale, 2)),
    circle(0, 0, FIELD, edgeShade),
    path('M-150 -22A152 152 0 0 1 150 -22Q80 -62 0 -62Q-80 -62 -150 -22Z', glass),
    turned(turn, labels.join('')),
    hub(metal),
    pointer(metal),
  ].join('');
};
