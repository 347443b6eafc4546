import { polar, polyline, times } from '../../core/geometry';
import { shine } from '../../core/light';
import { horizontal, radial, stop, vertical } from '../../core/paint';
import { at, box, circle, line, path } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { bothSides, gleam, inked, modelled, petal } from '../parts/figure';
import { cog, COPPER, GILT, rivet, STEEL } from '../parts/metal';
import { backdrop, darkCorners } from '../scenery';
import { plates } from '../textures';
import { aroundTile, band, downTheTile, tileFrame } from '../tile';

const SOOT = '#1c0a04';

const house = (x: number, width: number, height: number) => {
  const top = 226 - height;
  const [left, right] = [x - width / 2, x + width / 2];
  const pane = (i: number) => {
    const lit = (i * 5 + x) % 3 ? '#ffc65a' : '#5a3a30';
    return box(x - 10 + (i % 2) * 13, top + 10 + Math.floor(i / 2) * 18, 6, 9, 1, lit);
  };
  return [
    box(left, top, width, 120, 0, vertical(['#5a2f4a', '#2a1024'])),
    path(`M${left - 3} ${top}L${x} ${top - 22}L${right + 3} ${top}Z`, '#3d1a30'),
    ...times(6, pane),
  ].join('');
};

/** The lit dial of the tower clock, right behind the owl. */
const dial = () => {
  const hour = (i: number) => {
    const [x, y] = polar(84, i * 30, [150, 108]);
    return at(x, y, box(-7, -2.6, 14, 5.2, 0, '#5a2a0c'), { turn: i * 30 });
  };
  return [
    circle(150, 108, 101, '#5a2a0c'),
    circle(150, 108, 97, radial(['#fff8e0', '#ffe2a8', '#d9984a'], { centre: [0.5, 0.4], radius: 0.6 })),
    ...times(12, hour),
    circle(150, 108, 68, 'none', { stroke: '#b06a2a', strokeWidth: 1.5 }),
  ].join('');
};

const wing = () => {
  const rows = [
    { length: 112, fill: horizontal(['#5a1e08', stop(0.75, '#e06a24'), '#ffb070']) },
    { length: 92, fill: horizontal(['#0c3a40', stop(0.75, '#18a79c'), '#8af0dc']) },
    { length: 72, fill: horizontal(['#6a3a04', stop(0.75, '#f0ac24'), '#ffe58a']) },
  ];
  return rows
    .map(({ length, fill }, row) => {
      const feather = (i: number) =>
        petal([150, 150], length - Math.abs(i - 2.5) * 2.5, 24, 146 + i * 13 - row * 2, fill, {
          stroke: '#3a1606',
          strokeWidth: 1.6,
        });
      return modelled({ depth: 1.3, softness: 0.9, light: 0.3 }, ...times(6, feather));
    })
    .join('');
};

const lamp = (x: number) => {
  const glow = radial(['#fffbd0', '#ffd23a', '#ff8a0a', '#8a2800'], { centre: [0.5, 0.62], radius: 0.55 });
  const iris = times(16, (i) => polyline([polar(13, i * 22.5), polar(22, i * 22.5)])).join('');
  return at(
    x,
    108,
    [
      modelled({ depth: 2.5, softness: 1.5 }, cog(41, 14, COPPER, 0.6)),
      modelled({ depth: 2.5, softness: 1.4 }, circle(0, 0, 32, GILT)),
      circle(0, 0, 26, '#1a0a06') + circle(0, 0, 24, glow),
      line(iris, '#a33a00', 1.6, { strokeOpacity: 0.55 }),
      circle(0, 0, 11.5, '#160602') + gleam(-8, -11, 8, -28) + circle(8, 10, 2.8, '#ffffff', { opacity: 0.7 }),
      ...times(8, (i) => rivet(...polar(29, i * 45 + 22.5), 1.7)),
    ].join(''),
  );
};

/** The clockwork behind a window in the breast. */
const works = () => {
  const window =
    'M150 140C176 140 188 160 184 184C180 208 164 220 150 220C136 220 120 208 116 184C112 160 124 140 150 140Z';
  return (
    path(window, vertical(['#3a1a0a', '#1a0a06'])) +
    modelled(
      { depth: 1.6, softness: 1 },
      at(140, 176, cog(20, 10, GILT), { turn: 10 }),
      at(166, 190, cog(14, 8, STEEL)),
    ) +
    path(window, 'none', { stroke: GILT, strokeWidth: 4 })
  );
};

const owl = () => [
  bothSides(wing()),
  modelled(
    { depth: 6, softness: 5, shade: '#2a0c00' },
    path('M150 66C198 66 216 100 212 146C208 196 184 224 150 224C116 224 92 196 88 146C84 100 102 66 150 66Z', COPPER),
  ),
  works(),
  modelled(3, bothSides(path('M146 78L218 36C222 62 212 84 190 92L152 100Z', GILT))),
  bothSides(line('M158 82L206 52M162 90L204 68', '#8a4a04', 2)),
  lamp(111) + lamp(189),
  modelled(3, path('M150 112L166 128Q164 150 150 164Q136 150 134 128Z', GILT)),
  line('M137 133Q150 143 163 133', '#7a3c04', 2),
  rivet(150, 88, 4),
];

const cornerCogs = () => {
  const mounted = (x: number, y: number, radius: number, wheel: string) =>
    inked({ colour: SOOT, width: 1.3 }, at(x, y, circle(0, 0, radius / 2, SOOT) + wheel + rivet(0, 0, radius / 6)));
  return bothSides(mounted(34, 32, 22, cog(22, 10, COPPER, 0.4)), mounted(56, 20, 12, cog(12, 8, GILT, 0.4)));
};

/** A clockwork owl on the tower of a city that never stops ticking. */
export const cogwing: Game = {
  name: 'Cogwing',
  scene: () => [
    backdrop(vertical(['#0a4a5c', '#1f9a92', '#ffb04a', '#ffd87a'])),
    shine(150, 110, 150, '#ffe29a', 0.8),
    house(16, 60, 90) +
      house(44, 40, 120) +
      house(70, 34, 82) +
      house(212, 34, 92) +
      house(240, 40, 126) +
      house(272, 40, 84),
    dial(),
    darkCorners('#0a2a30', 0.4),
  ],
  frame: () =>
    tileFrame({
      bands: [
        band(4, downTheTile('#ffe6c8', '#e8945a', '#8a3a14', '#f0a868', '#6a280c')),
        band(7, downTheTile('#3f8f86', '#14504e', '#082a2c')),
        band(3, downTheTile('#ffe6c8', '#d98040', '#7a300e')),
      ],
      seam: SOOT,
      shade: '#4a2410',
      ornaments: [aroundTile(24, 7.5, () => rivet(0, 0, 2.6)), cornerCogs()],
    }),
  light: { colour: '#fff0b8', softness: 7, opacity: 0.8 },
  figure: () => [inked(SOOT, ...owl())],
  glints: [[100, 96, 9]],
  title: {
    lines: [
      {
        text: 'COGWING',
        y: 254,
        width: 258,
        height: 45,
        fan: 0.03,
        texture: plates('#5a1c04', -120, -84, -48, 0, 40, 62, 100),
      },
      { text: 'TICKING CITY', y: 281, width: 158, height: 15, spacing: 50, fill: vertical(['#ffffff', '#b8fff0']) },
    ],
    fill: vertical(['#fff3de', '#ffb878', '#d4622a', '#ff9d52']),
    rim: '#ffe0b0',
    outline: '#1d1210',
    side: '#080302',
  },
};
