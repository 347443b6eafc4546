import { glint, shine } from '../../../core/light';
import { radial, vertical } from '../../../core/paint';
import { at, box, circle, ellipse, line, mirrored, path, turned, within } from '../../../core/shapes';
import { wispManor } from '../../../icons/games/wispManor';
import { eye, gleam, modelled } from '../../../icons/parts/figure';
import { GILT } from '../../../icons/parts/metal';
import { banner, blush, figureOf, friendlyEye, grin, seated } from '../../symbol';

export const wild = () =>
  figureOf(wispManor, { lift: 2 }) +
  banner('WILD', { fill: vertical(['#ffffff', '#e8ffb0', '#9af03a']), outline: '#2a1268', side: '#0e042c' });

/** An open book of spells. */
export const bonus = () => {
  const cover = 'M0 -14C-16 -26 -36 -26 -46 -20V24C-34 18 -16 18 0 30C16 18 34 18 46 24V-20C36 -26 16 -26 0 -14Z';
  const page = 'M0 -16C12 -28 30 -28 41 -24V16C30 12 12 14 0 24Z';
  const lines = 'M8 -12Q20 -20 34 -18M8 -3Q20 -11 34 -9M8 6Q20 -2 34 0';
  return (
    shine(0, -22, 52, '#b0ff5a', 0.7) +
    seated(
      modelled({ depth: 2.5, softness: 2 }, path(cover, vertical(['#b85af0', '#6a1ac0', '#3a0a7a']))),
      modelled(
        { depth: 2, softness: 1.5, shade: '#a86a2a' },
        mirrored(path(page, vertical(['#fffef0', '#ffeec0', '#e0b878']))),
      ),
      mirrored(line(lines, '#8a5a2a', 2, { opacity: 0.7 })),
      line('M0 -15V26', '#a8743a', 2),
    ) +
    at(-12, -34, glint(8, '#d8ff7a')) +
    at(14, -42, glint(11, '#d8ff7a')) +
    at(2, -28, glint(6)) +
    banner('BONUS', { fill: vertical(['#ffffff', '#f0d0ff', '#c06aff']), outline: '#2a1268', side: '#0e042c' })
  );
};

export const cat = () => {
  const coat = radial(['#8a7ac8', '#4a3a8a', '#241a54', '#120a30'], { centre: [0.45, 0.2], radius: 0.9 });
  const head =
    'M0 -30C10 -30 18 -28 24 -24L40 -44C46 -26 46 -12 45 2C44 24 26 38 0 38C-26 38 -44 24 -45 2' +
    'C-46 -12 -46 -26 -40 -44L-24 -24C-18 -28 -10 -30 0 -30Z';
  const innerEar = path('M28 -22L38 -34C41 -24 41 -18 40 -12Z', '#ff8ab8');
  return seated(
    modelled({ depth: 4, softness: 3, light: 0.6, shade: '#06021c' }, path(head, coat)),
    mirrored(
      innerEar + eye(18, 0, 13, { iris: ['#f0ff5a', '#8ae01a', '#2a7a0a'], look: -1, slit: true }) + blush(32, 18, 6),
    ),
    path('M-5 13H5L0 19Z', '#ff7aa8', { stroke: '#ff7aa8', strokeWidth: 2, strokeLinejoin: 'round' }),
    line('M0 20V23M0 23Q-6 29 -11 24M0 23Q6 29 11 24', '#f0e8ff', 2),
    line('M28 18L48 14M28 22L48 25M-28 18L-48 14M-28 22L-48 25', '#d8ccff', 1.6),
    gleam(-12, -20, 9, -12, 0.4),
  );
};

export const pumpkin = () => {
  const rind = radial(['#ffd87a', '#ff8a1a', '#e0560a', '#9a2a04'], { centre: [0.45, 0.2], radius: 0.9 });
  const lobe = (x: number, width: number) => ellipse(x, 6, width, 32, rind);
  const glow = radial(['#fffbd0', '#ffe03a', '#ffa01a'], { radius: 0.7 });
  const mouth = 'M-27 14Q0 22 27 14Q22 34 0 35Q-22 34 -27 14Z';
  return seated(
    line('M0 -24Q2 -36 12 -42', '#2a5a14', 10) + line('M1 -26Q3 -35 11 -40', '#8ad03a', 4),
    modelled(
      { depth: 4, softness: 3, shade: '#6a1a04' },
      lobe(-26, 20),
      lobe(26, 20),
      lobe(-13, 20),
      lobe(13, 20),
      lobe(0, 16),
    ),
    mirrored(
      path('M8 -2L26 -8L24 8Q14 10 8 -2Z', glow, { stroke: '#5a1a04', strokeWidth: 2, strokeLinejoin: 'round' }),
    ),
    path('M0 4L5 12H-5Z', glow, { stroke: '#5a1a04', strokeWidth: 1.6, strokeLinejoin: 'round' }),
    path(mouth, glow, { stroke: '#5a1a04', strokeWidth: 2, strokeLinejoin: 'round' }),
    within(mouth, box(-14, 12, 9, 9, 1, '#d85a0a') + box(5, 12, 9, 9, 1, '#d85a0a') + box(-4, 28, 9, 9, 1, '#d85a0a')),
    gleam(-22, -16, 8, -50, 0.55),
  );
};

export const bat = () => {
  const wing = 'M10 -4C20 -26 36 -32 50 -28C46 -20 48 -8 50 4C42 -2 36 0 34 8C28 2 22 4 20 14C16 10 12 10 8 12Z';
  const skin = vertical(['#c88aff', '#7a3ad8', '#3a1080']);
  const fluff = radial(['#e0b0ff', '#a05af0', '#5a1ab0'], { centre: [0.45, 0.25], radius: 0.85 });
  const ear =
    path('M6 -20L18 -38C24 -28 24 -18 20 -10Z', fluff) + path('M12 -20L18 -30C20 -24 20 -20 18 -14Z', '#ffb0d8');
  return seated(
    modelled({ depth: 2.5, softness: 2 }, mirrored(path(wing, skin))),
    mirrored(line('M12 0C22 -18 36 -24 48 -26M24 -10L34 6M18 -4L20 12', '#2a0a60', 1.8)),
    modelled({ depth: 2, softness: 1.5 }, mirrored(ear)),
    modelled({ depth: 4, softness: 3, shade: '#2a0460' }, circle(0, 4, 26, fluff)),
    mirrored(friendlyEye(10, 0, 8.5, -1) + blush(19, 11, 5)),
    grin(0, 12, 8, '#2a0450'),
    mirrored(path('M3 14L5.5 20L8 13Z', '#ffffff')),
    gleam(-10, -12, 8, -30, 0.5),
  );
};

export const potion = () => {
  const glass = 'M-8 -26V-12C-34 -2 -36 38 0 40C36 38 34 -2 8 -12V-26Z';
  const brew = vertical(['#e8ff8a', '#8af02a', '#1f9a3a', '#0a5a3a']);
  const bubbles = circle(-13, 7, 3.6, '#f4ffc0') + circle(15, 5, 3, '#f4ffc0') + circle(18, 14, 2.2, '#f4ffc0');
  return (
    shine(0, 8, 50, '#9aff4a', 0.55) +
    seated(
      path(glass, '#d8f0ff') + within(glass, path('M-40 0Q-20 -8 0 0T40 0V44H-40Z', brew) + bubbles),
      modelled(
        { depth: 3, softness: 2.4, shade: '#04402a' },
        path(glass, '#ffffff', { opacity: 0.12, stroke: '#ffffff', strokeWidth: 2 }),
      ),
      modelled(
        { depth: 2, softness: 1.5 },
        path('M-9 -40H9L7 -24H-7Z', vertical(['#e8a868', '#8a4a1f'])),
        box(-13, -28, 26, 7, 3, GILT),
      ),
      line('M-21 20C-23 10 -18 2 -12 -1', '#ffffff', 4.5, { opacity: 0.9 }),
      turned(
        8,
        box(-9, 10, 19, 17, 3, '#fff6d8') + path('M1 13L3 17L8 18L4 21L5 25L1 23L-3 25L-2 21L-6 18L-1 17Z', '#8a35d6'),
      ),
    )
  );
};
