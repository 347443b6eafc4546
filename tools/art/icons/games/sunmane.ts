import { times } from '../../core/geometry';
import { fading, horizontal, radial, vertical } from '../../core/paint';
import { at, circle, ellipse, line, path } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { bothSides, eye, flame, gleam, inked, modelled, symmetric } from '../parts/figure';
import { backdrop, darkCorners, rays } from '../scenery';
import { aroundTile, band, GOLD_BAND, tileFrame } from '../tile';

const BROWN = '#3a0e08';

/** An umbrella thorn tree against the sunset. */
const acacia = () => {
  const crown =
    ellipse(0, -52, 44, 9, '#5a0f3a') + ellipse(-18, -60, 26, 7, '#5a0f3a') + ellipse(16, -62, 24, 7, '#5a0f3a');
  return line('M0 0Q4 -24 -2 -34L-20 -50M-1 -32L18 -52', '#5a0f3a', 4) + crown;
};

const savanna = () => [
  backdrop(vertical(['#5a1478', '#d6246a', '#ff6a3a', '#ffc24a'])),
  rays({ from: [150, 118], radius: 270, count: 20, colour: '#ffe08a', opacity: 0.4 }),
  circle(150, 118, 112, vertical(['#fff6b0', '#ffd03a', '#ff8a2a'])),
  path('M0 196Q80 182 150 190T300 184V300H0Z', '#7a1440'),
  at(36, 200, acacia()) + at(266, 196, acacia(), { scale: 0.85 }),
  path('M0 214Q90 200 160 208T300 204V300H0Z', vertical(['#5a0f3a', '#2a0420'])),
  darkCorners('#3a0440', 0.45),
];

const mane = () => {
  const back = horizontal(['#5a1204', '#a8300a', '#e8641a']);
  const front = horizontal(['#8a2404', '#e0600f', '#ffab3a']);
  const locks = (count: number, length: number, width: number, fill: string, shift: number) =>
    times(count, (i) => {
      const turn = -90 + shift + (i * 180) / (count - 1);
      return flame([150, 124], length, width, turn, fill, 0.12);
    });
  return (
    modelled({ depth: 2, softness: 1.4, light: 0.4 }, bothSides(...locks(10, 104, 40, back, -4))) +
    modelled({ depth: 2, softness: 1.4, light: 0.5 }, bothSides(...locks(9, 88, 38, front, -12)))
  );
};

const ears = () =>
  modelled(
    { depth: 3, softness: 2 },
    bothSides(
      circle(202, 66, 19, vertical(['#ffd98a', '#e08a24'])),
      circle(201, 69, 11, radial(['#c2462a', '#7a1a10'])),
    ),
  );

const face = () => {
  const head = symmetric('150,50 186,58 204,88 200,122 188,152 172,174 150,180');
  const muzzle = symmetric('150,126 172,130 188,148 184,168 166,178 150,176');
  const chin = 'M128 172Q150 166 172 172Q172 198 150 200Q128 198 128 172Z';
  const nose =
    'M150 122C164 120 176 124 173 132C168 143 158 150 150 150C142 150 132 143 127 132C124 124 136 120 150 122Z';
  const brow = path('M156 94Q176 74 203 86L201 95Q178 87 161 103Z', '#8a2f0a');
  const whisker = circle(172, 158, 2.2, '#8a3a10') + circle(182, 152, 2, '#8a3a10') + circle(180, 164, 2, '#8a3a10');
  return [
    modelled({ depth: 3, softness: 2.5 }, path(chin, vertical(['#fff0d0', '#e0b070']))),
    modelled(
      { depth: 6, softness: 5, light: 0.85, shade: '#8a2a00' },
      path(head, vertical(['#fff0b0', '#ffc23a', '#f0921a', '#d06a10'])),
    ),
    path('M150 52Q160 84 156 122H144Q140 84 150 52Z', fading('#fffbe0', 0.7)),
    bothSides(eye(178, 104, 15, { iris: ['#9affd0', '#12a878', '#06503a'], look: -1 }), brow),
    modelled(
      { depth: 5, softness: 4, light: 0.9, shade: '#a05a1a', shadeOpacity: 0.5 },
      path(muzzle, vertical(['#ffffff', '#fff0d0', '#f0c890'])),
    ),
    bothSides(whisker),
    path(nose, radial(['#ff9a7a', '#a8301a', '#4a0a08'], { centre: [0.5, 0.15], radius: 0.9 })),
    gleam(143, 127, 9, -6, 0.75),
    line('M150 150V160M150 160Q140 172 126 164M150 160Q160 172 174 164', BROWN, 3.4),
  ].join('');
};

/** Stripes that run across the rim like those of a zebra: pointed inside, never two alike. */
const stripe = (i: number) => {
  const width = 3.2 + ((i * 7) % 5) * 0.6;
  return path(
    `M${-width} -6.5H${width}Q${width * 0.4} 0 ${((i % 3) - 1) * 2} 6.5Q${-width * 0.6} 1 ${-width} -6.5Z`,
    '#24101c',
  );
};

/** A lion whose mane catches the last sun over the plains. */
export const sunmane: Game = {
  name: 'Sunmane',
  scene: savanna,
  frame: () =>
    tileFrame({
      bands: [band(3, GOLD_BAND), band(11, '#fff6e6'), band(3, GOLD_BAND)],
      seam: '#2a0a14',
      shade: '#4a0440',
      ornaments: [aroundTile(46, 8.5, stripe)],
    }),
  light: { colour: '#fff0a0', softness: 9, opacity: 0.7 },
  figure: () => [inked(BROWN, mane(), ears(), face())],
  glints: [[204, 56, 9]],
  title: {
    lines: [
      { text: 'SUNMANE', y: 253, width: 256, height: 47, top: -7, bottom: -2 },
      { text: 'AMBER PLAINS', y: 281, width: 162, height: 15, spacing: 50, fill: vertical(['#ffffff', '#ffd98a']) },
    ],
    fill: vertical(['#fffbe0', '#ffe27a', '#ffab1f', '#f0700a']),
    rim: '#fff0c0',
    outline: '#5a0a3a',
    side: '#240218',
  },
};
