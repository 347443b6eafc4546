import { points, polygon, type Point } from '../../core/geometry';
import { linearAt, radial, vertical } from '../../core/paint';
import { at, box, circle, flipped, path } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { ball, inked, modelled } from '../parts/figure';
import { GILT, STEEL } from '../parts/metal';
import { backdrop, darkCorners, rays } from '../scenery';
import { aroundTile, band, downTheTile, tileFrame } from '../tile';

const PIT = '#0e0a2a';

/** A cluster of crystals that grow from the floor. */
const crystals = (light: string, colour: string, shade: string) => {
  const crystal = (x: number, height: number, width: number, turn: number) => {
    const [half, shoulder] = [width / 2, height * 0.72];
    const lit = `M${-half} 0V${-shoulder}L0 ${-height}V0Z`;
    const dark = `M${half} 0V${-shoulder}L0 ${-height}V0Z`;
    return at(x, 0, path(lit, vertical([light, colour])) + path(dark, vertical([colour, shade])), { turn });
  };
  return crystal(-20, 44, 15, -24) + crystal(20, 40, 14, 22) + crystal(-8, 66, 19, -7) + crystal(9, 54, 17, 9);
};

const cave = () => {
  const rock =
    'M0 0H300V60Q270 74 262 44Q240 62 222 30Q196 44 176 22Q150 34 128 20Q100 44 80 30Q60 64 40 42Q26 76 0 62Z';
  return [
    backdrop(radial(['#8a7aff', '#4a2ab0', '#1f0f5a', '#0a0626'], { centre: [0.5, 0.42], radius: 0.75 })),
    rays({ from: [150, 116], radius: 240, count: 14, colour: '#c8f4ff', opacity: 0.5, turn: 8 }),
    path(rock, vertical(['#1a1040', '#3a2470'])),
    path('M0 220Q60 196 110 212Q160 198 210 210T300 214V300H0Z', vertical(['#3a2470', '#120a30'])),
    at(46, 214, crystals('#ffd0ff', '#e04ad8', '#6a0a8a'), { scale: 1.1 }),
    at(256, 214, crystals('#d8ffb0', '#3fd06a', '#0a5a4a'), { scale: 1.1 }),
    darkCorners('#060218', 0.5),
  ];
};

const pickaxe = () => {
  const steel = 'M-54 10Q-40 -16 0 -18Q40 -16 54 10Q34 -2 0 -3Q-34 -2 -54 10Z';
  return (
    modelled({ depth: 2, softness: 1.4 }, box(-6, -20, 12, 172, 4, vertical(['#e0a05a', '#a8622a', '#6a3410']))) +
    modelled({ depth: 2.5, softness: 1.6, light: 0.9 }, path(steel, STEEL), box(-10, -24, 20, 26, 4, GILT))
  );
};

/** A brilliant seen from the side: a table and a ring of facets above the girdle, long facets below. */
const brilliant = () => {
  const table = points('112,56 188,56');
  const crown = points('84,82 126,84 174,84 216,82');
  const tip: Point = [150, 186];
  const girdle = points('66,98 108,104 150,106 192,104 234,98');
  const facet = (corners: readonly Point[], from: string, to: string) =>
    path(polygon(corners), linearAt([from, to], corners[0]!, corners[corners.length - 1]!), {
      stroke: '#ffffff',
      strokeWidth: 1.1,
      strokeOpacity: 0.75,
      strokeLinejoin: 'round',
    });
  const pavilion = [
    ['#bff6ff', '#2a9ae0'],
    ['#4ac8ff', '#0f5ac8'],
    ['#e8feff', '#38b0f0'],
    ['#1f88e0', '#0a3a9a'],
  ] as const;
  const below = pavilion.map(([from, to], i) => facet([girdle[i]!, girdle[i + 1]!, tip], from, to));
  const above = [
    facet([girdle[0]!, crown[0]!, crown[1]!, girdle[1]!], '#e8feff', '#58c8f8'),
    facet([crown[0]!, table[0]!, crown[1]!], '#ffffff', '#a8ecff'),
    facet([girdle[1]!, crown[1]!, girdle[2]!], '#3fb0f0', '#1a78d8'),
    facet([table[0]!, table[1]!, crown[2]!, crown[1]!], '#ffffff', '#c8f4ff'),
    facet([crown[1]!, crown[2]!, girdle[2]!], '#9ae6ff', '#4ac0f8'),
    facet([girdle[2]!, crown[2]!, girdle[3]!], '#2a9ae8', '#1468c8'),
    facet([table[1]!, crown[3]!, crown[2]!], '#d0f6ff', '#5ac8f8'),
    facet([girdle[3]!, crown[2]!, crown[3]!, girdle[4]!], '#7ad8ff', '#2a8ae0'),
  ];
  return modelled({ depth: 3, softness: 2, light: 0.8, shade: '#06205a', shadeOpacity: 0.4 }, ...below, ...above);
};

const nugget = (i: number) =>
  i % 2
    ? path('M-6 3L-7 -2L-1 -5.5L6 -3L7 2L1 5.5Z', ball('#fff6b0', '#ffc02a', '#a86000'), {
        stroke: PIT,
        strokeWidth: 1,
      })
    : circle(-4, -2, 1.7, '#ffcf4a') + circle(4, 2, 1.2, '#ffe9a0');

/** A large cut gem at the bottom of an old mine. */
export const deepFacet: Game = {
  name: 'Deep Facet',
  scene: cave,
  frame: () =>
    tileFrame({
      bands: [band(14, downTheTile('#8a7ab8', '#54427e', '#2a1c4a'))],
      seam: PIT,
      light: 0.55,
      ornaments: [aroundTile(36, 7, nugget)],
    }),
  light: { colour: '#9adcff', softness: 9, opacity: 0.6 },
  figure: () => {
    const tool = at(222, 60, pickaxe(), { turn: 42, scale: 1.02 });
    return [
      inked(PIT, tool, flipped(tool, 150)),
      inked({ colour: '#06184a', width: 2.8 }, at(-7, -8, brilliant(), { scale: 1.05 })),
    ];
  },
  glints: [
    [102, 62, 14],
    [214, 96, 10],
    [150, 150, 7],
  ],
  title: {
    lines: [
      { text: 'FACET', y: 279, width: 230, height: 54, top: 6, bottom: -3 },
      { text: 'DEEP', y: 218, width: 84, height: 18, spacing: 90, fill: vertical(['#ffffff', '#ffe08a']) },
    ],
    fill: vertical(['#ffffff', '#d8fbff', '#5ad0ff', '#1f8ae8']),
    outline: '#1a0f5a',
    side: '#08042a',
  },
};
