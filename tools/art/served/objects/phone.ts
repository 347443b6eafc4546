import { vertical } from '../../core/paint';
import { at, box, path } from '../../core/shapes';
import { houseMark } from '../../objects/houseMark';
import { item } from '../../objects/item';
import { edition } from '../../editions';

/** A phone with the casino's emblem on its screen. */
export const phone = () => {
  const { enamel } = edition();
  return item(
    box(-52, -94, 104, 188, 20, vertical(['#6a6480', '#2a2638', '#14121e'])) +
      box(-45, -84, 90, 168, 12, vertical([enamel.light, enamel.base, enamel.dark])) +
      path('M-45 -84H14L-26 84H-45Z', '#ffffff', { opacity: 0.16 }) +
      at(0, -6, houseMark(), { scale: 0.74 }) +
      box(-14, -80, 28, 5, 2.5, '#14121e') +
      box(-18, 72, 36, 4, 2, '#ffffff', { opacity: 0.8 }),
  );
};
