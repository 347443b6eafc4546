import { blur } from '../../core/filters';
import { polar, short, times } from '../../core/geometry';
import { fading, linearAt, radial, radialAt, stop, vertical } from '../../core/paint';
import { at, circle, ellipse, line, mirrored, path } from '../../core/shapes';
import { gleam, inked, modelled } from './figure';

/** A pearl that reflects the sea from below. */
export const pearl = (radius: number) => {
  const skin = radial(['#ffffff', '#fff3fb', '#f0cfe9', '#b79be0', '#7a74c8'], { centre: [0.42, 0.34], radius: 0.72 });
  return (
    circle(0, 0, radius, skin) +
    ellipse(-radius * 0.1, radius * 0.62, radius * 0.62, radius * 0.26, fading('#9ff4ff', 0.75)) +
    gleam(-radius * 0.3, -radius * 0.42, radius * 0.34, -28) +
    circle(radius * 0.42, -radius * 0.1, radius * 0.07, '#ffffff', { opacity: 0.8 })
  );
};

export const bubble = (x: number, y: number, radius: number) => {
  const skin = radial([stop(0, '#ffffff', 0.05), stop(0.75, '#bff8ff', 0.12), stop(1, '#e8ffff', 0.8)]);
  return circle(x, y, radius, skin) + gleam(x - radius * 0.35, y - radius * 0.4, radius * 0.25, -35);
};

const BRANCHES =
  'M0 0C-2 -20 4 -30 0 -52M0 -18C-10 -24 -20 -28 -20 -46M-1 -30C10 -34 16 -40 15 -58' +
  'M-14 -30C-24 -30 -30 -36 -31 -44M12 -42C20 -42 26 -46 27 -54';

export const coral = (colour: string, shade: string) =>
  modelled({ depth: 2, softness: 1.2, shadeOpacity: 0.4 }, line(BRANCHES, shade, 12), line(BRANCHES, colour, 8.5));

/** Ribs that spread from a hinge at 0, 0, each with its own ridge; the outer ones are a little shorter. */
const fan = (radius: number, from: number, to: number, ribs: number, bulge: number, ridge: readonly string[]) => {
  const step = (to - from) / ribs;
  const rib = (i: number) => {
    const start = from + i * step;
    const reach = radius * (1 - 0.1 * ((2 * i + 1) / ribs - 1) ** 2);
    const [[x1, y1], [x2, y2], [x3, y3]] = [
      polar(reach, start),
      polar(reach * (1 + bulge), start + step / 2),
      polar(reach, start + step),
    ];
    const outline = `M0 0L${short(x1)} ${short(y1)}Q${short(x2)} ${short(y2)} ${short(x3)} ${short(y3)}Z`;
    return path(outline, linearAt(ridge, polar(radius, start), polar(radius, start + step)));
  };
  return times(ribs, rib).join('');
};

const LIP =
  'M-97 18Q-88 30 -74 26Q-62 38 -46 32Q-32 44 -16 37Q0 47 16 37Q32 44 46 32Q62 38 74 26Q88 30 97 18' +
  'Q96 50 60 68Q30 80 0 80Q-30 80 -60 68Q-96 50 -97 18Z';

/** An open scallop with a pearl, about 200 px wide. */
export const shell = () => {
  const groove = (x: number, top: number) =>
    line(`M${x} ${top}Q${x * 0.75} 62 ${short(x * 0.42)} 77`, '#8d1b7b', 2.4, { strokeOpacity: 0.55 });
  const outside = fan(100, -172, -8, 9, 0.2, ['#c23a9a', '#ff8fcf', '#ffd9ef', '#ff8fcf', '#c23a9a']);
  const lining = fan(78, -168, -12, 9, 0.12, ['#e793cf', '#ffc9ea', '#fff6fb', '#ffc9ea', '#e793cf']);
  const light = radialAt([stop(0, '#ffffff', 0.95), stop(0.5, '#ffe2f5', 0.5), stop(1, '#ffb0e0', 0)], [0, 8], 62);
  return inked(
    '#3a0648',
    modelled({ depth: 4, softness: 3, light: 0.9, shadeOpacity: 0.3 }, at(0, 22, outside)),
    at(0, 24, lining),
    ellipse(0, 8, 62, 34, light),
    path('M-92 20Q-70 52 0 52Q70 52 92 20Q80 8 0 8Q-80 8 -92 20Z', vertical(['#8a1f78', '#5a0d5c'])),
    at(0, -8, pearl(38)),
    modelled(
      { depth: 4, softness: 2.5, light: 0.95 },
      path(LIP, vertical(['#ffd0ec', '#ff86c9', '#c9399b', '#8d1b7b'])),
      mirrored(groove(16, 38) + groove(46, 34) + groove(74, 28)),
    ),
  );
};

/** A streak of far, blurred sea floor. */
export const farSand = (outline: string, colour: string) => path(outline, colour, { opacity: 0.7, filter: blur(2) });
