// The logos of the social sign-in services, 24 units high, centred on 0, 0.
import { polar, xy } from '../core/geometry';
import { word } from '../core/lettering';
import { at, circle, path, stroke } from '../core/shapes';

const arc = (from: number, to: number) => `M${xy(polar(8.4, from))}A8.4 8.4 0 0 1 ${xy(polar(8.4, to))}`;

const APPLE =
  'M0 -4.6C2 -6.4 7.6 -7 9.4 -2.6C5 .2 6 6 10.2 7.6C8.4 12 5.6 14.6 2.8 13.2C1 12.4 -.8 12.4 -2.6 13.2' +
  'C-6.6 14.8 -11.4 6.4 -10.2 .6C-9.2 -5.4 -3.4 -7 0 -4.6ZM.4 -6.4C.2 -9.8 2.8 -12.4 5.6 -12.6C6 -9.4 3.4 -6.6 .4 -6.4Z';

export const PROVIDERS = {
  facebook: () => circle(0, 0, 12, '#ffffff') + at(1.2, 10.6, word('f', 25, { fill: '#1767dc', weight: 800 })),
  google: () =>
    stroke(arc(-150, -42), '#ea4335', 4.6) +
    stroke(arc(152, 212), '#fbbc05', 4.6) +
    stroke(arc(48, 154), '#34a853', 4.6) +
    stroke(arc(0, 50), '#4285f4', 4.6) +
    stroke('M.6 0H10.7', '#4285f4', 4.6),
  apple: () => at(0, -0.6, path(APPLE, '#ffffff'), { scale: 0.9 }),
  mail: () =>
    path('M-11 -8H11V8H-11Z', '#ffffff') + stroke('M-11 -7L0 2.4L11 -7', '#b01aa6', 2.4, { strokeLinejoin: 'round' }),
};
export type Provider = keyof typeof PROVIDERS;
