import { diagonal, stop, vertical } from '../core/paint';
import { circle, path, scaled } from '../core/shapes';
import { GOLD } from '../tones';
import { item, polished } from './item';

const FEATHER_EDGE = { stroke: '#063466', strokeWidth: 1.2, strokeLinejoin: 'round' } as const;
const REFLECTION =
  'M-16.6-5.5C-13-15.2-5.5-19.6 3-19.6C11.5-19.6 19-15.2 22.6-5.5C16-9.5 10-10.6 3-10.6C-4-10.6-10-9.5-16.6-5.5Z';

const arrow = () =>
  path('M3 4L-14-7.5Q-17-6-16.6-2.4Z', '#3a0510', { opacity: 0.38 }) +
  path('M4 4L-18.6-22.4L-22.4-18.6Z', diagonal(['#b96c05', '#ffc93c', '#fff6c4']), {
    stroke: '#4a1a00',
    strokeWidth: 1.4,
    strokeLinejoin: 'round',
  }) +
  path('M-13-13L-14.6-24L-25-33.4L-25.4-25.4Z', vertical(['#c8f4ff', '#2a9af0']), FEATHER_EDGE) +
  path('M-13-13L-24-14.6L-33.4-25L-25.4-25.4Z', vertical(['#45b0ff', '#0c54b4']), FEATHER_EDGE);

/** An arrow in the middle of its target: missions. */
export const target = () => {
  const red = vertical([stop(0, '#ff7a5c'), stop(0.5, '#e32a20'), stop(1, '#a30a14')]);
  const drawing =
    circle(3, 3, 25.5, polished(GOLD)) +
    circle(3, 3, 22.6, red) +
    circle(3, 3, 17.2, vertical(['#ffffff', '#d8cbe8'])) +
    circle(3, 3, 11.8, vertical(['#ff6a4e', '#b50f16'])) +
    circle(3, 3, 6.2, polished(GOLD)) +
    path(REFLECTION, '#ffffff', { opacity: 0.35 }) +
    arrow();
  return item(scaled(3.1, drawing));
};
