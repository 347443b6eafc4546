// What stands around an event's card: the podium below it, and the ribbons that mark it.
import { label } from '../../controls/label';
import { cornerRibbon, ribbon } from '../../controls/ribbon';
import { mix } from '../../core/colour';
import { blur, filter } from '../../core/filters';
import { times } from '../../core/geometry';
import { fading, horizontal, linearAt, radial, stop, vertical } from '../../core/paint';
import type { Picture, Pictures } from '../../core/picture';
import { at, circle, ellipse, feathered, group, line, path } from '../../core/shapes';
import { crown } from '../../objects/crown';
import { star } from '../../objects/star';
import { GOLD, OUTLINE, TONES } from '../../tones';
import { LOOKS } from './eventLooks';

const SCALE = 3;

const podium = (lit: boolean): Picture => ({
  width: 170,
  height: 50,
  scale: SCALE,
  draw: () => {
    const { upper, middle, dark, ink } = LOOKS[lit ? 'purple' : 'grey'];
    const rim = lit ? GOLD : undefined;
    const side = horizontal([ink, middle, upper, middle, ink]);
    const edge = rim ? vertical([rim.white, rim.light, rim.dark]) : vertical(['#e0dce8', '#8a8598', '#4a4658']);
    const step = (half: number, y: number, height: number) =>
      path(`M${85 - half} ${y}V${y + height}A${half} ${half * 0.13} 0 0 0 ${85 + half} ${y + height}V${y}Z`, side, {
        stroke: OUTLINE,
        strokeWidth: 1.4,
      }) +
      ellipse(85, y, half, half * 0.13, edge, { stroke: OUTLINE, strokeWidth: 1.2 }) +
      ellipse(
        85,
        y - 0.4,
        half - 3.4,
        half * 0.13 - 1.8,
        radial([mix(upper, '#ffffff', lit ? 0.45 : 0.1), middle, dark]),
      );
    const bulbs = lit
      ? times(9, (i) => {
          const x = 85 + (i - 4) * 17;
          return (
            circle(x, 37 - ((i - 4) / 4) ** 2 * 5, 3.6, fading('#fff0a0', 0.95)) +
            circle(x, 37 - ((i - 4) / 4) ** 2 * 5, 1.5, '#ffffff')
          );
        }).join('')
      : '';
    return (
      ellipse(85, 42, 82, 7, '#000000', { opacity: 0.5, filter: blur(2.4, 0.4) }) +
      step(80, 24, 12) +
      step(64, 12, 9) +
      bulbs
    );
  },
});

const podiumLight: Picture = {
  width: 170,
  height: 70,
  scale: 1.5,
  draw: () =>
    feathered(
      170,
      78,
      12,
      path('M26 64L10 0H160L144 64Z', vertical([stop(0, '#ffe9a0', 0), stop(1, '#ffe9a0', 0.7)])),
    ) + ellipse(85, 60, 66, 8, fading('#ffffff', 0.95)),
};

/** Takes the colour out of a piece that belongs to a finished event. */
const faded = (drawing: string) =>
  group(drawing, {
    filter: filter(
      '<feColorMatrix type="saturate" values=".12"/><feColorMatrix values=".62 0 0 0 .02 0 .6 0 0 .02 0 0 .66 0 .05 0 0 0 1 0"/>',
      0.05,
    ),
  });

/** A fanfare, its bell at the upper left. */
const fanfare = () => {
  const brass = linearAt([GOLD.white, GOLD.light, GOLD.base, GOLD.dark], [0, -10], [0, 14]);
  return at(
    33,
    32,
    line('M-10 0H26', OUTLINE, 7.4) +
      line('M-10 0H26', brass, 4.6) +
      path('M-8 -2.6Q-18 -4 -27 -15V15Q-18 4 -8 2.6Z', brass, {
        stroke: OUTLINE,
        strokeWidth: 1.6,
        strokeLinejoin: 'round',
      }) +
      ellipse(-27, 0, 4.2, 15, vertical([GOLD.pale, GOLD.dark]), { stroke: OUTLINE, strokeWidth: 1.4 }) +
      path('M-2 3H20V22L9 16L-2 22Z', vertical([TONES.red.upper, TONES.red.lower]), {
        stroke: OUTLINE,
        strokeWidth: 1.4,
      }) +
      at(9, 10, star(), { scale: 0.04 }) +
      circle(27, 0, 3.4, brass, { stroke: OUTLINE, strokeWidth: 1.2 }),
    { turn: 34 },
  );
};

interface Piece {
  width: number;
  height: number;
  draw: () => string;
}

const RIBBONS: Record<string, Piece> = {
  'default-ribbon/default-ribbon': {
    width: 78,
    height: 78,
    draw: () => at(7, 7, cornerRibbon('EVENT', { tone: 'green' }), { scale: 1.18 }),
  },
  'main-ribbon/main-ribbon': {
    width: 196,
    height: 50,
    draw: () =>
      at(33, 4, ribbon({ width: 130, height: 34, tone: 'red' })) +
      at(98, 20.6, label('MAIN EVENT', 17, { ink: TONES.red.ink, colours: ['#ffffff', '#ffe98a'] })),
  },
  'main-ribbon/main-ribbon-crown': { width: 64, height: 50, draw: () => at(32, 26, crown(), { scale: 0.27 }) },
  'main-ribbon/main-ribbon-trombone': { width: 66, height: 64, draw: fanfare },
};

export const eventStage: Pictures = {
  'podium/podium-active.png': podium(true),
  'podium/podium-disabled.png': podium(false),
  'podium/podium-light.png': podiumLight,
  ...Object.fromEntries(
    Object.entries(RIBBONS).flatMap(([name, { draw, ...size }]) => [
      [`ribbon/${name}.png`, { ...size, scale: SCALE, draw }],
      [`ribbon/${name}-shadow.png`, { ...size, scale: SCALE, draw: () => faded(draw()) }],
    ]),
  ),
};
