import { drop } from '../../core/filters';
import { polar, short, times, xy } from '../../core/geometry';
import { shine } from '../../core/light';
import { fading, radialAt, vertical } from '../../core/paint';
import { at, box, circle, ellipse, group, line, path, turned } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { ball, gleam, inked, modelled } from '../parts/figure';
import { leaf } from '../parts/plants';
import { backdrop, darkCorners } from '../scenery';
import { aroundTile, band, downTheTile, SILVER_BAND, tileFrame } from '../tile';

const WINE = '#4a0018';

const awning = () => {
  const white = vertical(['#ffffff', '#ffeede', '#e8c9c0']);
  const red = vertical(['#ff6a7a', '#f02a44', '#b30c2a']);
  const strip = (i: number) => path(`M${18 + i * 33} 20h33v42a16.5 16.5 0 0 1 -33 0Z`, i % 2 ? white : red);
  return group(times(8, strip).join(''), { filter: drop(5, 3, 0.5, '#06443c') });
};

const cherry = (x: number, y: number) => {
  const skin = ball('#ff8f8f', '#ff2a3c', '#d00622', '#7a0018');
  const outline = 'M0 -33C21 -49 45 -29 43 0C42 28 21 42 0 42C-21 42 -42 28 -43 0C-45 -29 -21 -49 0 -33Z';
  return at(
    x,
    y,
    modelled({ depth: 5, softness: 4, light: 0.35, shade: '#50000f', shadeOpacity: 0.6 }, path(outline, skin)) +
      gleam(-17, -15, 13, -32, 0.95) +
      ellipse(10, 28, 21, 8, fading('#ff9a6a', 0.9)) +
      circle(-26, 2.5, 3, '#ffffff', { opacity: 0.8 }),
  );
};

const lemonSlice = (radius: number) => {
  const pulp = radialAt(['#fff3a0', '#ffd51f', '#ffb300'], [0, 0], radius);
  const segment = (i: number) => {
    const [from, bulge, to] = [polar(radius * 0.74, -18), polar(radius * 0.88, 0), polar(radius * 0.74, 18)];
    const outline = `M${short(radius * 0.12)} 0L${xy(from)}Q${xy(bulge)} ${xy(to)}Z`;
    return turned(i * 45, path(outline, pulp, { stroke: '#ffd84a', strokeWidth: 2, strokeLinejoin: 'round' }));
  };
  return [
    modelled({ depth: 3, softness: 2 }, circle(0, 0, radius, vertical(['#fff27a', '#ffc814', '#e08a00']))),
    circle(0, 0, radius * 0.86, '#fffbe0'),
    ...times(8, segment),
  ].join('');
};

const melonSlice = () => {
  const seed = (x: number, y: number) => ellipse(x, y, 2.2, 3.4, '#3a0010');
  return (
    modelled(
      { depth: 2.5, softness: 1.6 },
      path('M-44 -10A46 46 0 0 0 44 -10Z', vertical(['#2fae3a', '#0d6b22'])),
      path('M-38 -10A39 39 0 0 0 38 -10Z', '#eaffd0'),
      path('M-34 -10A34.5 34.5 0 0 0 34 -10Z', vertical(['#ff7a86', '#f5203f'])),
    ) +
    seed(-18, 0) +
    seed(0, 4) +
    seed(18, 0) +
    seed(-9, 13) +
    seed(9, 13)
  );
};

const bulb = (i: number) => {
  const light = i % 2 ? '#fff3a0' : '#ffffff';
  return circle(0, 0, 6.5, fading(light, 0.9)) + circle(0, 0, 3, light, { stroke: '#8a0a20', strokeWidth: 0.7 });
};

const stalks = () => {
  const outline = 'M112 132C118 100 138 74 168 62M192 128C190 100 184 78 168 62';
  return line(outline, '#2e5a0c', 8) + line(outline, '#8fd43a', 4);
};

/** A pair of cherries on the counter of a fruit parlour. */
export const cherryParlour: Game = {
  name: 'Cherry Parlour',
  scene: () => [
    backdrop(vertical(['#bff7e6', '#6fe0c8', '#25a596'])),
    ...times(12, (i) => box(12 + i * 25, 0, 12.5, 300, 0, '#ffffff', { opacity: 0.35 })),
    shine(150, 140, 130, '#ffffff', 0.75),
    awning(),
    box(0, 214, 300, 90, 0, vertical(['#ffffff', '#ffd9dc'])),
    box(0, 212, 300, 7, 0, vertical(['#ffffff', '#c9d6e6', '#8ea0b8'])),
    darkCorners('#08877a', 0.25),
  ],
  frame: () =>
    tileFrame({
      bands: [band(3, SILVER_BAND), band(9, downTheTile('#ff7a8a', '#ee2743', '#a30a26')), band(3, SILVER_BAND)],
      seam: '#5a0016',
      shade: '#0a7a6a',
      ornaments: [aroundTile(36, 7.5, bulb)],
    }),
  figure: () => [
    inked(
      { colour: WINE, width: 2.3 },
      at(224, 106, lemonSlice(36), { turn: 12 }),
      at(74, 104, melonSlice(), { turn: 28 }),
    ),
    inked(WINE, stalks(), at(168, 62, leaf(62, -8)), at(166, 62, leaf(50, 196)), cherry(108, 164), cherry(194, 160)),
  ],
  glints: [
    [92, 142, 10],
    [246, 84, 8],
  ],
  title: {
    lines: [
      { text: 'CHERRY', y: 252, width: 250, height: 50, lean: 0.16 },
      {
        text: 'PARLOUR',
        y: 281,
        width: 126,
        height: 18,
        spacing: 70,
        lean: 0.16,
        fill: vertical(['#ffffff', '#c9fff0']),
      },
    ],
    fill: vertical(['#ffffff', '#ffe0e4', '#ff6a80', '#f0203f']),
    outline: '#b00a2c',
    side: '#5a0016',
  },
};
