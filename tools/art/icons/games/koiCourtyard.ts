import { points, times } from '../../core/geometry';
import { horizontal, linearAt, radial, vertical } from '../../core/paint';
import { at, circle, line, path, turned, within } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { bothSides, flame, inked, modelled, petal, tapered } from '../parts/figure';
import { backdrop, darkCorners } from '../scenery';
import { aroundTile, band, downTheTile, tileFrame } from '../tile';

const DEEP = '#04242a';

const lilyPad = (radius: number) => {
  const veins = times(7, (i) =>
    line(`M0 0L${radius * 0.8} 0`, '#bff07a', 1.4, { transform: `rotate(${40 + i * 46})`, strokeOpacity: 0.6 }),
  );
  const notch = `M0 0L${radius * 0.94} ${-radius * 0.34}A${radius} ${radius} 0 1 0 ${radius * 0.94} ${radius * 0.34}Z`;
  return modelled({ depth: 2, softness: 1.4 }, path(notch, vertical(['#8fe05a', '#2f9a3a', '#0f6a3a'])), ...veins);
};

const lotus = () => {
  const pink = horizontal(['#fff0f6', '#ffb0d8', '#f0509a']);
  const ring = (count: number, length: number, width: number, start: number) =>
    times(count, (i) =>
      petal([0, 0], length, width, start + (i * 360) / count, pink, { stroke: '#b82a70', strokeWidth: 0.8 }),
    );
  return (
    modelled({ depth: 1.2, softness: 0.9 }, ...ring(8, 26, 14, 0), ...ring(6, 18, 11, 20)) +
    circle(0, 0, 5, '#ffd23a', { stroke: '#b86a00', strokeWidth: 1 })
  );
};

const pond = () => {
  const ripple = (radius: number) =>
    circle(150, 116, radius, 'none', { stroke: '#bffff0', strokeOpacity: 0.35, strokeWidth: 2.5 });
  return [
    backdrop(radial(['#3fe0c8', '#0f9a9a', '#065a6a', '#03303a'], { centre: [0.5, 0.4], radius: 0.75 })),
    ripple(40) + ripple(72) + ripple(104) + ripple(136),
    at(42, 56, turned(60, lilyPad(27))) +
      at(262, 60, turned(150, lilyPad(22))) +
      at(268, 178, turned(200, lilyPad(28))) +
      at(34, 190, turned(-30, lilyPad(24))),
    at(40, 54, lotus(), { scale: 0.9 }) + at(266, 176, lotus(), { scale: 0.85 }),
    darkCorners('#02222a', 0.5),
  ];
};

interface Scales {
  light: string;
  belly: string;
  patch: string;
  patchShade: string;
}

/** A koi from above, bent along a quarter of a circle, its head to the upper right. */
const koi = ({ light, belly, patch, patchShade }: Scales) => {
  const spine = points('-78,44 -66,8 -44,-24 -14,-46 16,-54 42,-52 60,-42');
  const { outline } = tapered(spine, [5, 12, 20, 26, 26, 22, 11]);
  const fin = horizontal([patch, light, '#ffffff']);
  const seam = { stroke: patchShade, strokeWidth: 1, strokeOpacity: 0.6 };
  const fins = [
    flame([-76, 40], 50, 24, 78, fin, 0.25, seam) + flame([-78, 40], 52, 22, 118, fin, -0.25, seam),
    flame([18, -32], 38, 20, 78, fin, 0.3, seam) + flame([-4, -72], 34, 20, -128, fin, -0.3, seam),
    flame([-34, -8], 26, 15, 74, fin, 0.3, seam) + flame([-52, -40], 24, 14, -172, fin, -0.3, seam),
  ];
  const marking = vertical([patch, patchShade]);
  const markings =
    path('M28 -84Q52 -80 58 -58Q44 -44 30 -50Q16 -62 28 -84Z', marking) +
    path('M-22 -84Q6 -78 -2 -52Q-10 -30 -34 -36Q-48 -60 -22 -84Z', marking) +
    path('M-78 -20Q-52 -12 -50 8Q-62 26 -84 20Z', marking);
  const eye = (x: number, y: number) => circle(x, y, 4.6, '#12060c') + circle(x - 1.2, y - 1.6, 1.6, '#ffffff');
  return [
    modelled({ depth: 1.4, softness: 1, light: 0.5 }, ...fins),
    modelled(
      { depth: 5, softness: 4, light: 0.9, shade: '#8a2a10' },
      path(outline, radial([light, light, belly])),
      within(outline, markings),
    ),
    line('M-66 12Q-42 -24 -6 -46T34 -56', '#ffffff', 3, { strokeOpacity: 0.5 }),
    eye(47, -62) + eye(40, -36),
    line('M66 -44Q78 -46 80 -56M63 -36Q74 -32 82 -36', belly, 2.6),
  ].join('');
};

/** A length of bamboo with its knot. */
const cane = () =>
  line('M0 -7V7', '#3a4a08', 2.4) + line('M-2.4 -6.4V6.4M2.4 -6.4V6.4', '#f4ffb0', 1.4, { strokeOpacity: 0.6 });

const lashing = () => {
  const rope = linearAt(['#ff8a6a', '#e0242a', '#8a0818'], [0, -14], [0, 14]);
  const turns = times(4, (i) => line(`M${-9 + i * 6} -11V11`, rope, 5));
  return inked({ colour: '#2a0a08', width: 1.2 }, ...turns);
};

/** Two koi that circle each other in the pond of a tea garden. */
export const koiCourtyard: Game = {
  name: 'Koi Courtyard',
  scene: pond,
  frame: () =>
    tileFrame({
      bands: [band(14, downTheTile('#e8f08a', '#a8c23a', '#5a7a14'))],
      seam: '#1f2a04',
      shade: '#04303a',
      ornaments: [
        aroundTile(22, 7, cane),
        bothSides(at(27, 25, lashing(), { turn: -45 }), at(27, 271, lashing(), { turn: 45 })),
      ],
    }),
  light: { colour: '#d8fff4', softness: 8, opacity: 0.6 },
  figure: () => {
    const orange = koi({ light: '#ffffff', belly: '#ffe0c8', patch: '#ff6a1a', patchShade: '#e0300a' });
    const golden = koi({ light: '#fff0a0', belly: '#ffc23a', patch: '#ff9a0a', patchShade: '#c85a00' });
    return [inked(DEEP, at(150, 118, orange)), inked(DEEP, at(150, 118, golden, { turn: 180 }))];
  },
  glints: [[196, 60, 9]],
  title: {
    lines: [
      { text: 'KOI', y: 250, width: 168, height: 55, fan: 0.05 },
      { text: 'COURTYARD', y: 282, width: 158, height: 18, spacing: 50, fill: vertical(['#ffffff', '#c8fff0']) },
    ],
    fill: vertical(['#fff6ec', '#ff7a4a', '#e8201f', '#b00a1a']),
    rim: '#fff0d8',
    rimWidth: 7,
    outline: '#0a3a3a',
    side: '#021a1c',
  },
};
