// Measures of the chest, and where its surfaces lie in space. 0, 0, 0 is the middle of its floor.
import { camera, type Point3 } from '../../core/camera';

export const HALF_WIDTH = 100;
export const HALF_DEPTH = 58;
/** Height of the box without its lid. */
export const HEIGHT = 74;
/** The straight lower edge of the lid, and the rise of its arch above that. */
const SKIRT = 12;
const ARCH = 46;

const view = camera({ yaw: -24, pitch: 17, distance: 1100 });
export const see = view.see;

/** A place on a flat side: along it, and up. */
export type Surface = (along: number, up: number) => Point3;

/** The box is a little narrower at its foot. */
const tapered = ([x, y, z]: Point3): Point3 => {
  const size = 0.93 + (0.07 * y) / HEIGHT;
  return [x * size, y, z * size];
};
export const front: Surface = (along, up) => tapered([along, up, HALF_DEPTH]);
export const right: Surface = (along, up) => tapered([HALF_WIDTH, up, -along]);

const LIGHT: Point3 = [-0.3, 0.86, 0.42];

/**
 * Places around the arch of the closed lid: height, depth, and the angle in which the surface faces.
 * `round` runs from 0 at the front edge over the top to 1 at the back edge; a tenth at either end is the skirt.
 */
const arch = (round: number) => {
  const skirt = 0.1;
  if (round < skirt) return { y: HEIGHT + (SKIRT * round) / skirt, z: HALF_DEPTH + 3, angle: 0 };
  if (round > 1 - skirt) return { y: HEIGHT + (SKIRT * (1 - round)) / skirt, z: -HALF_DEPTH - 3, angle: Math.PI };
  const angle = ((round - skirt) / (1 - 2 * skirt)) * Math.PI;
  return { y: HEIGHT + SKIRT + ARCH * Math.sin(angle), z: (HALF_DEPTH + 3) * Math.cos(angle), angle };
};

/** The lid, opened by some degrees. */
export const lidSpace = (open: number) => {
  const [sin, cos] = [Math.sin((open * Math.PI) / 180), Math.cos((open * Math.PI) / 180)];
  /** Where a place of the closed lid goes when the lid turns on its hinge. */
  const hinged = ([x, y, z]: Point3): Point3 => {
    const [reach, height] = [z + HALF_DEPTH, y - HEIGHT];
    return [x, HEIGHT + reach * sin + height * cos, -HALF_DEPTH + reach * cos - height * sin];
  };
  const facing = (round: number): Point3 => {
    const { angle } = arch(round);
    const [y, z] = [Math.sin(angle), Math.cos(angle)];
    return [0, z * sin + y * cos, z * cos - y * sin];
  };
  return {
    hinged,
    /** A place on the lid, `lift` above its surface. */
    on: (x: number, round: number, lift = 0) => {
      const { y, z, angle } = arch(round);
      return see(hinged([x, y + lift * Math.sin(angle), z + lift * Math.cos(angle)]));
    },
    /** A place on the end of the lid, drawn in towards its middle by `size`. */
    onEnd: (x: number, round: number, size: number, rise: number) => {
      const { y, z } = arch(round);
      return see(hinged([x, HEIGHT + rise + (y - HEIGHT) * size, z * size]));
    },
    /** How much light the surface catches: -1 to 1. */
    light: (round: number) => facing(round).reduce((sum, value, i) => sum + value * LIGHT[i]!, 0),
    /** How far it turns towards the viewer: -1 to 1. */
    towardsViewer: (round: number) => view.turn(facing(round))[2],
  };
};
export type Lid = ReturnType<typeof lidSpace>;
