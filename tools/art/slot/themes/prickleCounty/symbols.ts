import { points, star, times } from '../../../core/geometry';
import { glint } from '../../../core/light';
import { horizontal, linearAt, radial, vertical } from '../../../core/paint';
import { at, box, circle, ellipse, line, mirrored, path, turned } from '../../../core/shapes';
import { prickleCounty } from '../../../icons/games/prickleCounty';
import { ball, gleam, modelled, tapered } from '../../../icons/parts/figure';
import { GILT, rivet, STEEL } from '../../../icons/parts/metal';
import { banner, blush, figureOf, friendlyEye, seated } from '../../symbol';

export const wild = () =>
  figureOf(prickleCounty, { lift: 2 }) +
  banner('WILD', { fill: vertical(['#fffbe8', '#ffd88a', '#f0842a']), outline: '#4a1410', side: '#1c0604' });

/** A mine cart full of nuggets. */
export const bonus = () => {
  const nugget = (x: number, y: number, size: number, turn: number) =>
    at(
      x,
      y,
      path('M-9 4L-10 -4L-2 -9L8 -5L10 3L2 8Z', ball('#fffbd0', '#ffc82a', '#b86a04'), {
        stroke: '#7a3a00',
        strokeWidth: 1.2,
        strokeLinejoin: 'round',
      }),
      { scale: size, turn },
    );
  const wheel = (x: number) => circle(x, 36, 11, STEEL) + circle(x, 36, 6, '#3a3048') + rivet(x, 36, 2.6);
  return (
    seated(
      nugget(-26, -14, 1, 10) +
        nugget(26, -14, 1.05, -14) +
        nugget(-10, -24, 1.15, 30) +
        nugget(10, -23, 1.1, -8) +
        nugget(0, -10, 1.3, 4) +
        nugget(-18, -6, 0.9, 50) +
        nugget(19, -5, 0.9, 20),
      modelled({ depth: 2, softness: 1.5 }, wheel(-20) + wheel(20)),
      modelled({ depth: 3, softness: 2.4 }, path('M-42 -8H42L32 30H-32Z', vertical(['#e0a05a', '#a8602a', '#6a3414']))),
      line('M-39 4H39M-36 17H36', '#5a2a10', 2),
      modelled(
        { depth: 2, softness: 1.5 },
        box(-46, -12, 92, 8, 3, STEEL),
        box(-26, -8, 7, 38, 1, STEEL),
        box(19, -8, 7, 38, 1, STEEL),
      ),
    ) +
    at(8, -30, glint(9)) +
    banner('BONUS', { fill: vertical(['#ffffff', '#c8fff0', '#3ad0c0']), outline: '#4a1410', side: '#1c0604' })
  );
};

/** A longhorn calf with a neckerchief. */
export const calf = () => {
  const horn = tapered(points('14,-24 30,-24 42,-30 48,-44'), [7, 6.5, 5, 1.5]).outline;
  const hide = radial(['#f0a868', '#c06a34', '#8a3f1a', '#5a240c'], { centre: [0.45, 0.2], radius: 0.9 });
  const ear =
    path('M24 -12C36 -16 48 -10 50 0C40 6 28 4 22 0Z', hide) +
    path('M30 -8C38 -10 44 -6 45 -2C38 2 32 0 28 -2Z', '#ffb8a0');
  return seated(
    modelled(
      { depth: 2, softness: 1.5, shade: '#6a3a10' },
      mirrored(path(horn, linearAt(['#fffdf0', '#f0d8a8', '#8a6a4a'], [14, 0], [48, -40]))),
    ),
    modelled({ depth: 2, softness: 1.5 }, mirrored(ear)),
    modelled(
      { depth: 2.5, softness: 2 },
      path('M-26 28Q0 38 26 28L30 36Q12 48 0 48Q-12 48 -30 36Z', vertical(['#ff5a4a', '#b00a1a'])),
    ),
    modelled(
      { depth: 4, softness: 3, shade: '#3a1004' },
      path('M0 -32C20 -32 30 -18 28 0C26 18 22 36 0 36C-22 36 -26 18 -28 0C-30 -18 -20 -32 0 -32Z', hide),
    ),
    path('M0 -32C8 -32 10 -24 8 -10C6 2 4 6 0 6C-4 6 -6 2 -8 -10C-10 -24 -8 -32 0 -32Z', '#fff0dc'),
    mirrored(friendlyEye(15, -6, 8.5, -1) + blush(20, 8, 5)),
    modelled({ depth: 3, softness: 2.4, shade: '#a04a3a' }, ellipse(0, 22, 22, 14, vertical(['#ffd8c8', '#f0a890']))),
    mirrored(ellipse(8, 19, 3.4, 2.6, '#6a2a20')),
    line('M-9 28Q0 33 9 28', '#6a2a20', 2.2) + line('M-5 -32Q-2 -40 4 -38M2 -32Q6 -38 12 -36', '#8a3f1a', 4),
  );
};

export const boot = () => {
  const leather = horizontal(['#a8501a', '#f09a4a', '#c8662a', '#7a3010']);
  const outline = 'M-20 -42Q-2 -34 14 -42L12 -4C14 8 44 8 46 24V32H8L4 26L-6 32H-22C-22 14 -14 4 -16 -10Z';
  const spur = at(
    -32,
    14,
    turned(10, path(star(8, 11, 6), GILT, { stroke: '#7a4400', strokeWidth: 1 })) + circle(0, 0, 2.6, '#7a4400'),
  );
  return seated(
    line('M-20 14H-30', '#d8921a', 4) + spur,
    modelled({ depth: 3.5, softness: 2.8, shade: '#4a1804' }, path(outline, leather)),
    path('M6 32H46V38H8L4 32L-6 40H-22V32Z', '#3a1408'),
    line('M-14 -30Q-2 -22 10 -30M-12 -18Q-2 -10 8 -18', '#ffe0a0', 2.4),
    path(star(5, 8, 3.6), '#ffe0a0', { transform: 'translate(-2 0)' }),
    line('M16 12Q34 12 38 22', '#ffe0a0', 2, { strokeDasharray: '4 3.5' }),
    gleam(-12, -34, 6, 10, 0.5),
  );
};

export const snake = () => {
  const coil = (y: number, width: number) =>
    ellipse(0, y, width, 11, linearAt(['#f4e08a', '#c8a03a', '#7a5a1a'], [0, y - 11], [0, y + 11]));
  const diamonds = (y: number, reach: number) =>
    times(5, (i) => path(`M${(i - 2) * reach} ${y - 5}l6 5l-6 5l-6 -5Z`, '#8a3a1a')).join('');
  const neck = 'M2 8C-18 2 -16 -16 0 -20C10 -22 12 -26 8 -30';
  return seated(
    line('M34 28Q46 20 44 4', '#c8a03a', 7) +
      times(3, (i) => ellipse(44, 0 - i * 6, 5.5 - i, 3.6, '#ffe9b0', { stroke: '#7a5a1a', strokeWidth: 1 })).join(''),
    modelled({ depth: 2.5, softness: 2, shade: '#3a2404' }, coil(30, 38)) + diamonds(30, 14),
    modelled({ depth: 2.5, softness: 2, shade: '#3a2404' }, coil(16, 29)) + diamonds(16, 11),
    line(neck, '#7a5a1a', 15) + line(neck, '#e8cc6a', 11),
    modelled(
      { depth: 3, softness: 2.4, shade: '#5a3a0a' },
      path(
        'M-20 -30C-20 -44 -6 -48 4 -48C16 -48 28 -42 28 -30C28 -20 18 -14 4 -14C-10 -14 -20 -20 -20 -30Z',
        radial(['#fff6b8', '#e8c85a', '#b08a2a'], { centre: [0.45, 0.2], radius: 0.9 }),
      ),
    ),
    friendlyEye(-7, -33, 8, 1) + friendlyEye(14, -33, 8, 1),
    line('M-6 -20Q4 -15 14 -20', '#6a3a0a', 2.2) + line('M8 -17V-8M8 -8L4 -4M8 -8L12 -4', '#e0203a', 2.4),
  );
};

export const horseshoe = () => {
  const bow = 'M-20 36C-44 0 -24 -34 0 -34C24 -34 44 0 20 36';
  return seated(
    modelled(
      { depth: 3, softness: 2.2, light: 0.95, shade: '#2a3050' },
      line(bow, linearAt(['#ffffff', '#b8c4dc', '#6a7898'], [0, -40], [0, 40]), 17),
    ),
    line(bow, '#4a5470', 3, { strokeDasharray: '.1 13' }),
    modelled(
      { depth: 1.6, softness: 1.1 },
      at(0, 6, path(star(5, 17, 8), GILT, { stroke: '#7a4400', strokeWidth: 1.2, strokeLinejoin: 'round' })),
    ),
    gleam(-18, -22, 8, -46, 0.85),
  );
};

export const badge = () =>
  seated(
    modelled(
      { depth: 1.6, softness: 1.1 },
      path(star(5, 17, 8), GILT, { stroke: '#7a4400', strokeWidth: 1, strokeLinejoin: 'round' }),
      ...times(5, (i) => turned(i * 72, circle(0, -17, 3, '#ffe27a'))),
    ),
  );
