// Openings in the back wall. Each edition has its own shape, and a faint pattern inside it.
import { disc, point, polar, polyline, short, times, xy, type Point } from '../core/geometry';
import { stroke } from '../core/shapes';
import type { Room } from '../editions';

interface Opening {
  /** The outline, from the middle of its foot at 0, 0. It stays open below, where the floor begins. */
  outline: (width: number, height: number) => string;
  pattern: (width: number, height: number, colour: string) => string;
}

const lines = (outline: string, colour: string, width: number, opacity: number) =>
  stroke(outline, colour, width, { opacity });

/** The same outline on both sides, given from the foot on the left up to the middle. */
const symmetric = (left: Point[]) => polyline([...left, ...left.map(([x, y]) => point(-x, y)).toReversed()]);

const round: Opening = {
  outline: (width, height) => {
    const half = width / 2;
    return `M${-half} 0V${half - height}A${half} ${half} 0 0 1 ${half} ${half - height}V0`;
  },
  pattern: () => '',
};

/** Rays and rings around the middle of the foot, as in a fan. */
const stepped: Opening = {
  outline: (width, height) => {
    const step = width * 0.13;
    const heights = [0, 3 * step - height, 1.9 * step - height, 0.9 * step - height, -height];
    const left = times(4, (i) => -width / 2 + i * step);
    return symmetric(left.flatMap((x, i) => [point(x, heights[i]!), point(x, heights[i + 1]!)]));
  },
  pattern: (_, height, colour) => {
    const rays = times(15, (i) => polyline([point(0, 0), polar(height * 1.2, -90 + (i - 7) * 12)])).join('');
    const rings = [0.3, 0.5, 0.7].map((part) => disc(height * part)).join('');
    return lines(rays, colour, 2, 0.38) + lines(rings, colour, 1.6, 0.3);
  },
};

/** An arch that narrows at its foot and runs out into a point, filled with scales. Its curves grow with its width. */
const pointed: Opening = {
  outline: (width, height) => {
    const left = 'c-.16 -.26 .05 -.56 .26 -.65q.11 -.05 .15 -.13';
    const right = 'q.04 .08 .15 .13c.21 .09 .42 .39 .26 .65';
    const arch = (left + right).replace(/-?\.\d+/g, (part) => `${short(Number(part) * width)}`);
    return `M${xy([-width * 0.41, 0])}V${short(width * 0.78 - height)}${arch}V0`;
  },
  pattern: (width, _, colour) => {
    const size = width / 6;
    const scale = `a${size / 2} ${size / 2} 0 0 1 ${size} 0`;
    const rows = times(9, (row) =>
      times(9, (i) => `M${xy([(i - 4.5 + (row % 2) / 2) * size, (-row * size) / 2])}${scale}`).join(''),
    );
    return lines(rows.join(''), colour, 1.5, 0.3);
  },
};

/** A wide panel with a low arch and a lattice. */
const framed: Opening = {
  outline: (width, height) => {
    const [half, top] = [width / 2, -height];
    return (
      `M${-half} 0V${top + 30}Q${2 - half} ${top + 14} ${18 - half} ${top + 14}` +
      `Q0 ${top - 14} ${half - 18} ${top + 14}Q${half - 2} ${top + 14} ${half} ${top + 30}V0`
    );
  },
  pattern: (_width, _height, colour) => {
    const rows = times(16, (row) =>
      times(17, (i) => `M${xy([(i - 8 + (row % 2) / 2) * 22, -(row + 1) * 13.64])}l11 13.64l-11 13.64`).join(''),
    );
    return lines(rows.join(''), colour, 1.4, 0.28);
  },
};

/** Straight edges, and bolts of light inside. */
const angular: Opening = {
  outline: (width, height) => {
    const half = width / 2;
    return symmetric([
      point(-half, 0),
      point(-half, half * 0.72 - height),
      point(-half * 0.82, half * 0.44 - height),
      point(-half * 0.36, half * 0.2 - height),
      point(-half * 0.22, -height),
    ]);
  },
  pattern: (width, height, colour) => {
    const bolt = (x: number, top: number) =>
      `M${short(x)} ${short(top)}l${-width * 0.07} ${height * 0.34}h${width * 0.11}l${-width * 0.08} ${height * 0.32}`;
    return lines(
      [-0.28, 0.02, 0.3].map((part) => bolt(part * width, -height * (0.84 - Math.abs(part) * 0.3))).join(''),
      colour,
      3,
      0.3,
    );
  },
};

export const OPENINGS = { round, stepped, pointed, framed, angular } satisfies Record<Room['opening'], Opening>;
