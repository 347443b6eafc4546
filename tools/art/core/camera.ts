// A minimal 3D projection. x points right, y up, z towards the viewer.
import type { Point } from './geometry';

export type Point3 = readonly [x: number, y: number, z: number];

export interface Camera {
  /** Projects a 3D point onto the drawing. */
  see: (point: Point3) => Point;
  /** Rotates a direction into view space; its z is positive when it points at the viewer. */
  turn: (direction: Point3) => Point3;
}

export interface View {
  /** Degrees around the upright axis, and degrees from above. */
  yaw: number;
  pitch: number;
  scale?: number;
  /** Where 0, 0, 0 appears. */
  origin?: Point;
  /** Distance of the eye: the smaller, the stronger the perspective. */
  distance: number;
}

export const camera = ({ yaw, pitch, scale = 1, origin = [0, 0], distance }: View): Camera => {
  const [a, b] = [(yaw * Math.PI) / 180, (pitch * Math.PI) / 180];
  const turn = ([x, y, z]: Point3): Point3 => {
    const depth = -x * Math.sin(a) + z * Math.cos(a);
    return [
      x * Math.cos(a) + z * Math.sin(a),
      y * Math.cos(b) - depth * Math.sin(b),
      y * Math.sin(b) + depth * Math.cos(b),
    ];
  };
  const see = (point: Point3): Point => {
    const [x, y, z] = turn(point);
    const size = (scale * distance) / (distance - z);
    return [origin[0] + x * size, origin[1] - y * size];
  };
  return { see, turn };
};

/** Back-face test: whether a side faces the viewer. Its corners must run anticlockwise as seen from outside. */
export const facesViewer = (corners: readonly Point[]) =>
  corners.reduce((area, [x, y], i) => {
    const [nextX, nextY] = corners[(i + 1) % corners.length]!;
    return area + x * nextY - y * nextX;
  }, 0) < 0;
