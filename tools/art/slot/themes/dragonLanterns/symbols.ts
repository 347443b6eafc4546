import { fan, point, polar, polygon, times } from '../../../core/geometry';
import { shine } from '../../../core/light';
import { horizontal, radial, stop, vertical } from '../../../core/paint';
import { at, box, circle, ellipse, line, mirrored, path, turned, within } from '../../../core/shapes';
import { dragonLanterns } from '../../../icons/games/dragonLanterns';
import { gleam, modelled, petal } from '../../../icons/parts/figure';
import { lantern } from '../../../icons/parts/lights';
import { GILT } from '../../../icons/parts/metal';
import { banner, blush, figureOf, friendlyEye, seated } from '../../symbol';

const blossom = (size: number, fill: string) =>
  times(5, (i) => petal([0, 0], size, size * 0.85, i * 72 - 90, fill, { stroke: '#c8307a', strokeWidth: 0.6 })).join(
    '',
  ) + circle(0, 0, size * 0.26, '#ffd83a');

export const wild = () =>
  figureOf(dragonLanterns, { lift: 6 }) +
  banner('WILD', { fill: vertical(['#fffde0', '#ffe15a', '#ff9d0a']), outline: '#7a0410', side: '#35000a' });

/** The festival drum with its two sticks. */
export const bonus = () => {
  const barrel = 'M-38 -16C-44 0 -44 16 -36 32Q0 46 36 32C44 16 44 0 38 -16Z';
  const stick = turned(-38, box(-3, -46, 6, 40, 3, vertical(['#ffe0a0', '#c8742a'])) + circle(0, -46, 7, '#fff6e0'));
  const stud = (x: number) => circle(x, 24 - Math.abs(x) * 0.1, 3, GILT, { stroke: '#7a2a00', strokeWidth: 0.8 });
  return (
    seated(
      mirrored(at(-16, -8, stick)),
      modelled(
        { depth: 3, softness: 2.4, shade: '#4a0008' },
        path(barrel, horizontal(['#a80a14', '#ff4a3a', '#e01a1f', '#8a0410'])),
      ),
      [-30, -15, 0, 15, 30].map(stud).join(''),
      modelled({ depth: 2, softness: 1.5 }, ellipse(0, -16, 39, 15, GILT)),
      ellipse(0, -17, 33, 11.5, radial(['#fffdf0', '#ffe9c0', '#e8b878'])),
      ellipse(0, -17, 13, 4.6, '#d8141f') + ellipse(0, -17, 7, 2.5, '#ffcf4a'),
    ) + banner('BONUS', { fill: vertical(['#ffffff', '#ffe9a0', '#ffb01f']), outline: '#7a0410', side: '#35000a' })
  );
};

export const redPanda = () => {
  const ear =
    modelled(
      { depth: 2, softness: 1.5 },
      path('M16 -30C20 -46 36 -48 42 -42C44 -30 40 -18 32 -12Z', vertical(['#ffffff', '#ffd8b8'])),
    ) + path('M24 -30C27 -38 34 -40 38 -37C38 -30 36 -24 31 -20Z', '#6a1a0a');
  const head = 'M0 -36C28 -36 44 -16 46 6C47 24 28 38 0 38C-28 38 -47 24 -46 6C-44 -16 -28 -36 0 -36Z';
  const fur = radial(['#ffb070', '#f0642a', '#c8380f', '#8a1f08'], { centre: [0.5, 0.2], radius: 0.9 });
  const cheek =
    path('M18 4C30 -4 42 4 44 14C40 26 28 34 18 34C12 24 12 12 18 4Z', '#fff6ea') +
    path('M10 -24Q20 -32 28 -22Q20 -16 10 -18Z', '#fff6ea') +
    path('M22 -6Q30 12 22 30Q16 14 18 -4Z', '#a82a0a');
  return seated(
    mirrored(ear),
    modelled({ depth: 4, softness: 3, shade: '#5a1004' }, path(head, fur)),
    mirrored(cheek),
    modelled({ depth: 2, softness: 1.5 }, ellipse(0, 20, 15, 12, vertical(['#ffffff', '#ffe6d0']))),
    mirrored(friendlyEye(15, -2, 9.5, -1) + blush(32, 16, 6)),
    path('M0 11C7 10 9 14 6 17C4 20 2 21 0 21C-2 21 -4 20 -6 17C-9 14 -7 10 0 11Z', '#2a0a0a'),
    line('M0 21V25M0 25Q-6 31 -10 26M0 25Q6 31 10 26', '#2a0a0a', 2) + gleam(-10, -28, 9, -12, 0.5),
  );
};

export const glowingLantern = () => shine(0, 0, 50, '#ffb03a', 0.5) + seated(lantern());

export const foldingFan = () => {
  const edge = times(11, (i) => polar(64, i * 15 - 165));
  const cloth = polygon([point(0, 0), ...edge]);
  const silk = radial(['#ffffff', stop(0.55, '#ffe0ee'), '#ff6ab0'], { centre: [0.5, 1], radius: 1 });
  const sticks = times(11, (i) => turned(i * 15 - 165, box(0, -1.6, 62, 3.2, 1.6, i % 2 ? '#c8742a' : '#8a3a10')));
  return at(
    0,
    24,
    seated(
      ...sticks,
      modelled({ depth: 2, softness: 1.5, shade: '#8a0a4a' }, path(cloth, silk)),
      within(cloth, path(fan(24, 64, 7, 0), '#c81a6a', { opacity: 0.16 })),
      at(-26, -32, blossom(11, '#f0246a')) + at(6, -44, blossom(12, '#f0246a')) + at(32, -26, blossom(9, '#f0246a')),
      modelled({ depth: 1.6, softness: 1.1 }, circle(0, 0, 9, GILT)),
      line('M0 6Q-4 12 0 18', '#e0201f', 3),
    ),
    { scale: 0.76 },
  );
};

export const teapot = () => {
  const jade = radial(['#e0fff0', '#5ae0a8', '#12a070', '#064a3a'], { centre: [0.42, 0.25], radius: 0.85 });
  const bodyShape = 'M-26 -14C-38 -2 -38 24 -22 34H20C36 24 36 -2 24 -14Q0 -22 -26 -14Z';
  return seated(
    line('M24 -6C46 -18 50 14 28 20', '#064a3a', 10) + line('M24 -6C46 -18 50 14 28 20', '#2ac08a', 6),
    modelled({ depth: 2.5, softness: 2 }, path('M-28 18C-40 14 -38 -4 -50 -10L-44 -17C-32 -12 -32 0 -24 2Z', jade)),
    modelled({ depth: 4, softness: 3, shade: '#02302a' }, path(bodyShape, jade)),
    modelled(
      { depth: 2, softness: 1.5 },
      path('M-24 -15C-18 -28 16 -28 22 -15Q0 -8 -24 -15Z', jade),
      circle(-1, -28, 6, GILT),
    ),
    line('M-32 16Q-2 26 31 16', '#ffcf4a', 3) + line('M-20 35Q0 38 18 35', '#ffcf4a', 3),
    at(2, 3, blossom(10, '#fff6d0')) + gleam(-20, -4, 8, -50, 0.8),
  );
};

export const blossomBranch = () => {
  const pink = vertical(['#fff0f6', '#ff9ac8']);
  return seated(line('M-14 10Q0 4 14 -10', '#6a2a14', 3.5), at(0, 2, blossom(12, pink)), at(13, -9, blossom(8, pink)));
};
