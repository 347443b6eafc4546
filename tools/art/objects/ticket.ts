import { star } from '../core/geometry';
import { word } from '../core/lettering';
import { vertical } from '../core/paint';
import { at, line, path, swollen, turned, within } from '../core/shapes';
import { edition } from '../editions';
import { GOLD } from '../tones';
import { embossed, item, polished } from './item';

/** The ticket's outline, `inset` within its edge; the notches at both ends grow as the ticket shrinks. */
const outline = (inset: number) => {
  const [w, h, r] = [88 - inset, 48 - inset, 13 + inset];
  const notch = (direction: 1 | -1) => `a${r} ${r} 0 0 0 0 ${2 * r * direction}`;
  const right = `H${w - 8}Q${w} ${-h} ${w} ${8 - h}V${-r}${notch(1)}V${h - 8}Q${w} ${h} ${w - 8} ${h}`;
  const left = `H${8 - w}Q${-w} ${h} ${-w} ${h - 8}V${r}${notch(-1)}V${8 - h}Q${-w} ${-h} ${8 - w} ${-h}`;
  return `M${8 - w} ${-h}${right}${left}Z`;
};

export const ticket = (text = 'VIP') => {
  const { enamel } = edition();
  const face = outline(8);
  const light =
    path('M-90 -50H90V-6Q0 8 -90 -6Z', '#ffffff', { opacity: 0.17 }) +
    path('M30 -60L62 -60L20 60L-12 60Z', '#ffffff', { opacity: 0.1 });
  const perforation = line('M-52 -34V34M52 -34V34', GOLD.pale, 3.4, { strokeDasharray: '0.1 8.4' });
  const smallStar = swollen(star(5, 8, 4), GOLD.pale, 1);
  const letters = word(text, 45, {
    fill: vertical(['#ffffff', '#fff0a0', '#ffc22e', '#ff9a14']),
    ink: '#2a004a',
    inkWidth: 9,
  });
  return item(
    turned(
      -14,
      path(outline(0), polished(GOLD), { filter: embossed(GOLD) }) +
        path(outline(6.5), GOLD.dark) +
        path(face, vertical([enamel.light, enamel.base, enamel.dark, enamel.base])) +
        within(face, light) +
        perforation +
        at(-67, 0, smallStar) +
        at(67, 0, smallStar) +
        at(0, 16, letters),
    ),
  );
};
