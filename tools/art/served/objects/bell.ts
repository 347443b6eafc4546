import { box, circle, line, path } from '../../core/shapes';
import { bead, embossed, item, polished, sheen } from '../../objects/item';
import { GOLD } from '../../tones';

/** A bell that rings. */
export const bell = () => {
  const body =
    'M-66 44Q-48 30 -46 -6C-44 -46 -24 -64 0 -64C24 -64 44 -46 46 -6Q48 30 66 44Q66 54 56 54H-56Q-66 54 -66 44Z';
  return item(
    line('M-82 -34Q-96 -8 -86 18M82 -34Q96 -8 86 18', '#ffffff', 6, { opacity: 0.8 }) +
      bead(0, -72, 10, GOLD) +
      circle(0, 62, 17, sheen(GOLD), { stroke: GOLD.dark, strokeWidth: 2 }) +
      path(body, polished(GOLD), { filter: embossed(GOLD, 3.4), stroke: GOLD.dark, strokeWidth: 2 }) +
      path('M-34 20C-36 -24 -22 -46 -6 -54C-18 -34 -20 -10 -18 20Z', '#ffffff', { opacity: 0.75 }) +
      box(-60, 34, 120, 7, 3.5, GOLD.dark, { opacity: 0.6 }),
  );
};
