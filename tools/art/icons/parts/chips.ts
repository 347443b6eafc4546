import { star, times } from '../../core/geometry';
import { horizontal, vertical } from '../../core/paint';
import { at, box, circle, ellipse, group, path, turned } from '../../core/shapes';
import { modelled } from './figure';

export const CHIP_TONES = {
  red: { colour: '#f0243c', shade: '#8a0418' },
  blue: { colour: '#2f8fe8', shade: '#0a3f8a' },
  violet: { colour: '#8a35d6', shade: '#3f0a78' },
  green: { colour: '#2fb04a', shade: '#0a5a20' },
  black: { colour: '#2a2440', shade: '#0a0814' },
} as const;

export interface ChipStack {
  radius: number;
  tone: keyof typeof CHIP_TONES;
  count?: number;
  /** What the top chip shows, about 60 units wide; a star if nothing is given. */
  mark?: string;
}

// Drawn with a radius of 100 and scaled as a whole.
const STEP = 27;
const THICKNESS = 24;
/** Height against width: the chips are seen a little from above. */
const FLATNESS = 0.62;

const WALL = `M-100 0v${THICKNESS}A100 62 0 0 0 100 ${THICKNESS}v${-THICKNESS}Z`;
const EDGE_MARK = 'M-13 -98h26l-3 24h-20Z';

/** The light field on the wall of a chip, at a place from -1 (left) to 1 (right). */
const wallMark = (side: number) => {
  const front = 100 * FLATNESS * Math.sqrt(1 - (side - 0.1) ** 2);
  return box(side * 100 - 10, front, 20, THICKNESS, 0, '#ffffff', { opacity: 0.92 });
};

/** A stack of casino chips; the top one lies at 0, 0. */
export const chips = ({ radius, tone, count = 3, mark = path(star(5, 42, 18), '#ffe08a') }: ChipStack) => {
  const { colour, shade } = CHIP_TONES[tone];
  const wall =
    path(WALL, horizontal([shade, colour, '#ffffff', colour, shade])) +
    [-0.72, -0.25, 0.25, 0.72].map(wallMark).join('');
  const below = times(count - 1, (i) => at(0, (count - 1 - i) * STEP, wall + ellipse(0, 0, 100, 62, shade)));
  const face = [
    modelled({ depth: 6, softness: 5, light: 0.9 }, circle(0, 0, 100, colour)),
    ...times(8, (i) => turned(i * 45, path(EDGE_MARK, '#ffffff'))),
    circle(0, 0, 68, vertical([shade, colour]), { stroke: '#ffe08a', strokeWidth: 5 }),
    mark,
  ].join('');
  return at(0, 0, below.join('') + wall + group(face, { transform: `scale(1 ${FLATNESS})` }), { scale: radius / 100 });
};
