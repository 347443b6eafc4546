import { blur } from '../../core/filters';
import { times } from '../../core/geometry';
import { shine } from '../../core/light';
import { horizontal, radial, stop, vertical } from '../../core/paint';
import { at, box, circle, ellipse, line, path } from '../../core/shapes';
import { stone } from '../../objects/item';
import type { Game } from '../gameIcon';
import { ball, bothSides, inked, modelled, petal } from '../parts/figure';
import { GILT } from '../parts/metal';
import { backdrop, darkCorners, stars } from '../scenery';
import { aroundTile, band, downTheTile, GOLD_BAND, tileFrame } from '../tile';

const INK = '#04141c';

const canal = () => {
  const palace = (x: number, width: number, top: number) => {
    const arch = (i: number) =>
      path(
        `M${x + 8 + (i % 2) * 20} ${top + 34 + Math.floor(i / 2) * 30}v-12a6 6 0 0 1 12 0v12Z`,
        i % 3 ? '#ffd87a' : '#1a4a5a',
      );
    return (
      box(x, top, width, 200, 0, vertical(['#1a6a7a', '#0a2a3a'])) +
      times(6, arch).join('') +
      box(x - 3, top - 5, width + 6, 8, 1, '#2a8a94')
    );
  };
  const lamp = (x: number) =>
    shine(x, 150, 34, '#ffc84a', 0.9) +
    line(`M${x} 206V158`, '#04141c', 3) +
    circle(x, 150, 6.5, '#fff6d0') +
    ellipse(x, 230, 6, 26, '#ffc84a', { opacity: 0.6, filter: blur(3) });
  return [
    backdrop(vertical(['#03202a', '#0a5a64', '#1aa894', '#7ae8b8'])),
    stars(34, 100, '#e0fff4'),
    shine(150, 104, 150, '#8affd8', 0.6),
    palace(14, 48, 70) + palace(66, 44, 108) + palace(190, 44, 100) + palace(238, 50, 62),
    path('M0 206H300V300H0Z', vertical(['#0a4a5a', '#04202c'])),
    lamp(38) + lamp(262),
    darkCorners('#021018', 0.55),
  ];
};

/** Peacock feathers with their eyes, behind the brow. */
const plumes = () => {
  const vane = horizontal(['#06403a', stop(0.6, '#12a888'), '#8af0b0']);
  const feather = (turn: number, length: number) => {
    const eye =
      ellipse(0, 0, 13, 10, '#e8c83a') + ellipse(1, 0, 9.5, 7.4, '#12a8c8') + ellipse(2, 0, 6, 4.8, '#2a1a8a');
    const barbs = line(`M14 0H${length - 14}`, '#e8ffa0', 1.8);
    return at(
      150,
      112,
      petal([0, 0], length, 33, 0, vane, { stroke: '#04302c', strokeWidth: 1.2 }) + barbs + at(length - 18, 0, eye),
      { turn },
    );
  };
  return modelled(
    { depth: 1.8, softness: 1.3, light: 0.45, shade: '#022a24' },
    bothSides(feather(-16, 98), feather(-35, 102), feather(-54, 100), feather(-73, 98)),
    feather(-90, 98),
  );
};

const ribbons = () => {
  const satin = vertical(['#ff7a8a', '#d8142a', '#7a0418']);
  return modelled(
    { depth: 2.5, softness: 2 },
    bothSides(
      path(
        'M230 132C262 140 252 168 272 178C258 196 262 206 246 222C244 200 228 190 236 172C226 164 220 150 222 140Z',
        satin,
      ),
    ),
  );
};

const MASK = 'M149 92H150C176 70 214 72 246 84C252 112 240 150 208 166C186 176 168 164 158 148L150 140H149Z';

const mask = () => {
  const porcelain = radial(['#ffffff', '#fff6e4', '#f0dcb8', '#c8a87a'], { centre: [0.45, 0.2], radius: 0.9 });
  const eyeHole = 'M168 124C178 106 208 102 226 112C222 134 194 146 178 138C172 134 168 130 168 124Z';
  const curls = 'M164 104Q176 92 196 92T232 98M196 156Q220 150 232 126M236 116Q240 104 232 98M172 146Q180 154 190 154';
  return [
    modelled({ depth: 5, softness: 4, light: 0.95, shade: '#7a4a1a' }, bothSides(path(MASK, porcelain))),
    bothSides(
      path(MASK, 'none', { stroke: '#d8921a', strokeWidth: 4.5, strokeLinejoin: 'round' }),
      path(eyeHole, '#062028') + path(eyeHole, 'none', { stroke: GILT, strokeWidth: 4.5, strokeLinejoin: 'round' }),
      ellipse(198, 123, 14, 9, '#0a2a34') +
        circle(196, 123, 8.5, ball('#d8fff0', '#2ad0a0', '#04604a')) +
        circle(196, 123, 3.6, '#02120e') +
        circle(192.5, 119.5, 2.4, '#ffffff'),
      line(curls, '#c8861a', 2.6),
      stone(238, 92, 4.5, ['#ffffff', '#5af0c0', '#046a4a']) + stone(214, 160, 4, ['#ffd0d8', '#ff2a4a', '#7a0018']),
    ),
    modelled({ depth: 3, softness: 2 }, path('M150 78L172 102L150 136L128 102Z', GILT)),
    path('M150 86L165 102L150 126L135 102Z', ball('#ffe0e6', '#ff1f4a', '#7a0018'), {
      stroke: '#7a4400',
      strokeWidth: 1.4,
    }),
    path('M150 86L165 102H135Z', '#ffffff', { opacity: 0.35 }),
  ];
};

/** Black and white lozenges, as on a harlequin's coat. */
const lozenge = (i: number) => path('M0 -5.5L7 0L0 5.5L-7 0Z', i % 2 ? '#f8f0e0' : '#d8142a');

/** A carnival mask above the night canals. */
export const masqueCanal: Game = {
  name: 'Masque Canal',
  scene: canal,
  frame: () =>
    tileFrame({
      bands: [band(3.5, GOLD_BAND), band(11, downTheTile('#1a2a34', '#0c1820', '#04080c')), band(3.5, GOLD_BAND)],
      seam: INK,
      ornaments: [aroundTile(64, 9, lozenge)],
    }),
  light: { colour: '#b0ffe0', softness: 9, opacity: 0.6 },
  figure: () => [at(0, 16, inked(INK, plumes(), ribbons(), ...mask()))],
  glints: [
    [144, 112, 8],
    [222, 96, 9],
  ],
  title: {
    lines: [
      { text: 'MASQUE', y: 251, width: 252, height: 49, top: 9, bottom: 1 },
      { text: 'CANAL', y: 282, width: 104, height: 19, spacing: 90, fill: vertical(['#ffffff', '#a8ffe0']) },
    ],
    fill: vertical(['#fffef0', '#ffe9a0', '#e8a82a', '#b8700a']),
    outline: '#06303a',
    side: '#02141a',
  },
};
