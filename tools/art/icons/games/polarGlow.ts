import { blur } from '../../core/filters';
import { times } from '../../core/geometry';
import { fading, horizontal, radial, radialAt, stop, vertical } from '../../core/paint';
import { at, box, circle, ellipse, group, line, path } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { bothSides, inked, modelled, symmetric } from '../parts/figure';
import { backdrop, darkCorners, stars } from '../scenery';
import { band, downTheTile, tileFrame } from '../tile';

/** A curtain of light: narrow strips over a wavy lower edge, brightest at their feet. */
const aurora = (
  foot: (x: number) => number,
  height: number,
  colours: readonly [string, string, string],
  light: number,
) => {
  const [top, middle, low] = colours;
  const fill = vertical([
    stop(0, top, 0),
    stop(0.45, middle, light * 0.55),
    stop(0.88, low, light),
    stop(1, '#eafff4', light),
  ]);
  const strip = (i: number) => {
    const [x, length] = [i * 5 - 5, height * (0.7 + 0.3 * Math.sin(i * 1.7))];
    return box(x, foot(x) - length, 6, length, 0, fill);
  };
  return group(times(62, strip).join(''), { filter: blur(1.6, 0.1) });
};

const icebergs = () =>
  path(
    'M0 204L34 158L60 182L92 150L130 200L170 160L210 194L250 148L300 200V300H0Z',
    vertical(['#e6fbff', '#5ab4e6', '#1d5a98']),
  ) +
  path('M34 158L60 182L46 200L36 180L22 196L10 190ZM250 148L276 176L262 184L250 172L238 190L228 176Z', '#ffffff') +
  path('M0 226Q70 206 150 222Q230 208 300 226V300H0Z', vertical(['#ffffff', '#a9dcf5']));

/** Snow on the upper rim, and the icicles that hang from it. */
const snowyRim = () => {
  const ice = horizontal(['#ffffff', '#bff0ff', '#5fb8ee']);
  const icicle = (x: number, i: number) =>
    path(`M${x - 6} 22H${x + 6}L${x + 0.5} ${44 + ((i * 7) % 4) * 6}Z`, ice, { stroke: '#06315e', strokeWidth: 0.8 });
  const snow =
    'M15 74C8 40 30 7 74 7H226C270 7 292 40 285 74C276 78 272 66 272 56C266 44 258 36 248 34C236 42 226 26 214 28' +
    'C200 40 186 22 170 26C158 32 142 32 130 26C114 22 100 40 86 28' +
    'C74 26 64 42 52 34C42 36 34 44 28 56C28 66 24 78 15 74Z';
  return modelled(
    { depth: 2.5, softness: 1.6, light: 0.9, shade: '#1f6fb0' },
    ...[52, 66, 82, 96, 204, 218, 234, 248].map(icicle),
    path(snow, vertical(['#ffffff', '#f4fcff', '#a8dcf5'])),
  );
};

const head = () => {
  // A smooth outline with three tufts on each cheek reads as fur; teeth all round would look like a saw.
  const tuftedHalf =
    'M149 40H150C186 40 212 62 220 94C225 100 232 104 239 105C234 110 229 113 224 114C228 123 234 130 242 134' +
    'C235 138 228 139 222 138C225 147 230 154 237 159C227 162 217 161 209 158C196 180 174 189 150 189H149Z';
  const ear =
    circle(204, 60, 23, vertical(['#ffffff', '#cfe6f7'])) +
    circle(204, 64, 12.5, radial(['#ff9ab0', '#8a9cc8'], { centre: [0.5, 0.7], radius: 0.6 }));
  const fur = radialAt(['#ffffff', '#f7fbff', '#cfe2f5', '#8fb0dc'], [150, 92], 118);
  return (
    modelled({ depth: 3, softness: 2 }, bothSides(ear)) +
    modelled(
      { depth: 7, softness: 6, light: 0.9, shade: '#1d4c8f', shadeOpacity: 0.6 },
      bothSides(path(tuftedHalf, fur)),
    ) +
    line('M142 48Q140 58 146 64M150 46Q150 60 154 68M158 48Q160 56 160 60', '#b5cdea', 3) +
    line('M160 86Q176 78 190 90M110 90Q124 78 140 86', '#8aa6cf', 3.4)
  );
};

const face = () => {
  const eye =
    ellipse(182, 108, 12, 13.5, '#0d1430') +
    ellipse(182, 114, 8, 6, fading('#4fc8ff', 0.9)) +
    circle(178, 102, 4.4, '#ffffff') +
    circle(186, 112, 2, '#ffffff');
  const nose = radial(['#5b6b98', '#1a2246', '#080c20'], { centre: [0.5, 0.2], radius: 0.8 });
  return [
    bothSides(eye, ellipse(204, 134, 11, 6.5, fading('#ff8fb0', 0.7))),
    modelled(
      { depth: 5, softness: 4, shade: '#2f5fa0', shadeOpacity: 0.45 },
      path(symmetric('150,108 170,114 186,132 184,154 168,168 150,170'), vertical(['#ffffff', '#f2f8ff', '#b9d2ec'])),
    ),
    path(
      'M150 114C166 112 174 120 172 127C169 137 158 143 150 143C142 143 131 137 128 127C126 120 134 112 150 114Z',
      nose,
    ),
    ellipse(146, 119.5, 10, 3.4, '#ffffff', { opacity: 0.8 }),
    line('M150 143V152M150 152Q142 162 132 156M150 152Q158 162 168 156', '#1a2246', 3.2),
  ].join('');
};

const scarf = () => {
  const stripe = (i: number) => {
    const side = i / 5 - 1;
    return line(`M${150 + side * 62} ${190 - 17 * side ** 2}l${side * 4} 19`, '#ffe0b0', 4.5);
  };
  return modelled(
    { depth: 3.5, softness: 2.4, light: 0.55 },
    path(
      'M82 168Q150 208 218 168Q230 178 224 194Q150 232 76 194Q70 178 82 168Z',
      vertical(['#ff8a5a', '#f5303a', '#b00d34']),
    ),
    ...times(11, stripe),
  );
};

/** A polar bear in a scarf under the northern lights. */
export const polarGlow: Game = {
  name: 'Polar Glow',
  scene: () => [
    backdrop(vertical(['#050b33', '#0a2a66', '#0d6a86'])),
    stars(36, 140),
    aurora((x) => 150 + 22 * Math.sin(x / 34 + 1), 150, ['#8a3aff', '#c04dff', '#ff5ad9'], 0.75),
    aurora((x) => 112 + 26 * Math.sin(x / 40 + 3.4), 120, ['#1a7bff', '#18e0c8', '#3dff9a'], 1),
    icebergs(),
    darkCorners('#010a28'),
  ],
  frame: () =>
    tileFrame({
      bands: [
        band(4, downTheTile('#ffffff', '#9fe6ff', '#3f9fd8', '#d8f7ff', '#2a7ab8')),
        band(6, downTheTile('#8df2ff', '#2fa7de', '#10508f')),
        band(4, downTheTile('#ffffff', '#b9ecff', '#5fb4e6')),
      ],
      seam: '#06315e',
      ornaments: [snowyRim()],
    }),
  light: { colour: '#a8ffe0', softness: 9, opacity: 0.8 },
  figure: () => {
    const chest = path('M84 176Q60 196 58 240H242Q240 196 216 176Z', vertical(['#ffffff', '#b9d2ec']));
    return [at(9, 6, inked('#051a3c', chest, head(), face(), scarf()), { scale: 0.94 })];
  },
  glints: [
    [62, 98, 8],
    [240, 92, 7],
  ],
  title: {
    lines: [
      {
        text: 'POLAR',
        y: 251,
        width: 238,
        height: 51,
        top: 8,
        bottom: 3,
        cap: { colour: '#ffffff', shade: '#4aa8e0', thickness: 9 },
      },
      { text: 'GLOW', y: 282, width: 92, height: 19, spacing: 90, fill: vertical(['#ffffff', '#9dffd8']) },
    ],
    fill: vertical(['#ffffff', '#d8fbff', '#3fc4f0', '#1a86d8']),
    rim: '#dffaff',
    outline: '#062a5c',
    side: '#02122e',
  },
};
