// What the prizes' scenes share: a stage of 300 by 300, the hour of the day, the view over the city, and small things.
import { mix } from '../../core/colour';
import { dice } from '../../core/dice';
import { blur } from '../../core/filters';
import { times } from '../../core/geometry';
import { shine } from '../../core/light';
import { fading, horizontal, stop, vertical } from '../../core/paint';
import { at, box, circle, ellipse, line, path } from '../../core/shapes';

export const STAGE = 300;
export const BRASS = ['#8a5a14', '#ffe9a8', '#d9a23c', '#7a4a0c'];

export const HOURS = {
  day: { sky: ['#2f8fe8', '#8fd4ff', '#fff1d0'], far: '#8fb8dc', near: '#5884b4', sun: '#fffbe8', lit: 0.12 },
  dusk: { sky: ['#3a1c78', '#e0508a', '#ffc060'], far: '#a8487c', near: '#4a2060', sun: '#fff0b8', lit: 0.35 },
  night: { sky: ['#060a30', '#16287c', '#5a4cb8'], far: '#2a3488', near: '#0e1448', sun: '#e8f0ff', lit: 0.55 },
};
export type Hour = keyof typeof HOURS;
export type Scene = (hour: Hour) => string;

/** A band across the stage. */
export const band = (top: number, bottom: number, colours: readonly string[]) =>
  box(0, top, STAGE, bottom - top, 0, vertical(colours));

export const shadow = (x: number, y: number, radius: number, opacity = 0.45) =>
  ellipse(x, y, radius, radius * 0.16, '#10040c', { opacity, filter: blur(2.5) });

const towers = (foot: number, tallest: number, colour: string, lit: number, seed: number) => {
  const random = dice(seed);
  return times(14, (i) => {
    const [left, height] = [i * 22 - 6 + random() * 6, tallest * (0.3 + random() * 0.7)];
    const windows = times(Math.floor(height / 6) * 3, (n) =>
      random() < lit
        ? box(left + 3 + (n % 3) * 5, foot - height + 3 + Math.floor(n / 3) * 6, 2.4, 2.8, 0, '#ffe09a')
        : '',
    );
    const spire = i % 4 === 1 ? path(`M${left + 6} ${foot - height + 1}l3.5 -15l3.5 15Z`, colour) : '';
    return box(left, foot - height, 19, height, 0, colour) + spire + windows.join('');
  }).join('');
};

/** Sky and skyline, down to `foot`. */
export const city = (hour: Hour, foot: number, tallest = 62) => {
  const { sky, far, near, sun, lit } = HOURS[hour];
  const random = dice(4);
  const stars = times(hour === 'night' ? 50 : 0, () => circle(random() * STAGE, random() * foot * 0.6, 0.7, '#ffffff'));
  const sunAt = foot * (hour === 'dusk' ? 0.62 : 0.32);
  const clouds = times(4, (i) =>
    ellipse(30 + i * 80, foot * (0.2 + random() * 0.3), 42, 4, mix(sky[2]!, '#ffffff', 0.4), {
      opacity: 0.4,
      filter: blur(2.4, 1),
    }),
  );
  return (
    band(0, foot, sky) +
    stars.join('') +
    circle(196, sunAt, 70, fading(sun, 0.55)) +
    circle(196, sunAt, hour === 'dusk' ? 19 : 11, sun) +
    clouds.join('') +
    at(9, 0, towers(foot, tallest, far, lit / 3, 2)) +
    towers(foot, tallest * 0.72, near, lit, 9)
  );
};

/** Heavy cloth that hangs in folds. */
export const drape = (x: number, width: number, height: number, [dark, light]: readonly [string, string]) =>
  times(Math.round(width / 11), (i) => box(x + i * 11, 0, 12, height, 3, horizontal([dark, light, dark]))).join('') +
  box(
    x,
    0,
    width + 1,
    height,
    0,
    vertical([stop(0, '#000000', 0.45), stop(0.4, '#000000', 0), stop(1, '#000000', 0.3)]),
  );

/** Props, each with its base at 0, 0. */
export const candle = (height: number, width = 7) =>
  box(-width / 2, -height, width, height, 1.5, horizontal(['#e8c89a', '#fffaf0', '#e0b884'])) +
  shine(0, -height - 6, 26, '#ffb84a', 0.7) +
  at(0, -height, path('M0 0C-5 -4 -2 -9 0 -14C2 -9 5 -4 0 0Z', vertical(['#ffffff', '#ffd24a'])));

export const wineGlass = (wine: string, half = 11) =>
  ellipse(0, 0, 9, 2.2, '#ffffff', { opacity: 0.75 }) +
  line('M0 0V-20', '#ffffff', 1.6, { opacity: 0.85 }) +
  path(`M${-half + 2} -52Q${-half - 5} -22 0 -19Q${half + 5} -22 ${half - 2} -52Z`, '#ffffff', {
    opacity: 0.35,
    stroke: '#ffffff',
    strokeWidth: 1.4,
  }) +
  path(`M${-half + 0.6} -40Q${-half - 1} -22 0 -20.5Q${half + 1} -22 ${half - 0.6} -40Z`, wine) +
  line(`M${-half + 4} -47Q${-half + 1} -33 ${-half + 6} -26`, '#ffffff', 1.4, { opacity: 0.8 });

export const bottle = (glass: string) =>
  path(
    'M-9 0V-42Q-9 -52 -3.4 -58V-76H3.4V-58Q9 -52 9 -42V0Z',
    horizontal([mix(glass, '#ffffff', 0.3), glass, mix(glass, '#000000', 0.6)]),
  ) +
  box(-3.8, -77, 7.6, 15, 1, horizontal(BRASS)) +
  box(-9, -34, 18, 21, 0, horizontal(['#fff6dc', '#d8c090'])) +
  circle(0, -24, 4, '#a8741c');

/** A string of warm bulbs across the stage. */
export const garland = (top: number, sag: number) =>
  line(`M0 ${top}Q150 ${top + sag * 2} 300 ${top}`, '#1c1020', 1) +
  times(11, (i) => {
    const part = (i + 0.5) / 11;
    const y = top + 4 * sag * part * (1 - part) + 3;
    return shine(part * STAGE, y, 12, '#ffc860', 0.8) + circle(part * STAGE, y, 2.6, '#fff6d0');
  }).join('');
