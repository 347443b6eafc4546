import { lamps } from '../core/light';
import { linearAt, radial, stop } from '../core/paint';
import { at, box, ellipse, path } from '../core/shapes';
import { edition } from '../editions';

/** Beams from the middle of the ceiling: their angle, and how wide they are on the left and on the right. */
const BEAMS = [-52, -33, -15, 3, 20, 38, 56].map((turn, i) => ({
  turn,
  left: 34 + (i % 3) * 10,
  right: 34 + (i % 2) * 14,
}));

/** A quiet space behind lists and windows: light from above, far lamps, dark edges. */
export const hall = ({ width, height, seed = 7 }: { width: number; height: number; seed?: number }) => {
  const { hall: tones, barLight } = edition();
  const room = radial([stop(0, tones[0]), stop(0.35, tones[1]), stop(0.7, tones[2]), stop(1, tones[3], 0)]);
  const light = linearAt([stop(0, barLight, 0.22), stop(1, barLight, 0)], [0, 0], [0, height * 1.2]);
  const beams = BEAMS.map(({ turn, left, right }) =>
    at(width / 2, -40, path(`M0 0L${-left} ${height * 1.5}H${right}Z`, light), { turn }),
  );
  const colours = ['#ff7bee', '#b07bff', '#ffc861', '#7bb6ff'];
  return (
    box(0, 0, width, height, 0, tones[3]) +
    ellipse(width / 2, height * 0.3, width * 0.62, height * 0.95, room) +
    beams.join('') +
    lamps({ count: 34, colours, area: [0, 0, width, height], radius: [5, 22], opacity: 0.22, seed })
  );
};
