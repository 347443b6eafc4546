import type { Material } from '../core/colour';
import { blur } from '../core/filters';
import { disc, each, fan, polar, ring, short, times } from '../core/geometry';
import { linearAt, radial, stop, vertical } from '../core/paint';
import { at, circle, group, line, path, scaled, stroke, swollen, turned, within } from '../core/shapes';
import { GOLD } from '../tones';
import { HOUSE_MARK, houseMark } from './houseMark';
import { sheen } from './item';

export interface CoinOptions {
  /** Diameter. */
  size: number;
  metal?: Material;
  /** 0 shows the full face, 90 only the edge. */
  tilt?: number;
  /** Where the edge shows when the coin is tilted: 0° right, 90° below. */
  edge?: number;
  /** Turns the mark on the face. */
  spin?: number;
  /** Shade from 0 to 1, for coins deep in a heap. */
  dim?: number;
  /** Shadow on whatever lies below. */
  under?: number;
  /** Beads, rays and milling. A coin that is shown small leaves them out and has a larger mark. */
  fine?: boolean;
}

// A coin is drawn with a radius of 100 and scaled as a whole.
const RADIUS = 100;
const THICKNESS = 22;

/** Below this size the fine parts of the face would only blur. */
const FINE_FROM = 34;

/** Where the face is no longer seen at all. */
const EDGE_ON = 84;

const beads = (metal: Material) =>
  times(40, (i) => {
    const [x, y] = polar(70.5, i * 9);
    return circle(x, y + 0.8, 3.1, metal.at(0.3)) + circle(x, y - 0.4, 2.5, metal.at(0.92 - y / 400));
  }).join('');

const raisedRing = (inner: number, metal: Material) => {
  const colours = [
    stop(0, '#ffffff'),
    stop(0.1, metal.white),
    stop(0.3, metal.pale),
    stop(0.52, metal.light),
    stop(0.8, metal.at(0.44)),
    stop(0.93, metal.at(0.36)),
    stop(1, metal.pale),
  ];
  const edge = vertical([metal.white, metal.pale, metal.light, metal.pale]);
  return path(ring(95, inner), vertical(colours)) + circle(0, 0, 94.6, 'none', { stroke: edge, strokeWidth: 1.8 });
};

const face = (metal: Material, fine: boolean) => {
  const inner = fine ? 78 : 80;
  const field = [
    stop(0, metal.at(0.7)),
    stop(0.4, metal.at(0.57)),
    stop(0.78, metal.at(0.45)),
    stop(1, metal.at(0.33)),
  ];
  const milling = circle(0, 0, 97.5, 'none', {
    stroke: metal.dark,
    strokeWidth: 5,
    strokeDasharray: '2.4 3.7',
    opacity: 0.6,
  });
  const markShadow = group(at(0, 5, swollen(HOUSE_MARK, metal.ink, 4)), { opacity: 0.5, filter: blur(2.2) });
  return [
    circle(0, 0, RADIUS, sheen(metal)),
    fine ? milling : '',
    raisedRing(inner, metal),
    circle(0, 0, inner, vertical([metal.ink, metal.dark, metal.light, metal.white])),
    circle(0, 0, inner - 2.6, vertical([metal.at(0.22), metal.at(0.36), metal.at(0.5)])),
    fine ? beads(metal) + circle(0, 0, 65.5, vertical([metal.dark, metal.light, metal.white])) : '',
    circle(0, 0, fine ? 63.5 : 76, radial(field, { radius: 0.55, focus: [0.5, 0.6] })),
    fine ? path(fan(18, 63, 8), metal.pale, { opacity: 0.22 }) : '',
    at(0, fine ? -5 : -6, markShadow + houseMark(metal), { scale: fine ? 1.14 : 1.5 }),
  ].join('');
};

/** Reflections that stay where the light is, however the coin turns. */
const shine = (metal: Material) =>
  within(
    disc(95),
    path('M-118 34L34 -118L62 -90L-90 62Z', metal.pale, { opacity: 0.34 }) +
      path('M-82 70L70 -82L80 -72L-72 80Z', metal.white, { opacity: 0.34 }),
  ) +
  line('M-85 -19A87 87 0 0 1 -19 -85', '#ffffff', 7) +
  circle(-4, -87, 3.5, '#ffffff') +
  line('M62 61A87 87 0 0 1 -26 83', metal.white, 3.5, { opacity: 0.8 });

/** How bright the milled edge is at an angle from its middle (radians): lit from above, with two gleams. */
const edgeLight = (angle: number, direction: number) => {
  const gleam = (middle: number, width: number) => Math.exp(-(((angle - middle) / width) ** 2));
  return 0.44 - 0.3 * Math.sin(angle + direction) + 0.36 * gleam(-0.5, 0.2) + 0.16 * gleam(0.85, 0.16);
};

/** The milled edge between the back and the front of a tilted coin, seen to the right of its face. */
const side = (depth: number, bulge: number, hull: string, direction: number, metal: Material, fine: boolean) => {
  const colours = times(17, (i) => stop(i / 16, metal.at(edgeLight(Math.asin(i / 8 - 1), direction))));
  const teeth = fine ? 40 : 16;
  const cuts = times(teeth, (i) => {
    const angle = -90 + (180 * (i + 0.5)) / teeth;
    const [x, y] = [polar(bulge, angle)[0], polar(RADIUS, angle)[1]];
    return `M${short(x + depth * 0.16)} ${short(y)}h${short(depth * 0.68)}`;
  }).join('');
  const back = `M${short(depth - 1.5)} -99A${short(bulge)} 99 0 0 1 ${short(depth - 1.5)} 99`;
  return (
    path(hull, vertical(colours)) +
    stroke(cuts, metal.at(0.13), fine ? 2.6 : 5, { opacity: 0.62 }) +
    stroke(back, vertical([metal.white, metal.light, metal.base]), 2.6)
  );
};

const tilted = (metal: Material, fine: boolean, { tilt = 0, edge = 90, spin = 0, dim = 0 }: CoinOptions) => {
  const lean = (tilt * Math.PI) / 180;
  const squeeze = Math.cos(lean);
  const depth = THICKNESS * Math.sin(lean);
  const [width, bulge] = each([RADIUS * squeeze, RADIUS * squeeze + 5 * Math.sin(lean)], short);
  const far = short(depth);
  const hull = `M0 -100L${far} -100A${bulge} 100 0 0 1 ${far} 100L0 100A${bulge} 100 0 0 1 0 -100Z`;
  const whole = `${hull}M${width} 0A${width} 100 0 1 0 ${-width} 0A${width} 100 0 1 0 ${width} 0Z`;
  const front = group(turned(spin, face(metal, fine)) + shine(metal), {
    transform: `scale(${squeeze.toFixed(4)} 1) rotate(${short(-edge)})`,
  });
  return at(
    -depth / 2,
    0,
    swollen(whole, metal.ink, fine ? 3 : 4.5) +
      (tilt > 3 ? side(depth, bulge, hull, (edge * Math.PI) / 180, metal, fine) : '') +
      front +
      (dim ? path(whole, metal.dark, { opacity: dim }) : ''),
  );
};

const edgeOn = (metal: Material) => {
  const far = THICKNESS;
  const body =
    `M0 -97Q0 -100 3 -100H${far - 3}Q${far} -100 ${far} -97Q${far + 4} 0 ${far} 97` +
    `Q${far} 100 ${far - 3} 100H3Q0 100 0 97Q-4 0 0 -97Z`;
  const colours = [
    stop(0, metal.white),
    stop(0.12, metal.pale),
    stop(0.34, metal.light),
    stop(0.42, metal.white),
    stop(0.5, metal.light),
    stop(0.8, metal.base),
    stop(1, metal.dark),
  ];
  const cuts = times(44, (i) => {
    const y = polar(98, -90 + (180 * (i + 0.5)) / 44)[1];
    const bulge = 4 * (1 - (y / RADIUS) ** 2);
    return `M${short(3.5 - bulge)} ${short(y)}H${short(far - 3.5 + bulge)}`;
  }).join('');
  const lip = (x: number, bulge: number) => {
    const outline = `M${x} -97Q${x + bulge} 0 ${x} 97`;
    const light = linearAt([metal.white, metal.pale, metal.light, metal.base, metal.pale], [0, -100], [0, 100]);
    return stroke(outline, metal.dark, 5.4) + stroke(outline, light, 3.8);
  };
  return at(
    -far / 2,
    0,
    swollen(body, metal.ink, 3.5) +
      path(body, vertical(colours)) +
      stroke(cuts, metal.at(0.12), 2.4, { opacity: 0.7 }) +
      lip(2, -4) +
      lip(far - 2, 4),
  );
};

const shadowBelow = (ink: string, strength: number, { tilt = 0, edge = 90 }: CoinOptions) => {
  const colours = [stop(0, ink, strength), stop(0.8, ink, strength), stop(1, ink, 0)];
  const width = Math.max(0.35, Math.cos((tilt * Math.PI) / 180)) + 0.12;
  return group(circle(0, 0, RADIUS, radial(colours)), {
    transform: `translate(0 20) rotate(${short(edge)}) scale(${short(width)} 1.14)`,
  });
};

/** A coin from any side, centred on 0, 0. */
export const coin = (options: CoinOptions) => {
  const { size, metal = GOLD, tilt = 0, edge = 90, under = 0, fine = size > FINE_FROM } = options;
  const body = tilt > EDGE_ON ? edgeOn(metal) : tilted(metal, fine, options);
  return scaled(size / (2 * RADIUS), (under ? shadowBelow(metal.ink, under, options) : '') + turned(edge, body));
};
