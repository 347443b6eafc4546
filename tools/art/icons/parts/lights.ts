import { times } from '../../core/geometry';
import { radial, vertical } from '../../core/paint';
import { box, ellipse, line, path } from '../../core/shapes';
import { flame, modelled } from './figure';
import { GILT } from './metal';

/** A lit paper lantern with its tassel, about 80 px wide. */
export const lantern = () => {
  const paper = radial(['#fffbd0', '#ffc83a', '#f0401a', '#b0101a'], { centre: [0.5, 0.6], radius: 0.65 });
  const ribs = [12, 26].map((width) =>
    ellipse(0, -2, width, 27, 'none', { stroke: '#8a0410', strokeOpacity: 0.6, strokeWidth: 1.8 }),
  );
  const tassel = times(5, (i) => line(`M${i * 3 - 6} 34L${i * 3.6 - 7} 46`, i % 2 ? '#ffcf4a' : '#e0201f', 2.6));
  return [
    line('M0 -46V-34', '#ffcf4a', 3),
    modelled({ depth: 3, softness: 2.4, shade: '#5a0008' }, ellipse(0, -2, 39, 27, paper), ...ribs),
    modelled({ depth: 1.6, softness: 1.1 }, box(-15, -36, 30, 9, 3, GILT), box(-15, 23, 30, 9, 3, GILT)),
    ...tassel,
    path('M-7 -6L0 -13L7 -6L0 1ZM-7 7L0 0L7 7L0 14Z', '#ffe9a0', { opacity: 0.9 }),
  ].join('');
};

/** A burning candle, its foot at 0, 0. */
export const candle = (width: number, height: number) =>
  box(-width / 2, -height, width, height, 2.5, vertical(['#ffffff', '#e8d4b0'])) +
  flame([0, 1 - height], 20, width + 3, -90, vertical(['#fffbe0', '#ffc23a', '#ff7a1a']), 0);
