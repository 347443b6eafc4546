import { horizontal, radial, stop, vertical } from '../core/paint';
import { box, ellipse, line, path, within } from '../core/shapes';
import { edition } from '../editions';
import { GOLD, PINK } from '../tones';
import { bead, embossed, item, polished } from './item';

const FRONT =
  'M-72 62L-90 -26Q-62 6 -46 8Q-40 -8 -40 -40Q-22 -10 -16 4Q-6 -14 0 -62' +
  'Q6 -14 16 4Q22 -10 40 -40Q40 -8 46 8Q62 6 90 -26L72 62Q0 92 -72 62Z';
const BACK = 'M-70 30L-62 -34L-40 -4L-20 -52L0 -10L20 -52L40 -4L62 -34L70 30Z';
const CAP = 'M-54 18C-56 -30 -24 -34 0 -34C24 -34 56 -30 54 18Z';
const CAP_SEAMS = 'M0 -34V20M-30 -30Q-24 -6 -26 20M30 -30Q24 -6 26 20';
const FRONT_LIGHTS = 'M-80 -10Q-62 12 -45 14M-34 -22Q-24 4 -15 12M7 -28Q10 0 17 12M46 14Q64 12 80 -10';
const BAND = 'M-77 36Q0 66 77 36L72 62Q0 92 -72 62Z';

const lozenge = (x: number, y: number, width: number, height: number, colour: string) =>
  path(`M${x} ${y - height}L${x + width} ${y}L${x} ${y + height}L${x - width} ${y}Z`, colour);

/** An oval stone in a dark seat. */
const jewelled = (x: number, y: number, width: number, height: number, colours: readonly string[]) =>
  ellipse(x, y + 1, width + 2, height + 2, GOLD.dark) +
  ellipse(x, y, width, height, radial(colours, { centre: [0.4, 0.3], radius: 0.7 }));

const velvet = () => {
  const { light, base, dark, ink } = edition().enamel;
  return (
    ellipse(0, 14, 62, 26, vertical([dark, ink])) +
    path(CAP, vertical([light, base, dark])) +
    line(CAP_SEAMS, dark, 3, { opacity: 0.6 })
  );
};

/** Darker to both sides, with one gleam: what makes the flat front look round. */
const ROUNDING = horizontal([
  stop(0, GOLD.dark, 0.75),
  stop(0.22, GOLD.base, 0.1),
  stop(0.4, '#ffffff', 0.4),
  stop(0.5, '#ffffff', 0),
  stop(0.8, GOLD.base, 0.15),
  stop(1, GOLD.dark, 0.8),
]);

export const crown = () =>
  item(
    [
      path(BACK, vertical([GOLD.base, GOLD.dark, GOLD.ink])),
      velvet(),
      path(FRONT, polished(GOLD), { filter: embossed(GOLD, 2.4) }),
      within(FRONT, box(-95, -70, 190, 160, 0, ROUNDING)),
      lozenge(-30, 22, 5.6, 9.1, GOLD.dark) + lozenge(-30, 22, 3.6, 6.3, GOLD.white),
      lozenge(0, 26, 7.2, 11.7, GOLD.dark) + lozenge(0, 26, 4.7, 8.1, GOLD.white),
      lozenge(30, 22, 5.6, 9.1, GOLD.dark) + lozenge(30, 22, 3.6, 6.3, GOLD.white),
      line(FRONT_LIGHTS, '#ffffff', 3, { opacity: 0.75 }),
      path(BAND, vertical([GOLD.white, GOLD.light, GOLD.base]), { stroke: GOLD.dark, strokeWidth: 3 }),
      line('M-70 43Q0 71 70 43', '#ffffff', 3, { opacity: 0.9 }),
      bead(-90, -32, 10, GOLD) + bead(-40, -46, 10, GOLD) + bead(0, -70, 13, PINK),
      bead(40, -46, 10, GOLD) + bead(90, -32, 10, GOLD),
      jewelled(0, 66, 12.5, 9, ['#ffd0f6', '#ff4fc8', '#a0087e']),
      jewelled(-44, 57, 7, 6, ['#d5f4ff', '#37a4ff', '#0a3aa4']),
      jewelled(44, 57, 7, 6, ['#d5f4ff', '#37a4ff', '#0a3aa4']),
      ellipse(-4, 62, 4, 2.4, '#ffffff'),
    ].join(''),
  );
