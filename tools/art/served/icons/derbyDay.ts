import { times } from '../../core/geometry';
import { shine } from '../../core/light';
import { horizontal, linearAt, radial, vertical } from '../../core/paint';
import { at, box, circle, ellipse, line, path } from '../../core/shapes';
import type { Game } from '../../icons/gameIcon';
import { bothSides, eye, flame, inked, modelled, symmetric } from '../../icons/parts/figure';
import { GILT } from '../../icons/parts/metal';
import { backdrop, darkCorners, rays } from '../../icons/scenery';
import { aroundTile, band, downTheTile, GOLD_BAND, tileFrame } from '../../icons/tile';

const BROWN = '#2a0c06';
const COAT = vertical(['#e89a5a', '#b8602a', '#7a3410']);

const ears = () =>
  modelled(
    { depth: 3, softness: 2 },
    bothSides(
      path('M166 62C164 40 174 20 188 10C198 26 198 50 186 68Z', COAT),
      path('M174 56C174 42 180 30 187 24C191 36 190 48 183 60Z', vertical(['#5a2010', '#c07050'])),
    ),
  );

const neck = () =>
  modelled(
    { depth: 5, softness: 4 },
    bothSides(path('M149 70H190C214 104 226 160 230 240H149Z', vertical(['#a8541f', '#5a2208']))),
  );

const mane = () => {
  const hair = horizontal(['#1a0a08', '#4a2414', '#8a4a20']);
  const lock = (x: number, y: number, length: number, turn: number, bend: number) =>
    flame([x, y], length, 20, turn, hair, bend);
  return modelled(
    { depth: 2, softness: 1.4, light: 0.5 },
    bothSides(lock(186, 84, 74, 62, 0.14), lock(194, 110, 72, 66, 0.12), lock(202, 140, 66, 70, 0.12)),
  );
};

const face = () => {
  const head = symmetric('150,42 176,48 192,70 192,98 182,128 174,152 178,176 170,196 150,204');
  const blaze = symmetric('150,60 158,70 160,100 160,140 172,170 166,192 150,200');
  return [
    modelled({ depth: 6, softness: 5, light: 0.75, shade: '#4a1404' }, path(head, COAT)),
    path(blaze, vertical(['#ffffff', '#fff4e4', '#e8c8a8'])),
    bothSides(eye(181, 94, 11.5, { iris: ['#c88a4a', '#5a2a10', '#1a0804'], look: -1 })),
    bothSides(line('M168 80Q182 72 194 84', BROWN, 4.4)),
    bothSides(ellipse(166, 180, 6, 8, '#4a1c10') + ellipse(166, 182, 3.4, 5, '#1a0804')),
    line('M138 194Q150 200 162 194', '#5a2a1a', 3),
  ].join('');
};

const bridle = () => {
  const strap = (outline: string) =>
    line(outline, '#4a0410', 9) + line(outline, '#e0203f', 6) + line(outline, '#ff9aa8', 1.4, { opacity: 0.8 });
  const ring = circle(183, 152, 7, 'none', { stroke: GILT, strokeWidth: 4 });
  return (
    strap('M108 68Q150 56 192 68') +
    strap('M122 152Q150 164 178 152') +
    bothSides(strap('M192 70L182 150'), ring) +
    circle(150, 62, 9, GILT, { stroke: '#5a2400', strokeWidth: 1.4 }) +
    circle(150, 62, 5, radial(['#ffd0d8', '#f0203f', '#7a0418']))
  );
};

const forelock = () => {
  const hair = linearAt(['#6a3418', '#2a100a'], [0, 0], [60, 0]);
  return modelled(
    { depth: 1.6, softness: 1 },
    flame([150, 36], 58, 20, 100, hair, 0.06) + flame([144, 36], 46, 14, 116, hair, 0.1),
  );
};

const stand = () => {
  const crowd = times(90, (i) => {
    const [x, y] = [(i * 37) % 300, 96 + ((i * 23) % 66)];
    return circle(x, y, 3.6, ['#ff7a6a', '#ffe27a', '#7ad0ff', '#ffffff', '#c89aff'][i % 5]!, { opacity: 0.75 });
  });
  const flags = times(6, (i) => {
    const x = 26 + i * 50;
    return line(`M${x} 84V52`, '#ffffff', 2) + path(`M${x} 52h20l-6 6l6 6h-20Z`, i % 2 ? '#ff4a5a' : '#ffd23a');
  });
  return box(0, 84, 300, 90, 0, vertical(['#2a6ab0', '#123a7a'])) + crowd.join('') + flags.join('');
};

/** The favourite of the race, in red. */
export const derbyDay: Game = {
  name: 'Derby Day',
  scene: () => [
    backdrop(vertical(['#3aa8f0', '#a8e4ff', '#e8fbff', '#4ab83a'])),
    rays({ from: [150, 60], radius: 260, count: 18, opacity: 0.4 }),
    shine(150, 90, 120, '#ffffff', 0.7),
    stand(),
    path('M0 172H300V300H0Z', vertical(['#8ae04a', '#2f9a24', '#0f5a18'])),
    box(0, 178, 300, 7, 3, '#ffffff') + times(7, (i) => box(18 + i * 44, 184, 5, 26, 1, '#e8eef8')).join(''),
    darkCorners('#04283a', 0.4),
  ],
  frame: () =>
    tileFrame({
      bands: [band(4, GOLD_BAND), band(9, downTheTile('#f0485a', '#a80a24', '#4a0210')), band(3, GOLD_BAND)],
      seam: '#2a0208',
      ornaments: [
        aroundTile(24, 8.5, (i) =>
          i % 2
            ? circle(0, 0, 1.6, '#ffe9a0')
            : path('M-4.4 4V0A4.4 4.4 0 0 1 4.4 0V4', 'none', { stroke: '#ffe08a', strokeWidth: 2.2 }),
        ),
      ],
    }),
  light: { colour: '#ffffff', softness: 9, opacity: 0.8 },
  figure: () => [at(8, 8, inked(BROWN, neck(), mane(), ears(), face(), bridle(), forelock()), { scale: 0.945 })],
  glints: [[184, 40, 9]],
  title: {
    lines: [
      { text: 'DERBY', y: 249, width: 240, height: 50, top: 8, bottom: 0 },
      { text: 'DAY', y: 281, width: 84, height: 20, spacing: 60, fill: vertical(['#ffffff', '#ffe27a']) },
    ],
    fill: vertical(['#ffffff', '#ffe9a0', '#ffc02a', '#f08a0a']),
    rim: '#fff6cc',
    outline: '#5a0414',
    side: '#24020a',
  },
};
