import { blur } from '../../core/filters';
import { shine } from '../../core/light';
import { horizontal, radial, stop, vertical } from '../../core/paint';
import { at, box, circle, ellipse, line, path } from '../../core/shapes';
import { stone } from '../../objects/item';
import type { Game } from '../gameIcon';
import { ball, bothSides, inked, modelled, petal } from '../parts/figure';
import { frond, leaf } from '../parts/plants';
import { backdrop, darkCorners, rays } from '../scenery';
import { cracks } from '../textures';
import { aroundTile, band, downTheTile, GOLD_BAND, tileFrame } from '../tile';

const JADE = vertical(['#b8f0cf', '#4fae8a', '#1f6f5c', '#0f4440']);
const DARK = '#04201c';

const plumes = () => {
  const plume = (turn: number, length: number, colour: string, shade: string) => {
    const fill = horizontal([shade, stop(0.7, colour), '#fff3a0']);
    return petal([150, 84], length, 25, turn, fill, { stroke: '#2a1200', strokeWidth: 1.6 });
  };
  return modelled(
    { depth: 1.6, softness: 1 },
    bothSides(
      plume(-166, 66, '#ff3a2a', '#8a0a12'),
      plume(-150, 80, '#ffb21a', '#c25a00'),
      plume(-132, 88, '#ff5a1e', '#a31a00'),
      plume(-112, 84, '#19c7d8', '#06608a'),
    ),
    plume(-90, 78, '#ff2a6a', '#8a0036'),
  );
};

const headband = () => {
  const bead = (x: number) => stone(150 + x, 84 + Math.abs(x) * 0.13, 5, ['#ffffff', '#2fe0d0', '#06606a'], '#5a2a00');
  const ruby = path('M150 66L162 80L150 96L138 80Z', ball('#ffd0d8', '#ff1f4a', '#7a0018'), {
    stroke: '#5a2a00',
    strokeWidth: 2,
  });
  return (
    modelled(3, path('M88 82Q150 60 212 82L210 102Q150 84 90 102Z', GOLD_BAND)) +
    [-44, -22, 22, 44].map(bead).join('') +
    ruby
  );
};

const glowingEye = () => {
  const brow = path('M156 116Q182 100 208 112L206 122Q182 114 160 128Z', vertical(['#d8ffe6', '#6fcaa6', '#2f8a70']));
  return [
    modelled({ depth: 2.5, softness: 1.5 }, brow),
    path('M160 134Q180 116 202 128Q204 148 184 150Q166 150 160 134Z', DARK),
    ellipse(182, 136, 17, 11.5, radial(['#fffde0', '#ffe04a', '#ff7a00'], { radius: 0.55 })),
    ellipse(182, 136, 3.6, 9.5, '#3a0800'),
    shine(182, 136, 30, '#ffd23a', 0.55),
  ].join('');
};

const mouth = () => {
  const tooth = (x: number) =>
    modelled(
      { depth: 1.5, softness: 1 },
      box(143.5 + x, 172 + Math.abs(x) * 0.1, 13, 17, 3, vertical(['#fffbe8', '#ffe2a0', '#d99a3a'])),
    );
  return (
    path('M106 176Q150 164 194 176Q196 206 176 212H124Q104 206 106 176Z', DARK) +
    [-30, -15, 0, 15, 30].map(tooth).join('')
  );
};

const stoneHead = () => [
  modelled(3, bothSides(box(212, 118, 22, 40, 8, GOLD_BAND), circle(223, 166, 9, GOLD_BAND))),
  modelled(
    { depth: 7, softness: 5, shade: '#02231f' },
    path('M92 84Q150 66 208 84L216 150Q214 196 186 216H114Q86 196 84 150Z', JADE),
  ),
  headband(),
  bothSides(glowingEye()),
  modelled(
    4,
    path('M138 118H162L172 158Q166 170 150 170Q134 170 128 158Z', vertical(['#c9f7dc', '#5fbc98', '#2a7d68'])),
  ),
  bothSides(ellipse(159, 160, 5, 3.6, DARK)),
  mouth(),
  bothSides(line('M196 156Q206 162 200 174M92 186L104 190', '#0a3a34', 3)),
];

/** Joints between the stones of the frame, with a carved sign on every stone. */
const carvedStones = () => {
  const joint = line('M0 -7.5V7.5', '#2a1603', 2.4) + line('M1.8 -6.5V6.5', '#fff0c0', 1, { strokeOpacity: 0.5 });
  const sign = (i: number) => line(i % 2 ? 'M-4 -2H4V3H-1V0' : 'M-4 2L0 -3L4 2', '#3a2208', 1.8);
  return aroundTile(26, 7, () => joint) + aroundTile(26, 7, sign, 0.5);
};

/** A stone head with a crown of feathers, deep in the jungle. */
export const idolGrove: Game = {
  name: 'Idol Grove',
  scene: () => [
    backdrop(radial(['#f4ff9a', '#8fdc3a', '#1f8a2e', '#053a1c'], { centre: [0.5, 0.42], radius: 0.75 })),
    rays({ from: [150, 110], radius: 240, count: 16, colour: '#fdffd0', opacity: 0.55, turn: 5 }),
    bothSides(
      path('M-10 0Q30 60 16 140Q30 220 -10 300Z', '#063a1a', { opacity: 0.8, filter: blur(2) }),
      at(6, 214, frond(92, -48)),
      at(0, 40, frond(80, 26)),
    ),
    darkCorners('#00200c', 0.5),
  ],
  frame: () =>
    tileFrame({
      bands: [band(14, downTheTile('#d9c08a', '#9a7440', '#5a3c1a'))],
      seam: '#241200',
      shade: '#04501c',
      ornaments: [
        carvedStones(),
        bothSides(at(22, 36, leaf(38, -38)), at(20, 40, leaf(34, 58)), at(24, 34, leaf(30, 8))),
      ],
    }),
  light: { colour: '#f8ff9a', softness: 9, opacity: 0.8 },
  figure: () => [inked(DARK, plumes(), ...stoneHead())],
  glints: [[146, 74, 8]],
  title: {
    lines: [
      {
        text: 'IDOL',
        y: 250,
        width: 196,
        height: 52,
        fan: -0.06,
        texture: cracks('#7a3400', [-66, -36], [-24, -24], [26, -50], [64, -28]),
        cap: { colour: '#7ed321', shade: '#1d5a0c', thickness: 6, drip: 16, seed: 9 },
      },
      { text: 'GROVE', y: 281, width: 112, height: 19, spacing: 80, fill: vertical(['#ffffff', '#d8ff8a']) },
    ],
    fill: vertical(['#fff6b8', '#ffc52e', '#e0700a', '#ffb52a']),
    rim: '#ffe79a',
    outline: '#0c3a14',
    outlineWidth: 15,
    side: '#031a08',
  },
};
