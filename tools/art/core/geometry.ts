// Points, and the path data (the `d` of a path) made from them.

export type Point = readonly [x: number, y: number];

/** Builds a point. Prettier keeps a list of these calls on one line, but would break up nested arrays. */
export const point = (x: number, y: number): Point => [x, y];

/** Fixed points, written as in the `points` attribute of SVG: '0,-9 7,0 0,9'. */
export const points = (list: string): Point[] =>
  list.split(' ').map((pair) => {
    const [x, y] = pair.split(',');
    return [Number(x), Number(y)];
  });

/** Rounds to two decimals: finer than any screen, and the same shape always yields the same markup. */
export const short = (value: number) => Math.round(value * 100) / 100;

/** A point as path data. */
export const xy = ([x, y]: Point) => `${short(x)} ${short(y)}`;

/** A point at a distance and an angle: 0° is right, 90° down. */
export const polar = (radius: number, degrees: number, [x, y]: Point = [0, 0]): Point => {
  const angle = (degrees * Math.PI) / 180;
  return [x + radius * Math.cos(angle), y + radius * Math.sin(angle)];
};

export const midpoint = (a: Point, b: Point): Point => [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2];

/** `map` that keeps a tuple's length in its type. */
export const each = <const List extends readonly unknown[], Result>(
  list: List,
  make: (entry: List[number]) => Result,
) => list.map(make) as { -readonly [Index in keyof List]: Result };

/** Calls `make` for each index below `count` and returns the results. */
export const times = <T>(count: number, make: (index: number) => T): T[] =>
  Array.from({ length: count }, (_, i) => make(i));

/** `steps + 1` values, evenly spread from one number to another. */
export const spread = (from: number, to: number, steps: number) =>
  times(steps + 1, (i) => from + ((to - from) * i) / steps);

export const regularPoints = (sides: number, radius: number, turn = -90): Point[] =>
  times(sides, (i) => polar(radius, turn + (i * 360) / sides));

export const starPoints = (spikes: number, outer: number, inner: number, turn = -90): Point[] =>
  times(spikes * 2, (i) => polar(i % 2 ? inner : outer, turn + (i * 180) / spikes));

/** Straight lines through the points, open at the end. */
export const polyline = (corners: readonly Point[]) => 'M' + corners.map(xy).join('L');

/** Straight lines around the points. */
export const polygon = (corners: readonly Point[]) => polyline(corners) + 'Z';

/** A polygon with rounded corners; several radii are used in turn. */
export const rounded = (corners: readonly Point[], radius: number | readonly number[]) => {
  const radii = typeof radius === 'number' ? [radius] : radius;
  const arcs = corners.map((corner, i) => {
    const cut = (neighbour: Point): Point => {
      const length = Math.hypot(neighbour[0] - corner[0], neighbour[1] - corner[1]);
      const part = Math.min(radii[i % radii.length]!, length / 2) / length;
      return [corner[0] + (neighbour[0] - corner[0]) * part, corner[1] + (neighbour[1] - corner[1]) * part];
    };
    const before = corners[(i + corners.length - 1) % corners.length]!;
    const after = corners[(i + 1) % corners.length]!;
    return `${xy(cut(before))}Q${xy(corner)} ${xy(cut(after))}`;
  });
  return 'M' + arcs.join('L') + 'Z';
};

/** A soft curve through the points. Lower `tension` pulls it closer to straight lines. */
export const smooth = (corners: readonly Point[], { closed = true, tension = 1 } = {}) => {
  const count = corners.length;
  const at = (i: number) => corners[closed ? (i + count) % count : Math.max(0, Math.min(count - 1, i))]!;
  const curves = times(closed ? count : count - 1, (i) => {
    const [before, from, to, after] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    const pull = ([x, y]: Point, a: Point, b: Point): Point => [
      x + ((b[0] - a[0]) * tension) / 6,
      y + ((b[1] - a[1]) * tension) / 6,
    ];
    return `C${xy(pull(from, before, to))} ${xy(pull(to, after, from))} ${xy(to)}`;
  });
  return `M${xy(corners[0]!)}${curves.join('')}${closed ? 'Z' : ''}`;
};

export const star = (spikes: number, outer: number, inner: number, turn = -90) =>
  polygon(starPoints(spikes, outer, inner, turn));

export const disc = (radius: number, [x, y]: Point = [0, 0]) => {
  const r = short(radius);
  return `M${xy([x - radius, y])}a${r} ${r} 0 1 0 ${short(2 * radius)} 0a${r} ${r} 0 1 0 ${short(-2 * radius)} 0Z`;
};

/** The band between two circles. The inner one runs the other way round, which cuts it out. */
export const ring = (outer: number, inner: number) =>
  `M${-outer} 0A${outer} ${outer} 0 1 1 ${outer} 0A${outer} ${outer} 0 1 1 ${-outer} 0Z` +
  `M${-inner} 0A${inner} ${inner} 0 1 0 ${inner} 0A${inner} ${inner} 0 1 0 ${-inner} 0Z`;

/** A slice of a disc around 0, 0. */
export const wedge = (radius: number, from: number, to: number) => {
  const large = to - from > 180 ? 1 : 0;
  return `M0 0L${xy(polar(radius, from))}A${radius} ${radius} 0 ${large} 1 ${xy(polar(radius, to))}Z`;
};

/** Rays centred on 0, 0; `width` is the angle of one ray. */
export const fan = (count: number, radius: number, width = 180 / count, turn = -90) =>
  times(count, (i) => {
    const middle = turn + (i * 360) / count;
    return polygon([[0, 0], polar(radius, middle - width / 2), polar(radius, middle + width / 2)]);
  }).join('');

export const roundedBox = (x: number, y: number, width: number, height: number, radius = 0) => {
  const r = Math.max(0, Math.min(radius, width / 2, height / 2));
  const corner = (dx: number, dy: number) => `a${short(r)} ${short(r)} 0 0 1 ${short(dx)} ${short(dy)}`;
  return (
    `M${xy([x + r, y])}h${short(width - 2 * r)}${corner(r, r)}v${short(height - 2 * r)}${corner(-r, r)}` +
    `h${short(2 * r - width)}${corner(-r, -r)}v${short(2 * r - height)}${corner(r, -r)}Z`
  );
};
