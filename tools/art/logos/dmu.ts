import { material } from '../core/colour';
import { drop } from '../core/filters';
import { star } from '../core/geometry';
import { lettering } from '../core/lettering';
import { vertical } from '../core/paint';
import { at, group, path, scaled, stroke, within } from '../core/shapes';
import { sheen } from '../objects/item';

const COPPER = material(['#5a1a08', '#a8642c', '#d9a05a', '#f3cf92', '#fff0cf', '#ffffff']);

const SHIELD = 'M0 -72L62 -56V4C62 38 32 58 0 74C-32 58 -62 38 -62 4V-56Z';
const shield = (fill: string, scale: number) => scaled(scale, path(SHIELD, fill));

/** A club crest: three stars, the letters on a dark band, a chevron below. */
export const dmu = () => {
  const narrow = lettering('DMU', 46, {
    font: { family: 'Montserrat', weight: 900 },
    spacing: -1,
    bend: ([x, y]) => [x * 0.83, y * 1.08],
  });
  const silverLine = vertical([COPPER.white, COPPER.light]);
  const field =
    path('M-80 -14H80V33H-80Z', '#2a060c') +
    path('M-39 40L0 60L39 40V50L0 70L-39 50Z', vertical([COPPER.pale, COPPER.base])) +
    path('M-80 -80H0V92H-80Z', '#ffffff', { opacity: 0.08 });
  const frame = shield('#1c0308', 1.04) + shield(sheen(COPPER), 1) + shield('#3a0b14', 0.915);
  return at(
    0,
    -1,
    group(frame, { filter: drop(4, 3, 0.55) }) +
      shield(vertical(['#a8283a', '#7d1628', '#4a0c18']), 0.88) +
      scaled(0.86, within(SHIELD, field)) +
      stroke('M-53.5 -13.5H53.5M-51 29.5H51', COPPER.light, 2.2) +
      at(-22, -33, path(star(5, 8, 4), silverLine)) +
      at(0, -37, path(star(5, 10.5, 5.2), silverLine)) +
      at(22, -33, path(star(5, 8, 4), silverLine)) +
      at(0, 24.5, path(narrow.letters.join(''), vertical([COPPER.white, COPPER.pale, COPPER.base]))),
  );
};
