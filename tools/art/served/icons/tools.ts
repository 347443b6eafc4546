// Tools, upright and about 180 units long, centred on 0, 0.
import { linearAt, vertical } from '../../core/paint';
import { circle, line, path } from '../../core/shapes';
import { modelled } from '../../icons/parts/figure';
import { STEEL } from '../../icons/parts/metal';

export const spanner = () =>
  modelled(
    { depth: 3, softness: 2, light: 0.9 },
    path(
      'M-9 84V-34C-24 -42 -30 -62 -22 -80L-9 -62H9L22 -80C30 -62 24 -42 9 -34V84Q0 96 -9 84Z',
      linearAt(['#ffffff', '#b8c6dc', '#5c6a88'], [-24, 0], [24, 0]),
    ),
    circle(0, 78, 4, '#3a445c'),
  );

export const screwdriver = () =>
  modelled(
    { depth: 3, softness: 2, light: 0.9 },
    path('M-5 -84H5L4 -60V10H-4V-60Z', STEEL),
    path('M-8 8H8L12 20Q15 50 11 82Q0 94 -11 82Q-15 50 -12 20Z', vertical(['#ff9a8a', '#e8302a', '#8a0a14'])),
    line('M-5 26V78M5 26V78', '#ffc4b8', 2.4, { opacity: 0.8 }),
  );
