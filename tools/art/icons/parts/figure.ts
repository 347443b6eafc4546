// Shading and outlines for all figures, and the shapes that many of them are built from.
import { outlined, raised } from '../../core/filters';
import { point, points, short, smooth, xy, type Point } from '../../core/geometry';
import { radial, type Stop } from '../../core/paint';
import { at, circle, ellipse, group, mirrored, path, type Attributes } from '../../core/shapes';
import { OUTLINE } from '../../tones';

/** Parts of a drawing, from back to front. */
export type Layers = readonly string[];

export interface Volume {
  /** How far light and shade reach into the shape: 2 for small parts, 4 to 7 for a body. */
  depth: number;
  softness?: number;
  light?: number;
  /** A deep colour of the part itself keeps it clean; grey or black makes it look dirty. */
  shade?: string;
  shadeOpacity?: number;
}

/** Shades several parts as one solid body, lit from above. */
export const modelled = (volume: number | Volume, ...parts: Layers) => {
  const {
    depth,
    softness = depth * 0.75,
    light = 0.7,
    shade = OUTLINE,
    shadeOpacity = 0.55,
  } = typeof volume === 'number' ? { depth: volume } : volume;
  const filter = raised({
    depth,
    softness: softness * 0.7,
    lightOpacity: light,
    shade,
    shadeOpacity,
    shadeDepth: depth,
    shadeSoftness: softness,
  });
  return group(parts.join(''), { filter });
};

/** Holds parts together with one dark outline and lifts them off the scene with a soft shadow. */
export const inked = (ink: string | { colour: string; width: number }, ...parts: Layers) => {
  const { colour, width } = typeof ink === 'string' ? { colour: ink, width: 2.5 } : ink;
  const shadow = { distance: width * 2, softness: width * 1.6, opacity: 0.55 };
  return group(parts.join(''), { filter: outlined({ colour, width, shadow }) });
};

/** The x of a game icon's vertical axis. */
export const MIDDLE = 150;

/** Faces, wings and horns are drawn once, for one side of the icon. */
export const bothSides = (...parts: Layers) => mirrored(parts.join(''), MIDDLE);

/** A soft outline from its right half, given from the top down. */
export const symmetric = (rightHalf: string) => {
  const right = points(rightHalf);
  const left = right.map(([x, y]) => point(2 * MIDDLE - x, y)).filter(([x]) => x !== MIDDLE);
  return smooth([...right, ...left.toReversed()]);
};

/** Both edges of a bent, tapering body, such as a horn or a fish: `halves` is half its thickness along the spine. */
export const tapered = (spine: readonly Point[], halves: readonly number[]) => {
  const edge = (side: 1 | -1) =>
    spine.map(([x, y], i): Point => {
      const [from, to] = [spine[Math.max(0, i - 1)]!, spine[Math.min(spine.length - 1, i + 1)]!];
      const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
      const reach = (side * halves[i]!) / Math.hypot(dx, dy);
      return [x + dy * reach, y - dx * reach];
    });
  const [left, right] = [edge(1), edge(-1)];
  return { left, right, outline: smooth([...left, ...right.toReversed()]) };
};

/** Bright at the upper left, dark at the lower right: balls, gems, berries, lamps. */
export const ball = (...stops: readonly Stop[]) => radial(stops, { centre: [0.42, 0.3], radius: 0.75 });

/** A highlight that leans to the light. */
export const gleam = (x: number, y: number, width: number, turn = -30, opacity = 0.9) =>
  at(x, y, ellipse(0, 0, width, width * 0.55, '#ffffff', { opacity }), { turn });

/** Scales path data with absolute coordinates. Unlike a transform, it leaves stroke widths unchanged. */
export const stretched = (outline: string, width: number, height = width) =>
  outline.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, x: string, y: string) => xy([+x * width, +y * height]));

const PETAL = 'M0 -18C40 -50 70 -62 90 -42Q104 0 90 42C70 62 40 50 0 18Z';

/** A feather, leaf or flower petal with a round tip, growing from its root. */
export const petal = (root: Point, length: number, width: number, turn: number, fill: string, more?: Attributes) =>
  at(...root, path(stretched(PETAL, length / 100, width / 100), fill, more), { turn });

/** A tongue of fire, a lock of hair, a palm leaf: pointed, and bent to one side. */
export const flame = (
  root: Point,
  length: number,
  width: number,
  turn: number,
  fill: string,
  bend = 0.35,
  more?: Attributes,
) => {
  const tip = length * bend;
  const back = [point(length * 0.35, width * -0.75), point(length * 0.6, width * -0.2), point(length, tip)];
  const belly = [point(length * 0.7, width * 0.9 + tip * 0.4), point(length * 0.3, width * 0.8), point(0, width / 2)];
  const outline = `M0 ${short(-width / 2)}C${back.map(xy).join(' ')}C${belly.map(xy).join(' ')}Z`;
  return at(...root, path(outline, fill, more), { turn });
};

export interface Eye {
  iris?: readonly Stop[];
  /** How far the eye looks to the side. */
  look?: number;
  slit?: boolean;
}

/** A wide awake cartoon eye with two reflections. */
export const eye = (
  x: number,
  y: number,
  radius: number,
  { iris = ['#ffe45c', '#ff8a00', '#a33a00'], look = 0, slit = false }: Eye = {},
) => {
  const white = radial(['#ffffff', '#ffffff', '#b9b4d6'], { centre: [0.5, 0.65], radius: 0.6 });
  const colours = radial(iris, { centre: [0.5, 0.75], radius: 0.65 });
  const pupil = slit
    ? ellipse(look, radius * 0.08, radius * 0.17, radius * 0.5, '#12000c')
    : circle(look, radius * 0.08, radius * 0.36, '#12000c');
  return at(
    x,
    y,
    circle(0, 0, radius, white, { stroke: OUTLINE, strokeWidth: radius * 0.16 }) +
      circle(look, radius * 0.08, radius * 0.66, colours) +
      pupil +
      ellipse(look - radius * 0.22, -radius * 0.25, radius * 0.24, radius * 0.18, '#ffffff') +
      circle(look + radius * 0.24, radius * 0.34, radius * 0.1, '#ffffff', { opacity: 0.8 }),
  );
};
