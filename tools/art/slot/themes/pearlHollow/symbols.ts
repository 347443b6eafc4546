import { polar, times, xy } from '../../../core/geometry';
import { glint } from '../../../core/light';
import { linearAt, radial, vertical } from '../../../core/paint';
import { at, circle, ellipse, line, mirrored, path } from '../../../core/shapes';
import { gleam, modelled } from '../../../icons/parts/figure';
import { shell } from '../../../icons/parts/sea';
import { chest } from '../../../objects/chest/chest';
import { banner, blush, friendlyEye, grin, seated } from '../../symbol';

const spots = (colour: string, ...places: readonly (readonly [x: number, y: number, radius: number])[]) =>
  places.map(([x, y, radius]) => circle(x, y, radius, colour, { opacity: 0.75 })).join('');

export const wild = () =>
  seated(at(0, -3, shell(), { scale: 0.47 })) +
  banner('WILD', { fill: vertical(['#fffbe0', '#ffd83a', '#ff9a0a']), outline: '#6a0a5c', side: '#2c0326' }) +
  at(14, -14, glint(7));

export const bonus = () =>
  at(-2, 30, chest({ lid: 104 }), { scale: 0.37 }) +
  banner('BONUS', { fill: vertical(['#ffffff', '#c9f7ff', '#3fc4f0']), outline: '#0a2a6a', side: '#04102e' });

export const pufferFish = () => {
  const spine = (i: number) => {
    const angle = i * 15.7 - 200;
    return `M${xy(polar(33, angle - 7, [0, 2]))}L${xy(polar(44, angle, [0, 2]))}L${xy(polar(33, angle + 7, [0, 2]))}Z`;
  };
  const fin =
    modelled(
      { depth: 1.5, softness: 1 },
      path('M32 -2C42 -14 50 -10 48 0C50 8 46 16 34 12Z', vertical(['#ffb04a', '#ff6a1a', '#c93a00'])),
    ) + line('M38 0L45 -3M38 5L45 6', '#a83200', 1.2);
  const skin = radial(['#fff8a8', '#ffd02a', '#ff9a0a', '#d96a00'], { centre: [0.5, 0.25], radius: 0.8 });
  return seated(
    path(times(15, spine).join(''), vertical(['#fff0a0', '#ffb31a', '#e07a00'])),
    mirrored(fin),
    modelled({ depth: 4, softness: 3, shade: '#8a3000' }, circle(0, 2, 35, skin)),
    spots('#d96a00', [-20, -18, 4], [-8, -26, 3], [9, -25, 4], [21, -16, 3], [0, -18, 2.4]),
    path('M-31 14Q0 4 31 14Q24 37 0 37Q-24 37 -31 14Z', vertical(['#ffffff', '#fff0cf', '#f0c48a'])),
    mirrored(friendlyEye(14, -4, 10.5, -1) + blush(24, 10, 7)),
    modelled({ depth: 1, softness: 0.7 }, ellipse(0, 14, 8, 6, vertical(['#ff9aa8', '#f04a6a']))),
    ellipse(0, 14.5, 4.2, 2.8, '#5a0a24') + gleam(-12, -24, 9, -22, 0.55),
  );
};

export const octopus = () => {
  const half = ['M20 14C30 22 44 18 43 30C42 40 30 38 33 30', 'M12 18C16 32 30 32 26 42', 'M3 20C4 32 10 36 8 44'];
  const skin = linearAt(['#b45cf5', '#7a20c8'], [0, 10], [0, 46]);
  const suckers = half.map((arm) => line(arm, '#f0c2ff', 2.6, { strokeDasharray: '.1 6' })).join('');
  const head =
    'M0 -45C24 -45 36 -28 34 -10C33 4 28 12 26 20C14 28 -14 28 -26 20C-28 12 -33 4 -34 -10C-36 -28 -24 -45 0 -45Z';
  return seated(
    modelled({ depth: 2, softness: 1.3, shade: '#2a0458' }, mirrored(half.map((arm) => line(arm, skin, 10)).join(''))),
    at(0, 2, mirrored(suckers)),
    modelled(
      { depth: 4, softness: 3, shade: '#2a0458' },
      path(head, radial(['#f0c2ff', '#b45cf5', '#8028d8', '#4a0c98'], { centre: [0.45, 0.22], radius: 0.85 })),
    ),
    spots('#e0a8ff', [-18, -30, 4], [-8, -37, 2.6], [20, -27, 3.4], [12, -36, 2.2]),
    mirrored(friendlyEye(13, -4, 11, -1) + blush(24, 9, 7)),
    grin(0, 10, 8, '#3a0458') + gleam(-14, -32, 8, -34, 0.55),
  );
};

export const crab = () => {
  const legs =
    line('M24 16L40 20L44 30M20 22L33 30L35 40M14 26L22 36L20 44', '#c41a10', 6) +
    line('M28 4C38 4 42 -6 38 -14', '#e0301a', 8);
  const claw = 'M30 -14C22 -26 26 -42 40 -46C38 -38 40 -34 42 -30C44 -36 46 -40 48 -42C54 -30 48 -14 36 -10Z';
  const shellShape = 'M0 -12C24 -14 38 -2 36 12C34 28 16 34 0 34C-16 34 -34 28 -36 12C-38 -2 -24 -14 0 -12Z';
  return seated(
    mirrored(
      legs +
        modelled({ depth: 2, softness: 1.4 }, path(claw, vertical(['#ffb08a', '#ff4a2a', '#c4160c']))) +
        line('M11 -8L13 -22', '#e0301a', 5),
    ),
    modelled(
      { depth: 4, softness: 3, shade: '#5a0408' },
      path(shellShape, radial(['#ffc09a', '#ff5a32', '#e0260f', '#9a0c0c'], { centre: [0.5, 0.2], radius: 0.85 })),
    ),
    mirrored(spots('#ffc9a0', [22, 0, 3], [13, -6, 2]) + friendlyEye(13, -22, 10, -1) + blush(22, 14, 7, '#ffb02a')),
    grin(0, 12, 12, '#5a0410') + gleam(-15, -3, 9, -16, 0.55),
  );
};

export const turtle = () => {
  const green = vertical(['#c4f56a', '#5cb81e', '#2a7a0c']);
  const head = 'M18 8C18 -8 24 -22 36 -22C48 -22 50 -8 46 0C42 10 32 16 24 20Z';
  const plates = [
    'M-6 -26L8 -18L7 -3L-7 2L-19 -6L-17 -20Z',
    'M13 -16L22 -8L25 6L12 -2Z',
    'M-24 -16L-25 -4L-37 4C-36 -6 -32 -12 -24 -16Z',
    'M-8 8L6 3L12 14L-6 18Z',
    'M-22 1L-13 8L-12 18L-32 15Z',
  ];
  const seam = { stroke: '#065048', strokeWidth: 1.2, strokeLinejoin: 'round' } as const;
  return seated(
    modelled(
      { depth: 2.4, softness: 1.6, shade: '#0c4a08' },
      path('M-22 20C-40 22 -46 34 -40 40C-30 42 -18 34 -14 26ZM6 22C2 36 12 46 24 44C26 34 22 26 18 20Z', green),
      path(head, radial(['#e9ff9a', '#8fdc32', '#3f9a12'], { centre: [0.45, 0.25], radius: 0.85 })),
    ),
    modelled(
      { depth: 4, softness: 3, shade: '#022428' },
      path(
        'M-42 18C-44 -14 -24 -34 -4 -34C18 -34 30 -12 28 18Q-8 30 -42 18Z',
        radial(['#8ff0d0', '#1fae8a', '#0a6a6a', '#064048'], { centre: [0.45, 0.2], radius: 0.9 }),
      ),
    ),
    modelled(
      { depth: 1, softness: 0.7 },
      ...plates.map((plate) => path(plate, vertical(['#d8ffb0', '#5fd08a', '#1f9a78']), seam)),
    ),
    path('M-45 17Q-8 32 31 17Q33 25 24 27Q-8 36 -38 27Q-46 24 -45 17Z', vertical(['#fff6b8', '#ffd04a', '#d98a12']), {
      stroke: '#8a4a00',
      strokeWidth: 0.8,
    }),
    friendlyEye(35, -8, 8.5, 1.5) +
      line('M32 7Q39 10 43 4', '#1a4a08', 2.2) +
      blush(29, 4, 4.5) +
      gleam(-16, -27, 10, -24, 0.55),
  );
};
