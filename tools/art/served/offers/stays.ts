// The hotel: its front, a suite, the pool on the roof, and the spa.
import { times } from '../../core/geometry';
import { word } from '../../core/lettering';
import { beam, shine } from '../../core/light';
import { fading, horizontal, vertical } from '../../core/paint';
import { at, box, circle, ellipse, line, mirrored, path } from '../../core/shapes';
import { frond, rose } from '../../icons/parts/plants';
import { band, BRASS, candle, city, drape, garland, HOURS, type Scene, shadow } from './settings';
import { spa as stones } from './things';

const palm = (x: number, foot: number, height: number) =>
  line(`M${x} ${foot}q-4 ${-height / 2} 8 ${-height}`, '#4a2c1c', 5) +
  at(x + 8, foot - height, [-115, -75, -35, 5, 40, 80, 120].map((turn) => frond(44, turn, '#1f8a4a')).join(''));

const ripples = (top: number, bottom: number, colour: string) =>
  times(22, (i) =>
    ellipse((i * 83) % 300, top + ((i * 37) % (bottom - top)), 10 + (i % 4) * 6, 0.9, colour, { opacity: 0.55 }),
  ).join('');

export const hotelFront: Scene = (hour) => {
  const wing = (x: number, top: number, columns: number) =>
    box(x, top, columns * 13 + 7, 232 - top, 0, horizontal(['#f4dcb0', '#c89868'])) +
    box(x - 3, top - 4, columns * 13 + 13, 5, 1, vertical(BRASS)) +
    times(columns * Math.floor((200 - top) / 15), (i) =>
      box(
        x + 6 + (i % columns) * 13,
        top + 7 + Math.floor(i / columns) * 15,
        8,
        10,
        2,
        (i * 7) % 5 ? '#ffe9a0' : '#6a4468',
        {
          stroke: '#8a5a3c',
          strokeWidth: 0.8,
        },
      ),
    ).join('');
  return (
    city(hour, 232) +
    mirrored(wing(48, 122, 4), 150) +
    path('M122 66Q122 36 150 30Q178 36 178 66Z', horizontal(BRASS)) +
    line('M150 30V16', '#ffe9a8', 2) +
    wing(107, 68, 6) +
    shine(150, 220, 80, '#ffc860', 0.7) +
    box(132, 204, 36, 28, 0, '#fff6d0') +
    box(112, 190, 76, 16, 3, '#8a1030', { stroke: '#ffe9a8', strokeWidth: 1.2 }) +
    at(150, 202, word('HOTEL', 11, { fill: '#ffe9a8', inkWidth: 0 })) +
    band(232, 300, ['#2a7ab8', '#0a1c50']) +
    ellipse(150, 250, 80, 40, fading('#ffd070', 0.6)) +
    ripples(238, 298, '#ffe9c0') +
    mirrored(palm(36, 240, 74), 150)
  );
};

export const suite: Scene = (hour) => {
  const linen = vertical(['#ffffff', '#e4d4cc']);
  const side =
    drape(0, 44, 206, ['#7a4a1c', '#e8bc6c']) +
    line('M104 0V170', '#3a2418', 3) +
    box(30, 190, 40, 36, 2, vertical(['#7a4424', '#3c1c0c'])) +
    circle(50, 204, 1.8, '#ffe9a8') +
    line('M50 190V168', '#d9a23c', 3) +
    shine(50, 160, 50, '#ffc060', 0.8) +
    path('M40 146H60L67 172H33Z', vertical(['#fffbe8', '#ffd488']));
  return (
    city(hour, 170) +
    band(168, 208, ['#c8a078', '#8a6244']) +
    band(208, 300, ['#6a3a24', '#2c140c']) +
    ellipse(150, 272, 148, 34, '#b89068') +
    mirrored(side, 150) +
    path('M76 206V150Q76 136 92 136Q150 120 208 136Q224 136 224 150V206Z', vertical(['#1c7c88', '#0a3c4c']), {
      stroke: '#e8bc6c',
      strokeWidth: 2.4,
    }) +
    times(7, (i) => line(`M${96 + i * 18} 138V190`, '#06303c', 1, { opacity: 0.6 })).join('') +
    shadow(150, 282, 118, 0.7) +
    path('M80 192H220L254 246V274Q150 286 46 274V246Z', linen) +
    mirrored(box(88, 166, 58, 32, 11, linen, { stroke: '#c8b4ac', strokeWidth: 1 }), 150) +
    box(130, 178, 40, 25, 8, vertical(['#f4cc74', '#b8802c'])) +
    line('M70 210Q150 204 230 210', '#d4c0b8', 2) +
    path('M58 228H242L254 246H46Z', vertical(['#2494a0', '#14707c'])) +
    path('M46 246H254V266Q150 274 46 266Z', vertical(['#0e5864', '#083844'])) +
    line('M47 262Q150 270 253 262', '#e8bc6c', 1.6) +
    at(176, 228, rose(9))
  );
};

export const roofPool: Scene = (hour) => {
  const lounger =
    shadow(80, 284, 44) +
    line('M52 272V284M108 274V284', '#5a3418', 3) +
    line('M40 244L62 268H116', '#ffffff', 9) +
    line('M82 268H98', '#f0607c', 9.4);
  return (
    city(hour, 158) +
    band(156, 256, [HOURS[hour].sky[2]!, '#34d0dc', '#0878b0']) +
    line('M0 157H300', '#ffffff', 1.4) +
    ellipse(196, 180, 26, 30, fading('#fff6d0', 0.7)) +
    ripples(164, 252, '#ffffff') +
    ellipse(128, 208, 19, 7, 'none', { stroke: '#ff7ca8', strokeWidth: 8 }) +
    band(254, 300, ['#e0b078', '#8a5430']) +
    line('M0 254H300', '#fff6e4', 4) +
    mirrored(palm(22, 262, 160) + lounger, 150) +
    garland(26, 26)
  );
};

export const spaBath: Scene = (hour) => {
  const arch = (x: number) => `M${x} 176V78a38 38 0 0 1 76 0V176Z`;
  const arches = [22, 112, 202].map(arch).join('');
  const towel = (x: number, y: number) =>
    circle(x, y, 13, '#fffaf2', { stroke: '#d8c8b8', strokeWidth: 1 }) +
    line(`M${x} ${y}a3 3 0 1 1 4 3a7 7 0 1 1 3 -9`, '#c8b4a0', 1.2);
  return (
    band(0, 176, HOURS[hour].sky) +
    path('M0 150Q50 104 110 140T220 126T300 140V176H0Z', HOURS[hour].far) +
    [50, 150, 250].map((x) => at(x, 184, [-50, -18, 16, 48].map((turn) => frond(58, turn)).join(''))).join('') +
    path(`M0 0H300V178H0Z${arches}`, vertical(['#8a5c3c', '#ecc898']), { fillRule: 'evenodd' }) +
    line(arches, '#fff0d0', 2.4) +
    band(176, 250, ['#8cf0e0', '#0c8c9c']) +
    ripples(182, 246, '#ffffff') +
    [60, 104, 226].map((x, i) => at(x, 200 + (i % 2) * 16, rose(7))).join('') +
    beam([150, 60], 150, 90, 60, '#fff6d8', 0.25) +
    band(246, 300, ['#9a643c', '#3c2010']) +
    shadow(150, 282, 60) +
    at(150, 232, stones(), { scale: 0.6 }) +
    towel(52, 274) +
    towel(78, 274) +
    towel(65, 252) +
    at(230, 282, candle(30, 17)) +
    at(252, 286, candle(18, 17))
  );
};
