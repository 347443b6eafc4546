import { blur } from '../../core/filters';
import { times } from '../../core/geometry';
import { shine } from '../../core/light';
import { horizontal, linearAt, radial, stop, vertical } from '../../core/paint';
import { at, circle, ellipse, group, line, path } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { flame, modelled } from '../parts/figure';
import { fir } from '../parts/plants';
import { backdrop, darkCorners, stars } from '../scenery';
import { claws } from '../textures';
import { aroundTile, band, downTheTile, SILVER_BAND, tileFrame } from '../tile';

const HOWLING_WOLF =
  'M44 262C48 222 58 196 76 174C70 177 62 177 56 174C74 162 84 148 90 130C84 133 78 133 72 130C84 122 92 112 96 102' +
  'C84 94 74 82 70 62C88 61 106 66 120 74C127 66 136 61 148 57C160 44 172 30 184 17C185 11 191 8 196 11' +
  'C202 14 203 20 200 25C201 36 197 50 188 64C182 73 177 82 175 90C183 88 191 79 198 68C202 63 209 66 208 73' +
  'C204 92 194 110 180 120C181 128 186 136 194 141C190 144 186 144 182 143C190 156 202 165 214 170' +
  'C209 174 204 175 198 174C208 188 218 198 228 206C222 209 217 210 212 209C220 226 226 244 228 262Z';

const STANDING_WOLF =
  'M30 184C8 190 -6 212 0 242C14 232 28 220 36 208L38 262H50L52 230' +
  'L66 212C78 208 92 206 108 206C126 214 146 216 158 212' +
  'L160 262H172L174 224L178 262H190L186 206C190 190 192 160 187 139C190 140 193 140 196 138C191 134 188 128 188 122' +
  'C197 116 204 106 207 94C208 89 203 87 200 90C196 96 191 102 186 104C186 100 188 96 192 90C199 82 204 72 205 64' +
  'C208 60 208 55 204 53C200 50 194 53 194 58C184 66 176 76 166 86C158 88 150 92 144 98C134 92 122 90 110 92' +
  'C112 104 120 112 128 118C122 134 112 146 98 152C74 152 44 160 30 184Z';

const nightFur = (top: string, middle: string) => linearAt([top, middle, '#04051e'], [0, 60], [0, 250]);

const moon = () => {
  const crater = (x: number, y: number, radius: number) =>
    circle(x, y, radius, '#98a6ee', { opacity: 0.4 }) + circle(x, y + 1.8, radius * 0.86, '#f4f5ff', { opacity: 0.6 });
  const face = radial(['#ffffff', '#fbfaff', '#d3d9ff', '#8c9cf0'], { centre: [0.45, 0.35], radius: 0.75 });
  return [
    shine(156, 108, 172, '#c9d6ff', 0.95),
    circle(156, 108, 91, face),
    crater(112, 74, 13) + crater(214, 138, 17) + crater(222, 88, 9) + crater(92, 122, 10) + crater(136, 44, 8),
    ellipse(60, 150, 76, 7, '#dfe6ff', { opacity: 0.55, filter: blur(3) }),
    ellipse(250, 118, 60, 6, '#dfe6ff', { opacity: 0.5, filter: blur(3) }),
  ].join('');
};

const pack = () => {
  const fur = nightFur('#3647b8', '#111852');
  return modelled(
    { depth: 1.2, softness: 0.5, light: 0.95, shadeOpacity: 0 },
    path(STANDING_WOLF, fur, { transform: 'translate(24 128) scale(.36)' }),
    path(STANDING_WOLF, fur, { transform: 'translate(280 124) scale(-.38 .38)' }),
  );
};

/** A row of hanging locks that catch the moonlight and fade upwards into the coat. */
const locks = (left: number, right: number, y: number, count: number, length: number, colour: string) => {
  const width = (right - left) / count;
  const fading = horizontal([stop(0, colour, 0), stop(1, colour, 0.8)]);
  return times(count, (i) => {
    const side = (2 * i + 1) / count - 1;
    const reach = length * (0.9 + 0.35 * Math.abs(Math.sin(i * 2.1 + 1)));
    return flame([left + (i + 0.5) * width, y - 4 + 8 * (1 - side ** 2)], reach, width * 0.86, 90, fading, -0.12);
  }).join('');
};

const wolf = () => {
  const moonlit = { depth: 2.4, softness: 0.9, light: 1, shadeOpacity: 0 };
  return group(
    modelled(
      moonlit,
      path('M114 74C112 60 104 46 90 38C87 52 90 66 100 78Z', '#2a379c'),
      path(HOWLING_WOLF, nightFur('#1c2680', '#0b1046')),
    ) +
      line('M145 75Q154 76 161 68', '#ffffff', 3.4) +
      path('M112 92C100 88 88 80 80 70C92 71 106 76 116 84Z', '#4a5ce0', { opacity: 0.7 }) +
      locks(98, 172, 128, 5, 20, '#4f64f0') +
      locks(84, 188, 160, 6, 24, '#4053d8') +
      locks(72, 204, 194, 7, 26, '#3545c0'),
    { transform: 'translate(10 14) scale(.93)' },
  );
};

/** Upright on all four sides of the frame, and larger on top. */
const crescent = (i: number) =>
  at(
    0,
    0,
    modelled(
      { depth: 1, softness: 0.6, light: 0.5 },
      circle(0, 0, 11, vertical(['#2c3aa0', '#0a0d36']), { stroke: '#e6eefb', strokeWidth: 2.2 }),
      path('M3 -6.5A6.8 6.8 0 1 0 3 6.5A5.4 5.4 0 0 1 3 -6.5Z', vertical(['#ffffff', '#c9d6ff'])),
    ),
    { scale: i ? 0.9 : 1.15, turn: -90 * i },
  );

/** A wolf before the full moon, its pack on the ridge behind it. */
export const howlHour: Game = {
  name: 'Howl Hour',
  scene: () => {
    const forest = vertical(['#27348f', '#0a0f3c']);
    const ridge = 'M0 196L40 160L70 190L104 160L160 200L214 160L250 188L300 150V300H0Z';
    return [
      backdrop(vertical(['#060a3a', '#1c2f9c', '#4f6cf0', '#a8b8ff'])),
      stars(34, 130),
      moon(),
      path(ridge, vertical(['#6f80f0', '#232f86']), { opacity: 0.9 }),
      at(34, 226, fir(100, forest)) + at(56, 232, fir(66, forest)),
      at(268, 222, fir(112, forest)) + at(246, 232, fir(74, forest)),
      pack(),
      darkCorners('#02031c'),
    ];
  },
  frame: () =>
    tileFrame({
      bands: [band(3, SILVER_BAND), band(9, downTheTile('#4a5cc8', '#1a2270', '#0a0d36')), band(2.5, SILVER_BAND)],
      seam: '#04051e',
      ornaments: [
        aroundTile(36, 7.5, (i) => (i % 9 ? circle(0, 0, 1.7, '#c9d6ff') : '')),
        aroundTile(4, 7.5, crescent),
      ],
    }),
  figure: () => [wolf()],
  title: {
    lines: [
      {
        text: 'HOWL',
        y: 250,
        width: 226,
        height: 54,
        wave: -5,
        texture: claws('#3a4ab0', [-46, -58], [-34, -53], [-22, -56], [68, -55], [80, -60]),
      },
      { text: 'HOUR', y: 281, width: 96, height: 19, spacing: 110, fill: vertical(['#ffffff', '#a9bcff']) },
    ],
    fill: vertical(['#ffffff', '#f4f6ff', '#a9b9ff']),
    rim: '#7f95ff',
    outline: '#070b3c',
    side: '#010218',
  },
};
