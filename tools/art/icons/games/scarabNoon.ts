import { blur } from '../../core/filters';
import { star, times } from '../../core/geometry';
import { horizontal, radial, stop, vertical } from '../../core/paint';
import { at, circle, ellipse, line, path } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { bothSides, inked, modelled, petal } from '../parts/figure';
import { backdrop, darkCorners, rays } from '../scenery';
import { polish } from '../textures';
import { aroundTile, band, downTheTile, GOLD_BAND, tileFrame } from '../tile';

const pyramid = (x: number, height: number, width: number) => {
  const [top, edge] = [214 - height, x + width * 0.35];
  return (
    path(`M${x} ${top}L${x - width} 214H${edge}Z`, vertical(['#fff0a8', '#ffc04a'])) +
    path(`M${x} ${top}L${edge} 214H${x + width}Z`, vertical(['#e07a24', '#b5501a']))
  );
};

/** One row of feathers, turquoise, red or blue, with golden seams. */
const feathers = (length: number, width: number, shade: string, colour: string, tip: string) => {
  const fill = horizontal([shade, stop(0.62, colour), stop(0.93, colour), tip]);
  const feather = (i: number) =>
    petal([132, 150], length * (1 - 0.012 * (i - 4) ** 2), width, 168 + i * 12.5, fill, {
      stroke: '#ffe27a',
      strokeWidth: 1.7,
    });
  return modelled({ depth: 1.2, softness: 0.8, light: 0.22, shadeOpacity: 0.4 }, ...times(8, feather));
};

const leg = (outline: string) => line(outline, '#7a3d00', 9) + line(outline, '#ffc93c', 5.5);

const sun = () =>
  modelled({ depth: 2, softness: 1, light: 0.9 }, circle(150, 62, 33, GOLD_BAND)) +
  circle(150, 62, 26, radial(['#ffd28a', '#ff5a1e', '#c41208', '#7a0008'], { centre: [0.45, 0.3], radius: 0.75 })) +
  ellipse(143, 49, 14, 7, '#ffffff', { opacity: 0.55, filter: blur(1) });

const beetle = () => {
  const wingCase = radial(['#7fb4ff', '#2b55e6', '#101c86'], { centre: [0.5, 0.25], radius: 0.8 });
  const light = ellipse(0, 0, 6, 12, '#ffffff', { opacity: 0.5, filter: blur(1.6) });
  return [
    modelled(
      { depth: 5, softness: 4, light: 0.8 },
      path(
        'M150 116C186 116 192 150 186 176C180 204 164 214 150 214C136 214 120 204 114 176C108 150 114 116 150 116Z',
        wingCase,
      ),
    ),
    line('M150 136V214M116 142Q150 154 184 142', '#ffd24a', 3.6),
    bothSides(
      line('M138 152Q126 176 138 204M126 152Q118 172 124 190', '#0b1468', 2.4, { strokeOpacity: 0.6 }),
      at(132, 162, light, { turn: 14 }),
    ),
    modelled(
      { depth: 3, softness: 2, light: 0.9 },
      path(
        'M118 140Q116 112 134 106H166Q184 112 182 140Q150 152 118 140Z',
        vertical(['#8fc2ff', '#2f62f0', '#15239a']),
      ),
    ),
    modelled(2, path('M132 108Q132 92 142 92L146 98H154L158 92Q168 92 168 108Q150 116 132 108Z', GOLD_BAND)),
  ].join('');
};

/** A winged beetle that lifts the midday sun over the desert. */
export const scarabNoon: Game = {
  name: 'Scarab Noon',
  scene: () => [
    backdrop(vertical(['#ff7a12', '#ffb52a', '#ffe78a', '#fff3c0'])),
    rays({ from: [150, 66], radius: 260, count: 20, colour: '#fffbe0', opacity: 0.8, share: 0.45 }),
    pyramid(60, 78, 66) + pyramid(250, 62, 54),
    path('M0 206Q70 190 150 208Q230 222 300 200V300H0Z', vertical(['#ffcf6a', '#f0a03a', '#c4601a'])),
    darkCorners('#d05000', 0.35),
  ],
  frame: () =>
    tileFrame({
      bands: [band(4, GOLD_BAND), band(7, downTheTile('#4a78ff', '#1b2fa8', '#0c1668')), band(3, GOLD_BAND)],
      seam: '#3a1400',
      shade: '#c24a00',
      ornaments: [aroundTile(44, 7.5, (i) => path('M-4.4 -2.6H4.4L2.6 2.6H-2.6Z', i % 2 ? '#ffcf45' : '#1fd0c4'))],
    }),
  light: { colour: '#fffbd0', softness: 8 },
  figure: () => [
    inked(
      '#3a1200',
      bothSides(
        feathers(112, 21, '#0a6f98', '#12cfc0', '#c8fff4'),
        feathers(84, 19, '#b81f10', '#ff5a1e', '#ffc07a'),
        feathers(56, 17, '#14218f', '#2f5cff', '#9ac0ff'),
      ),
      bothSides(leg('M128 128Q104 112 118 84') + leg('M122 160Q98 168 100 192') + leg('M126 178Q112 190 116 206')),
      sun(),
      beetle(),
      at(150, 126, path(star(4, 9, 4), '#ffe27a')),
    ),
  ],
  glints: [[138, 44, 11]],
  title: {
    lines: [
      { text: 'SCARAB', y: 254, width: 252, height: 48, top: -8, bottom: -2, texture: polish(-80, 40) },
      { text: 'NOON', y: 282, width: 92, height: 19, spacing: 90, fill: vertical(['#ffffff', '#9df3ff']) },
    ],
    fill: vertical(['#fffbd0', '#ffd536', '#f08800', '#ffb92e']),
    rim: '#fff0a8',
    outline: '#141c7a',
    side: '#090d45',
  },
};
