import { blur } from '../core/filters';
import { point, rounded } from '../core/geometry';
import { word } from '../core/lettering';
import { linearAt } from '../core/paint';
import { at, box, circle, line, path } from '../core/shapes';
import { edition } from '../editions';
import { METALS, OUTLINE, SHADOW, TONES, type ToneName } from '../tones';
import { HALF_CAPITAL, label } from './label';
import { enamel, gloss, polished } from './surface';

export interface PriceTagOptions {
  width: number;
  height: number;
  price: string;
  /** The old price, crossed out above the new one. */
  before?: string;
  tone?: ToneName;
}

/** A price on a hanging tag, from its upper left corner. */
export const priceTag = ({ width, height, price, before, tone = 'green' }: PriceTagOptions) => {
  const { ink } = TONES[tone];
  const nose = height / 2;
  const outline = (inset: number) => {
    const [right, foot] = [width - inset, height - inset];
    const corners = [point(nose, inset), point(right, inset), point(right, foot), point(nose, foot)];
    return rounded([...corners, point(inset * 1.2, height / 2)], [0, 5 - inset, 5 - inset, 0, 4]);
  };
  const metal = edition().metal;
  const rim = linearAt(METALS[metal].rim, [0, 0], [0, height]);
  const cord = 'M0 0C-4 -14 -16 -8 -13 -20';
  const eyelet =
    circle(0, 0, 4.6, polished(metal), { stroke: ink, strokeWidth: 0.8 }) +
    circle(0, 0, 2.3, '#15021f') +
    line(cord, '#5c2a00', 2.4) +
    line(cord, '#ffd35c', 1.2);
  const small = height * 0.22;
  const crossed = before
    ? at(0, height * 0.26 + small * HALF_CAPITAL, word(before, small, { fill: ink, weight: 700 })) +
      line(`M${-height * 0.44} ${height * 0.26 + 1}l${height * 0.88} -2`, ink, 1.3)
    : '';
  return (
    at(0, 3, path(outline(0), SHADOW, { opacity: 0.6, filter: blur(1.8) })) +
    path(outline(0), rim, { stroke: OUTLINE, strokeWidth: 1.6, strokeLinejoin: 'round' }) +
    path(outline(2.2), enamel(TONES[tone])) +
    box(nose + 1, 3.2, width - nose - 4.6, height * 0.42, 3.4, gloss()) +
    at(nose * 0.82, height / 2, eyelet) +
    at(width * 0.58, 0, crossed) +
    at(width * 0.58, height * (before ? 0.64 : 0.5), label(price, height * (before ? 0.42 : 0.46), { ink }))
  );
};
