import { mix } from '../core/colour';
import { times } from '../core/geometry';
import { vignette } from '../core/light';
import { horizontal, stop, vertical } from '../core/paint';
import { box, mirrored, stroke } from '../core/shapes';
import { edition } from '../editions';
import { FLOOR, floor, light } from './lobby';
import { bulbs, HEIGHT, MIDDLE, WIDTH } from './stage';
import { swags } from './swags';
import { curtain } from './velvet';

const FOLD = 36;

/** Behind the events: a stage with a pleated backdrop, arches of bulbs and footlights. */
export const showStage = () => {
  const { room } = edition();
  const { wall, metal, cloth, bulb } = room;
  const [pale, middle, dark, deep] = wall;
  const pleat = horizontal([deep, middle, mix(middle, pale, 0.25), dark]);
  const arch = (reach: number) => {
    const outline = `M${MIDDLE - reach} ${FLOOR}A${reach} ${reach * 0.72} 0 0 1 ${MIDDLE + reach} ${FLOOR}`;
    return stroke(outline, metal.ink, 11) + stroke(outline, metal.base, 8) + bulbs(outline, 19, 4.6, bulb, metal.dark);
  };
  const back =
    times(Math.ceil(WIDTH / FOLD), (i) => box(i * FOLD, 0, FOLD + 0.5, FLOOR, 0, pleat)).join('') +
    box(0, 0, WIDTH, FLOOR, 0, vertical([stop(0, deep, 0.85), stop(1, deep, 0.15)])) +
    [340, 250, 160].map(arch).join('');
  return (
    back +
    floor(room, back) +
    light(room) +
    mirrored(curtain(cloth, metal), MIDDLE) +
    swags(cloth, metal) +
    bulbs(`M0 ${HEIGHT - 8}H${WIDTH}`, 34, 6, bulb, metal.dark) +
    vignette(WIDTH, HEIGHT, '#05000a', 0.5, 0.4)
  );
};
