// The theatre: a singer, a pianist and a band on one stage.
import { times } from '../../core/geometry';
import { lamps, shine } from '../../core/light';
import { fading, stop, vertical } from '../../core/paint';
import { at, box, circle, ellipse, line, mirrored, path } from '../../core/shapes';
import { band, drape, HOURS, type Scene } from './settings';

const INK = '#14061c';

// The performers stand on 0, 0.
const singer = () =>
  line('M24 0V-78L14 -86', INK, 1.8) +
  line('M-8 -74L-24 -88L-30 -108M8 -74L18 -66L16 -82', INK, 4.4) +
  ellipse(-2, -89, 9, 11, INK) +
  path('M-9 -78H9L6 -58Q14 -44 9 -26Q14 -8 24 0H-28Q-12 -10 -9 -28Q-14 -44 -6 -58Z', vertical(['#ff4060', '#8c0424'])) +
  lamps({ count: 16, colours: ['#ffffff'], area: [-8, -70, 8, -4], radius: [0.5, 1.1], opacity: 1 });

const pianist = () =>
  path('M-22 -46H62Q70 -44 68 -30H-30V-38H-22Z', INK) +
  path('M-16 -46L58 -90L62 -86L-4 -46Z', INK) +
  line('M46 -78V-46M-18 -30V0M58 -30V0M-62 -22H-44M-60 -22V0', INK, 3.4) +
  line('M-30 -39H-20', '#ffffff', 2) +
  circle(-48, -68, 7, INK) +
  line('M-51 -56L-54 -29', INK, 12) +
  line('M-50 -54L-42 -42H-30M-52 -27H-37L-34 -2', INK, 5.4);

const guitarist = () =>
  circle(0, -80, 7.4, INK) +
  line('M0 -66V-42', INK, 15) +
  line('M-3 -42L-12 0M3 -42L11 -22L10 0M-7 -68L-15 -52L-5 -46M7 -68L17 -54L23 -60', INK, 6) +
  line('M-4 -44L32 -66', '#ffd890', 2.6) +
  at(-6, -43, ellipse(0, 0, 12, 8.4, '#f08c1c'), { turn: -30 });

const audience = () =>
  times(9, (i) => {
    const [x, y] = [i * 36 + 4, 268 + (i % 2) * 9];
    const arm = i % 3 === 1 ? line(`M${x + 14} ${y + 18}l9 -36`, INK, 5) : '';
    return circle(x, y - 1, 11, '#b8607c') + circle(x, y, 11, INK) + ellipse(x, y + 30, 22, 21, INK) + arm;
  }).join('');

const theatre =
  (performers: () => string): Scene =>
  (hour) => {
    const light = { day: '#70e8ff', dusk: '#ffd070', night: '#ff90e0' }[hour];
    const cone = vertical([stop(0, '#ffffff', 0.7), stop(1, light, 0.12)]);
    const bulbs = (radius: number) =>
      times(19, (i) => at(150, 214, circle(0, -radius, 2.2, '#fff6d0'), { turn: i * 10 - 90 })).join('');
    return (
      band(0, 216, HOURS[hour].sky) +
      circle(150, 176, 116, fading(light, 0.95)) +
      bulbs(104) +
      bulbs(128) +
      band(212, 246, ['#c88848', '#5c2c14']) +
      mirrored(path('M66 10H76L190 226H104Z', cone), 150) +
      ellipse(150, 226, 84, 12, fading('#ffffff', 0.9)) +
      at(150, 228, performers()) +
      mirrored(drape(0, 44, 244, ['#54041c', '#d81c3c']), 150) +
      times(5, (i) =>
        ellipse(30 + i * 60, 4, 38, 30, vertical(['#54041c', '#c81838']), { stroke: '#f0c060', strokeWidth: 2.4 }),
      ).join('') +
      box(0, 244, 300, 56, 0, '#3c0c24') +
      times(9, (i) => shine(22 + i * 32, 244, 14, '#ffd070') + circle(22 + i * 32, 244, 2.4, '#ffffff')).join('') +
      audience()
    );
  };

export const singerOnStage = theatre(() => at(0, 0, singer(), { scale: 1.2 }));
export const pianoOnStage = theatre(() => at(0, 0, pianist(), { scale: 1.15 }));
export const bandOnStage = theatre(
  () => at(-58, -4, guitarist()) + singer() + at(58, -4, guitarist(), { scale: 0.95 }),
);
