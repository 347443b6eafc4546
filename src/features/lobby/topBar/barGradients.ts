import { generateRender } from '#/shared/editions';
import type { ColorStop } from '#/theme/themeStyles';

/** From top to bottom. */
const gradient = (...colors: string[]): ColorStop[] =>
  colors.map((color, at) => ({ color, offset: `${(100 * at) / Math.max(1, colors.length - 1)}%` }));

/** Dark, so that white numbers stand out. */
const grey = gradient('rgb(34, 36, 42)', 'rgb(84, 86, 94)');
/** Brighter than the navy top bar, against which a full bar would look empty. */
const blue = gradient('#3D9BFF', '#1259D8');

/** The track of the top bar's displays. */
export const barBackgroundGradientStops = generateRender({
  default: gradient('rgba(33, 30, 28, 1)', 'rgba(158, 136, 49, 1)'),
  tolve: grey,
  corvast: grey,
  dmu: gradient('#6C3627', '#2B1610'),
  plix: gradient('rgba(9, 1, 22, 1)', 'rgba(49, 33, 76, 1)'),
  vo: gradient('#02141c', '#2c4c58'),
  quilborne: gradient('#00325F', '#00325F'),
});

/** The fill of the XP bar. */
export const fillBarGradientStops = generateRender({
  default: gradient('#7560ae', '#662d91'),
  tolve: blue,
  corvast: blue,
  dmu: gradient('#F275F2', '#D946D7'),
  plix: gradient('rgb(202, 75, 255)'),
  vo: gradient('rgba(237, 28, 143, 1)', 'rgba(244, 134, 243, 1)', 'rgba(237, 28, 143, 1)'),
  quilborne: gradient('#FFD213', '#FF8500'),
});
