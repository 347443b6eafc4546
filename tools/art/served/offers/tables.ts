// Eating and drinking: a laid table, a plate from above, the bar, and fireworks over the terrace.
import { polar, times, xy } from '../../core/geometry';
import { lamps, shine } from '../../core/light';
import { horizontal, radial, vertical } from '../../core/paint';
import { at, box, circle, ellipse, line, mirrored, path } from '../../core/shapes';
import { leaf, rose } from '../../icons/parts/plants';
import { band, bottle, BRASS, candle, city, drape, garland, type Scene, shadow, wineGlass } from './settings';
import { cocktail } from './things';

/** Steak, asparagus and tomatoes, seen from above. */
const dish = () =>
  circle(2, 5, 88, '#000000', { opacity: 0.25 }) +
  circle(0, 0, 88, '#ffffff', { stroke: '#d9a23c', strokeWidth: 3 }) +
  circle(0, 0, 68, radial(['#ffffff', '#ece4dc'])) +
  line('M-48 30Q-10 66 42 40', '#6a1420', 6) +
  times(4, (i) => line(`M${14 + i * 8} -48L${30 + i * 7} 24`, i % 2 ? '#5aa82c' : '#3c8420', 6)).join('') +
  path('M-52 -14Q-44 -46 -8 -38Q24 -30 18 4Q12 36 -22 32Q-58 26 -52 -14Z', radial(['#b86434', '#5c2410'])) +
  times(4, (i) => line(`M${-44 + i * 13} ${-18 - i * 3}l16 ${40 - i * 2}`, '#34120a', 3.4, { opacity: 0.7 })).join('') +
  box(-26, -14, 16, 13, 4, '#ffe9a0') +
  at(-14, -6, leaf(20, 50) + leaf(17, 110)) +
  [-8, 10, 26].map((x, i) => circle(x, 46 - i * 4, 8, radial(['#ff8060', '#c81818']))).join('');

/**
 * Pieces are joined from back to front, and the later ones cover the earlier: city, wall, curtains
 * and chairs, then the cloth from y 232 down, which hides the lower part of the chairs. The hour
 * reaches the city alone.
 */
export const laidTable: Scene = (hour) => {
  // One setting for the left seat, drawn in scene coordinates so that mirroring about x 150 lays
  // the other: the plate at 92 reappears at 208. The raw group flattens the dish unequally, from a
  // radius of 88 to about 40 across and 18 down, which turns the view from above into one from a
  // chair.
  const place =
    at(92, 238, `<g transform="scale(.46 .2)">${dish()}</g>`) +
    line('M46 232L40 250', '#a8a8b4', 2) +
    at(112, 214, wineGlass('#9c0c2c'));
  return (
    city(hour, 190) +
    band(186, 300, ['#5c2418', '#1c0808']) +
    mirrored(
      line('M86 0V188', '#2c1410', 3) +
        drape(0, 33, 220, ['#4c0414', '#b81c34']) +
        box(14, 158, 50, 100, 18, vertical(['#c8283c', '#5c0818']), { stroke: '#d9a23c', strokeWidth: 2.4 }),
      150,
    ) +
    path('M22 232V300H278V232Z', horizontal(times(13, (i) => (i % 2 ? '#f0e0d0' : '#bca090')))) +
    ellipse(150, 232, 128, 38, radial(['#ffffff', '#f4e0c8'])) +
    at(214, 208, bottle('#14401c'), { scale: 0.9 }) +
    mirrored(place, 150) +
    line('M150 218V194M134 184Q150 206 166 184', '#d9a23c', 3) +
    ellipse(150, 219, 11, 3, horizontal(BRASS)) +
    [134, 150, 166].map((x) => at(x, x === 150 ? 194 : 186, candle(x === 150 ? 46 : 30, 5))).join('') +
    at(150, 246, leaf(20, -80) + leaf(20, 80) + rose(12))
  );
};

/**
 * The same dish as on the laid table, but unflattened. At 1.05 its rim reaches 92 from the centre,
 * so it spans x 58 to 242 and leaves the fork at 38 to 50 and the knife from 254 clear.
 */
export const servedPlate: Scene = () =>
  band(0, 300, ['#5c2c18', '#2c120a']) +
  times(6, (i) => line(`M0 ${i * 54}H300`, '#1c0a04', 1.2)).join('') +
  box(34, 0, 232, 300, 0, vertical(['#8c1428', '#5c0818'])) +
  at(150, 168, dish(), { scale: 1.05 }) +
  line('M44 240V140M38 104V128Q44 144 50 128V104M44 104V136M256 240V170', '#f0d890', 3.4) +
  path('M254 174V100Q268 124 261 174Z', '#f0d890') +
  circle(226, 52, 28, '#ffffff', { opacity: 0.3, stroke: '#ffffff', strokeWidth: 3 }) +
  circle(226, 52, 21, radial(['#c81c40', '#4c0414'])) +
  at(84, 50, leaf(34, -70) + leaf(34, 100) + rose(21)) +
  shine(152, 36, 50, '#ffb84a', 0.8) +
  circle(152, 36, 12, radial(['#ffffff', '#ffd890']));

/**
 * The origin is the middle of the foot and everything rises into negative y, so the caller gives
 * the point on the bar where the glass stands.
 */
const martini = () =>
  ellipse(0, 0, 19, 4, '#ffffff', { opacity: 0.8 }) +
  line('M0 0V-50', '#ffffff', 3) +
  path('M-36 -98H36L0 -48Z', '#ffffff', { opacity: 0.45, stroke: '#ffffff', strokeWidth: 3 }) +
  path('M-28 -89H28L0 -51Z', vertical(['#ff8cb4', '#e01c5c'])) +
  line('M-4 -66L22 -112', '#ffe9a8', 1.6) +
  circle(4, -80, 6, radial(['#ff5060', '#8c0418']));

/**
 * The cocktail is placed by its centre, not its foot: the foot is drawn at y 80, and 208 + 80 ×
 * 0.7 gives 264, near its shadow at 266.
 */
const drinks = () =>
  band(228, 300, ['#8a4a24', '#2c1208']) +
  line('M0 228H300', '#ffd890', 2.4) +
  shadow(108, 266, 34) +
  shadow(196, 268, 30) +
  at(108, 208, cocktail(), { scale: 0.7 }) +
  at(196, 266, martini());

export const skyBar: Scene = (hour) => city(hour, 228, 96) + garland(18, 24) + garland(50, 16) + drinks();

/**
 * The shelves pick from this list modulo a literal 5, so a change in its length needs the same
 * change there. Adding the shelf's y shifts the order: 78 starts at index 3 and 160 at index 0.
 */
const GLASSES = ['#c87818', '#1c7c4c', '#8c1428', '#3c8cc8', '#e0b040'];

/**
 * The dark veil goes over the finished shelves and before the drinks, so the bottles recede while
 * the glasses in front keep their full colour.
 */
export const backBar: Scene = () =>
  band(0, 230, ['#0c2430', '#14505c']) +
  [78, 160]
    .map(
      (y) =>
        shine(150, y - 20, 150, '#ffb040', 0.5) +
        times(11, (i) => at(16 + i * 27, y, bottle(GLASSES[(i + y) % 5]!), { scale: 0.62 + (i % 3) * 0.08 })).join('') +
        box(0, y, 300, 4, 0, vertical(BRASS)),
    )
    .join('') +
  box(0, 0, 300, 230, 0, '#04141c', { opacity: 0.35 }) +
  drinks();

/**
 * 26 spokes of 13.85 degrees close the circle, as 26 × 13.85 is about 360. Odd spokes take the
 * full radius and even ones 0.7 of it: a burst of 54 alternates between 54 and 37.8, and each
 * spoke starts at 10.8.
 */
const burst = (x: number, y: number, radius: number, colour: string) =>
  shine(x, y, radius * 1.3, colour, 0.55) +
  times(26, (i) => {
    const end = polar(radius * (i % 2 ? 1 : 0.7), i * 13.85, [x, y]);
    return (
      line(`M${xy(polar(radius * 0.2, i * 13.85, [x, y]))}L${xy(end)}`, colour, 1.2) + circle(...end, 1.6, '#ffffff')
    );
  }).join('');

/**
 * The table's band starts at 234, two units above the city's 236, so no gap shows between them.
 */
export const terrace: Scene = (hour) =>
  city(hour, 236) +
  burst(92, 74, 54, '#ffd060') +
  burst(212, 58, 40, '#ff70c0') +
  burst(176, 126, 28, '#70e8ff') +
  lamps({ count: 20, colours: ['#ffe09a'], area: [0, 0, 300, 220], radius: [0.6, 2], opacity: 0.9 }) +
  band(234, 300, ['#fff0e0', '#a88878']) +
  shadow(140, 276, 76, 0.3) +
  at(100, 276, bottle('#123c1c'), { scale: 1.55 }) +
  at(160, 278, wineGlass('#ffd868', 7), { scale: 1.6 }) +
  at(200, 274, wineGlass('#ffd868', 7), { scale: 1.6 });
