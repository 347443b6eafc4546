// Icons for buttons: white, thick, with a dark edge. Drawn in a 24-unit box centred on 0, 0.
import { disc, polar, polygon, times } from '../core/geometry';
import { linearAt } from '../core/paint';
import { at, group, path, scaled, type Attributes } from '../core/shapes';
import { TONES } from '../tones';
import { WHITE_LETTERS } from './label';

/** One stroke of a sign: an outline, filled or not, with a line of its own width. */
interface Stroke {
  outline: string;
  width: number;
  filled: boolean;
}

interface Sign {
  strokes: Stroke[];
  /** What is cut into the sign, down to its dark edge. */
  cuts?: Stroke[];
  /** A white spot on top. */
  spot?: string;
}

const line = (outline: string, width: number): Stroke => ({ outline, width, filled: false });
const solid = (outline: string, width = 0): Stroke => ({ outline, width, filled: true });

const COG = polygon(
  times(8, (tooth) => [
    polar(6.7, tooth * 45 - 103),
    polar(9.6, tooth * 45 - 98.5),
    polar(9.6, tooth * 45 - 81.5),
    polar(6.7, tooth * 45 - 77),
  ]).flat(),
);

export const HEART = 'M0 8.6C-13 .4-10.3-8.2-5-8.2C-2.3-8.2-.6-6.5 0-4.9C.6-6.5 2.3-8.2 5-8.2C10.3-8.2 13 .4 0 8.6Z';
const LID = 'M-10.4 0C-6.4-6-3-6.8 0-6.8C3-6.8 6.4-6 10.4 0C6.4 6 3 6.8 0 6.8C-3 6.8-6.4 6-10.4 0Z';
const LASHES = 'M-7 .9L-8.9 4M-2.5 2.5L-3.3 6.3M2.5 2.5L3.3 6.3M7 .9L8.9 4';
const DOOR = 'M-1.7 8.1V3.4Q-1.7 1.8 0 1.8Q1.7 1.8 1.7 3.4V8.1Z';

const SIGNS = {
  menu: { strokes: [line('M-6.8-6H6.8M-6.8 0H6.8M-6.8 6H6.8', 3.5)] },
  home: {
    strokes: [solid('M-5.9 0L0-5.2L5.9 0V7.4H-5.9Z', 1.4), line('M-8.6-.4L0-8L8.6-.4', 3)],
    cuts: [solid(DOOR)],
  },
  close: { strokes: [line('M-5.7-5.7L5.7 5.7M5.7-5.7L-5.7 5.7', 4.4)] },
  back: { strokes: [line('M-.6-7L-7.4 0L-.6 7M-6.4 0H7.6', 4)] },
  info: { strokes: [solid(disc(2.3, [0, -6.6])), line('M-2-.9H.4V6.9M-2.6 6.9H3.2', 3.3)] },
  settings: { strokes: [solid(COG, 1.6)], cuts: [solid(disc(3.3))] },
  mail: { strokes: [solid('M-8.6-5.8H8.6V5.8H-8.6Z', 2.2)], cuts: [line('M-8.6-5L0 1.6L8.6-5', 1.7)] },
  heart: { strokes: [solid(HEART, 0.8)] },
  eye: { strokes: [solid(LID, 1)], cuts: [solid(disc(4.3))], spot: disc(1.5, [-1.4, -1.5]) },
  eyeClosed: { strokes: [line('M-9.4-2.6C-5 3.6 5 3.6 9.4-2.6', 3), line(LASHES, 2.6)] },
  plus: { strokes: [line('M-6 0H6M0-6V6', 4.6)] },
  tick: { strokes: [line('M-7 .4L-2.2 5.4L7.4-5.4', 4.4)] },
  download: { strokes: [line('M0-8V2.4M-5.6-2.4L0 3.4L5.6-2.4', 3.8), line('M-7.4 8H7.4', 3.6)] },
  play: { strokes: [solid('M-4.6-7L7.2 0L-4.6 7Z', 2.4)] },
  lock: {
    strokes: [solid('M-6.6-.6H6.6V7.6H-6.6Z', 1.6), line('M-4-1V-4A4 4 0 0 1 4-4V-1', 2.6)],
    cuts: [solid(disc(1.7, [0, 3])), line('M0 3V5.6', 1.5)],
  },
} satisfies Record<string, Sign>;
export type SignName = keyof typeof SIGNS;
export const SIGN_NAMES = Object.keys(SIGNS) as SignName[];

export interface SignOptions {
  size: number;
  ink?: string;
  colours?: readonly string[];
}

/** Width of the dark edge around a sign. */
const EDGE = 1.5;

export const sign = (name: SignName, { size, ink = TONES.purple.ink, colours = WHITE_LETTERS }: SignOptions) => {
  const { strokes, cuts = [], spot }: Sign = SIGNS[name];
  const face = linearAt(colours, [0, -9], [0, 9]);
  const drawn = (list: Stroke[], colour: string, wider = 0) =>
    list
      .map(({ outline, width, filled }) => {
        const stroke = width + wider;
        const round: Attributes = {
          stroke: colour,
          strokeWidth: stroke,
          strokeLinecap: 'round',
          strokeLinejoin: 'round',
        };
        return path(outline, filled ? colour : 'none', stroke ? round : {});
      })
      .join('');
  const edge = drawn(strokes, ink, 2 * EDGE);
  return scaled(
    size / 24,
    at(0, 1.3, group(edge, { opacity: 0.55 })) +
      edge +
      drawn(strokes, face) +
      drawn(cuts, ink) +
      (spot ? path(spot, '#ffffff') : ''),
  );
};
