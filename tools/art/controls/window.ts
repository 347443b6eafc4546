import { mix } from '../core/colour';
import { blur } from '../core/filters';
import { radial, stop, vertical } from '../core/paint';
import { at, circle, line } from '../core/shapes';
import { edition } from '../editions';
import { GOLD, METALS, OUTLINE, SHADOW, type ToneName } from '../tones';
import { plate } from './button';
import { GOLD_LETTERS, label } from './label';
import { ribbon } from './ribbon';
import { layers } from './surface';

const stud = () => {
  const seat = vertical([GOLD.white, GOLD.light, GOLD.base]);
  const stone = radial(['#ffd0f7', '#f04fd8', '#9a0f8a'], { centre: [0.4, 0.3], radius: 0.75 });
  return (
    circle(0, 0.5, 4.4, OUTLINE) +
    circle(0, 0, 3.9, seat) +
    circle(0, 0, 2.5, stone) +
    circle(-0.8, -0.9, 0.7, '#ffffff')
  );
};

/** Distance of the inner line from the edge, and the radius of its corners, which curve inwards. */
const INSET = 13.5;
const CURVE = 10;

const innerLine = (width: number, height: number) => {
  const [left, top, right, foot] = [INSET, INSET, width - INSET, height - INSET];
  const corner = (x: 1 | -1, y: 1 | -1) => `a${CURVE} ${CURVE} 0 0 0 ${x * CURVE} ${y * CURVE}`;
  return (
    `M${left + CURVE} ${top}H${right - CURVE}${corner(1, 1)}V${foot - CURVE}${corner(-1, 1)}` +
    `H${left + CURVE}${corner(-1, -1)}V${top + CURVE}${corner(1, -1)}Z`
  );
};

export interface WindowFrameOptions {
  width: number;
  height: number;
  /** Background colours, top and bottom. */
  ground?: readonly [string, string];
}

/** An empty window. All ornament is in the 40-unit corners, so it can be nine-sliced and stretched. */
export const windowFrame = ({ width, height, ground = edition().window }: WindowFrameOptions) => {
  const { layer } = layers(width, height, 26);
  const metal = vertical(METALS[edition().metal].frame);
  const [top, foot] = ground;
  const colours = vertical([stop(0, top, 0.9), stop(0.5, mix(top, foot, 0.7), 0.9), stop(1, foot, 0.9)]);
  const inner = innerLine(width, height);
  const corner = INSET + 2;
  return (
    at(0, 2, layer(6, SHADOW, { opacity: 0.7, filter: blur(2.4, 0.2) })) +
    layer(4.6, 'none', { stroke: OUTLINE, strokeWidth: 1.6 }) +
    layer(7, colours, { stroke: metal, strokeWidth: 3.4 }) +
    layer(6, 'none', { stroke: '#ffffff', strokeOpacity: 0.45, strokeWidth: 0.7 }) +
    layer(9.2, 'none', { stroke: OUTLINE, strokeWidth: 1.2, opacity: 0.8 }) +
    line(inner, OUTLINE, 2.6, { opacity: 0.6 }) +
    line(inner, metal, 1.3) +
    at(corner, corner, stud()) +
    at(width - corner, corner, stud()) +
    at(corner, height - corner, stud()) +
    at(width - corner, height - corner, stud())
  );
};

export interface TitlePlateOptions {
  width: number;
  height: number;
  label: string;
  tone?: ToneName;
  ribbonTone?: ToneName;
}

/** The title of a window: a plate with the ends of a ribbon behind it. */
export const titlePlate = ({ width, height, label: text, tone = 'purple', ribbonTone = 'pink' }: TitlePlateOptions) =>
  at(7, height * 0.1, ribbon({ width: width - 14, height: height * 0.8, tone: ribbonTone })) +
  plate({ width, height, radius: height * 0.36, tone }) +
  at(
    width / 2,
    height * 0.47,
    label(text, height * 0.5, { colours: GOLD_LETTERS, ink: '#2b0452', inkWidth: height * 0.13 }),
  );
