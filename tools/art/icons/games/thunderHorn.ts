import { blur } from '../../core/filters';
import { point, points, polar, spread, times, xy } from '../../core/geometry';
import { shine } from '../../core/light';
import { linearAt, vertical } from '../../core/paint';
import { at, circle, ellipse, line, path } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { bothSides, inked, modelled, symmetric, tapered } from '../parts/figure';
import { backdrop, darkCorners } from '../scenery';
import { aroundTile, band, downTheTile, GOLD_BAND, tileFrame } from '../tile';

const STORM = '#0c0618';
const LIGHTNING = vertical(['#ffffff', '#fff27a', '#ffc21a']);

const bolt = () => {
  const outline = 'M6 -70L-14 -22L4 -26L-10 16L8 10L-12 70L30 -6L12 0L28 -38L10 -34L24 -70Z';
  return [
    line(outline, '#b9a0ff', 9, { fill: '#b9a0ff', filter: blur(6) }),
    path(outline, LIGHTNING, { stroke: '#ffffff', strokeWidth: 2, strokeLinejoin: 'round' }),
    line('M-14 -22L-34 0L-28 2L-44 24M28 -38L46 -20L40 -16L54 4', '#fff6c0', 3),
  ].join('');
};

const cloud = (x: number, y: number, radius: number) =>
  ellipse(x, y, radius, radius * 0.36, '#221a4e', { opacity: 0.9, filter: blur(5) }) +
  ellipse(x - 6, y - 9, radius * 0.7, radius * 0.14, '#a99cf0', { opacity: 0.55, filter: blur(3) });

/** The right horn: a tube around a spiral that starts at the forehead and grows thinner towards its tip. */
const horn = () => {
  const spiral = spread(0, 1, 26);
  const spine = [
    ...points('166,66 184,56'),
    ...spiral.map((way) => polar(47 * (1 - way) ** 0.78 + 7, way * 415 - 118, [228, 112])),
  ];
  const { left, right, outline } = tapered(spine, [15, 16, ...spiral.map((way) => 15.5 * (1 - way * 0.74))]);
  // Every second ring gets a groove that bulges towards the tip.
  const grooves = times(12, (k) => {
    const i = 2 * k + 1;
    const [[x, y], [nextX, nextY]] = [spine[i]!, spine[i + 1]!];
    const bulge = point(x + (nextX - x) * 1.1, y + (nextY - y) * 1.1);
    return `M${xy(left[i]!)}Q${xy(bulge)} ${xy(right[i]!)}`;
  });
  return modelled(
    { depth: 3.5, softness: 2.5, light: 0.85, shade: '#3a1200' },
    path(outline, linearAt(['#fff6cf', '#ffcf5a', '#e08a14', '#8a4200'], [0, 30], [0, 180])),
    line(grooves.join(''), '#8a3f00', 2.6, { strokeOpacity: 0.75, strokeLinecap: 'butt' }),
  );
};

const ear = () =>
  modelled(
    { depth: 2.5, softness: 2 },
    path('M182 92C206 88 226 100 234 116C214 124 194 122 180 112Z', vertical(['#6a5f96', '#2b2348'])),
  );

const woolBeard = () => {
  const half =
    'M149 140H178C188 146 194 154 198 164C202 168 208 170 214 170C210 175 206 177 202 178C206 188 212 196 222 200' +
    'C217 204 212 206 206 206C208 218 212 228 220 236H149Z';
  return modelled(
    { depth: 4, softness: 3 },
    bothSides(path(half, linearAt(['#f4f0ff', '#b9aee8', '#6a5db0'], [0, 140], [0, 236]))),
  );
};

const face = () => {
  const skull = symmetric('150,52 172,58 188,78 190,104 182,134 174,162 168,186 150,198');
  const muzzle = symmetric('150,96 163,104 166,130 172,160 168,184 150,194');
  return (
    modelled(
      { depth: 6, softness: 5, light: 0.8, shade: '#0a0618' },
      path(skull, vertical(['#8f84c4', '#574c8a', '#2d2450'])),
    ) + modelled({ depth: 4, softness: 3, shade: '#1a1036' }, path(muzzle, vertical(['#f2eeff', '#c9c0ee', '#8a7fc0'])))
  );
};

const curls = () => {
  const wool = vertical(['#ffffff', '#e4dcff', '#a99ce0']);
  const curl = (x: number, y: number, radius: number) =>
    modelled({ depth: 2.5, softness: 2, shade: '#4a3d90', shadeOpacity: 0.5 }, circle(x, y, radius, wool));
  return curl(150, 44, 17) + bothSides(curl(168, 50, 14) + curl(176, 64, 11) + curl(162, 70, 14)) + curl(150, 84, 13);
};

const glare = () => {
  const iris = vertical(['#fffbd0', '#ffe01a', '#ff9a00']);
  return [
    path('M158 118Q172 100 188 104Q188 120 174 124Q164 126 158 118Z', '#120a20'),
    path('M163 117Q173 106 185 107Q184 117 174 120Q167 121 163 117Z', iris),
    ellipse(174, 113, 2.6, 5.4, '#2a0a00') + shine(174, 113, 22, '#ffe23a', 0.7),
    path('M154 112Q170 92 192 96L190 103Q170 102 157 118Z', vertical(['#453a74', '#1c1436'])),
    path('M154 170Q162 164 168 170Q164 178 156 176Z', '#1c1436'),
  ].join('');
};

const spark = () =>
  path('M-9 1.8L1 -3.2L0 -0.6L9 -1.8L-1 3.2L0 0.6Z', vertical(['#ffffff', '#ffd21a']), {
    stroke: '#6a3a00',
    strokeWidth: 0.6,
  });

/** A ram with golden horns that calls the lightning down on its peaks. */
export const thunderHorn: Game = {
  name: 'Thunder Horn',
  scene: () => [
    backdrop(vertical(['#140f38', '#3a2f8a', '#8a78e0', '#d8c9ff'])),
    shine(150, 110, 160, '#f0e8ff', 0.85),
    cloud(30, 40, 70) + cloud(120, 22, 90) + cloud(230, 34, 90) + cloud(290, 80, 60),
    path(
      'M0 214L30 176L54 200L92 160L130 214L180 160L214 202L262 172L300 214V300H0Z',
      vertical(['#8f80e0', '#3a2f78', '#150e30']),
    ),
    path('M30 176L54 200L42 206L32 192L18 202L14 196ZM262 172L284 196L272 204L260 190L246 200L238 190Z', '#ffffff'),
    bothSides(at(62, 168, bolt(), { scale: 0.72, turn: 14 }), at(88, 40, bolt(), { scale: 0.5, turn: 24 })),
    darkCorners('#0a0520', 0.5),
  ],
  frame: () =>
    tileFrame({
      bands: [
        band(4, downTheTile('#d9dcf0', '#8a8fb0', '#3a3c58', '#a9aeca', '#26283c')),
        band(7, downTheTile('#4a4470', '#221c3c', '#100a20')),
        band(3, GOLD_BAND),
      ],
      seam: '#0a0614',
      ornaments: [aroundTile(20, 7.5, spark)],
    }),
  light: { colour: '#ded0ff', softness: 6 },
  figure: () => {
    const mouth = line('M150 176V186M150 186Q158 190 164 186M150 186Q142 190 136 186', '#1c1436', 2.6);
    const mark = path('M154 52L140 74H149L144 90L160 68H151L158 52Z', LIGHTNING, {
      stroke: '#5a2a00',
      strokeWidth: 1.4,
    });
    const ram = inked(
      STORM,
      bothSides(horn()),
      bothSides(ear()),
      woolBeard(),
      face(),
      curls(),
      bothSides(glare()),
      mouth,
      mark,
    );
    return [at(13, 12, ram, { scale: 0.913 })];
  },
  glints: [
    [88, 66, 10],
    [222, 64, 7],
  ],
  title: {
    lines: [
      { text: 'HORN', y: 279, width: 226, height: 54, top: 7, bottom: -3 },
      { text: 'THUNDER', y: 219, width: 132, height: 17, spacing: 60, fill: vertical(['#ffffff', '#d9d0ff']) },
    ],
    fill: vertical(['#ffffff', '#fff27a', '#ffc400', '#ff8a00']),
    rim: '#fff6b0',
    outline: '#1d1438',
    side: '#080414',
  },
};
