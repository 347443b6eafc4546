// The parts from which the app puts a mission's card together, on a phone 390 pixels high.
import { label } from '../../controls/label';
import { roundButton } from '../../controls/roundButton';
import { sign } from '../../controls/signs';
import { enamel, layers } from '../../controls/surface';
import { blur } from '../../core/filters';
import { fan, roundedBox, star, times } from '../../core/geometry';
import { glint } from '../../core/light';
import { fading, linearAt, stop, vertical } from '../../core/paint';
import type { Picture, Pictures } from '../../core/picture';
import { at, box, circle, feathered, path, stroke, within } from '../../core/shapes';
import { chest } from '../../objects/chest/chest';
import { coinPile } from '../../objects/coinHeaps';
import { gift } from '../../objects/gift';
import { padlock } from '../../objects/padlock';
import { slotMachine } from '../../objects/slotMachine';
import { star as goldStar } from '../../objects/star';
import { title } from '../../objects/title';
import { trophy } from '../../objects/trophy';
import { METALS, OUTLINE, TONES } from '../../tones';
import { missionBar } from './missionBar';
import { LOOKS, type Look } from './missionLooks';
import { halo } from '../../pictures/poster';

const CARD = { width: 156, height: 233 };
const FRAME = { width: 161, height: 233 };
const TEXTBOX = { width: 156, height: 67 };

const SCALE = 3;
const GOLD = METALS.gold;

const background = ({ light, upper, middle, dark, ink }: Look): Picture => ({
  ...CARD,
  scale: SCALE,
  draw: () => {
    const { width, height } = CARD;
    const shape = roundedBox(0, 0, width, height, 14);
    const rays = linearAt([stop(0, light, 0.32), stop(1, light, 0.04)], [0, -100], [0, 130]);
    return (
      path(shape, vertical([upper, stop(0.45, middle), dark])) +
      within(
        shape,
        at(width / 2, 104, path(fan(16, 190, 11), rays) + circle(0, 0, 92, fading(light, 0.55))) +
          box(0, 176, width, 57, 0, vertical([stop(0, ink, 0), stop(1, ink, 0.7)])),
      )
    );
  },
});

/** Over the card: rims, and a plate on which the time left is written. */
const frame = ({ light, upper, middle, dark, ink }: Look): Picture => ({
  ...FRAME,
  scale: SCALE,
  draw: () => {
    const { width, height } = FRAME;
    // Its foot ends behind the text box.
    const outer = roundedBox(1, 3, width - 2, 229, 17);
    const inner = roundedBox(6, 8, width - 12, 219, 12);
    const metal = linearAt(GOLD.frame, [0, 0], [0, height]);
    const plate = roundedBox(11, 3, width - 22, 27, 12);
    return (
      path(outer + inner, metal, { fillRule: 'evenodd' }) +
      stroke(outer, OUTLINE, 1.6) +
      stroke(inner, ink, 1.4) +
      at(0, 2.4, path(plate, ink, { opacity: 0.6, filter: blur(2, 0.1) })) +
      path(plate, OUTLINE, { stroke: OUTLINE, strokeWidth: 1.4 }) +
      path(plate, vertical(GOLD.frame)) +
      box(13.4, 5.4, width - 26.8, 22.2, 9.8, vertical([upper, middle, dark])) +
      box(20, 6.8, width - 40, 6, 3, light, { opacity: 0.5 })
    );
  },
});

/** The foot of a card: a dark strip for the reward, and below it a plate for what is to be done, or a tick. */
const textbox = (
  [light, upper, lower, ink]: readonly [string, string, string, string],
  { isDone = false } = {},
): Picture => ({
  ...TEXTBOX,
  scale: SCALE,
  draw: () => {
    const { width, height } = TEXTBOX;
    const strip = layers(width - 22, 27, 9);
    const plate = layers(width - 2, height - 23, 13);
    return (
      at(
        11,
        3.6,
        strip.layer(-0.8, OUTLINE) +
          strip.layer(0, vertical(GOLD.rim)) +
          strip.layer(1.8, vertical(['#12002a', '#3a1070'])),
      ) +
      at(
        1,
        20.5,
        at(0, 1.6, plate.layer(0, '#08000f', { opacity: 0.5, filter: blur(1.4, 0.1) })) +
          plate.layer(-0.8, OUTLINE) +
          plate.layer(0, vertical(GOLD.frame)) +
          plate.layer(2.6, vertical([light, upper, lower])) +
          box(9, 4.4, width - 20, 9, 4.5, '#ffffff', { opacity: 0.28 }) +
          plate.layer(2.6, 'none', { stroke: ink, strokeWidth: 0.8, opacity: 0.5 }) +
          (isDone ? at((width - 2) / 2, (height - 23) / 2, sign('tick', { size: 30, ink })) : ''),
      )
    );
  },
});

const textboxShadow: Picture = {
  width: 156,
  height: 60,
  scale: 1.5,
  draw: () =>
    box(2, 4, 152, 54, 14, vertical([stop(0, '#0c0020', 0), stop(0.5, '#0c0020', 0.6), stop(1, '#0c0020', 0.8)])),
};

/** Words over the mission's picture, one or two lines. */
const words = (width: number, height: number, lines: readonly string[], size: number): Picture => ({
  width,
  height,
  scale: SCALE,
  draw: () =>
    lines
      .map((line, i) =>
        at(
          width / 2,
          height / 2 + size * 0.4 + (i - (lines.length - 1) / 2) * size * 0.98,
          title(line, { size, rise: lines.length > 1 ? 0.05 : 0.12, growth: 0.08 }),
        ),
      )
      .join(''),
});

/** The illustration of a mission's task. */
const scene = (draw: () => string): Picture => ({
  width: 150,
  height: 130,
  scale: SCALE,
  draw: () => at(75, 66, draw()),
});

const masterFrame: Picture = {
  width: 176,
  height: 315,
  scale: SCALE,
  draw: () => {
    const [width, height] = [176, 315];
    const { layer } = layers(width - 6, height - 24, 22);
    const bulbs = times(20, (i) => {
      const y = 54 + (i % 10) * 25;
      const x = i < 10 ? 7.4 : width - 7.4;
      return (
        circle(x, y, 5, fading('#fff0a0', 0.9)) + circle(x, y, 2.2, '#ffffff', { stroke: '#a85c00', strokeWidth: 0.6 })
      );
    });
    const { light, upper, lower, ink } = TONES.red;
    const banner = 'M18 4H158L152 16.5L158 29H18L24 16.5Z';
    return (
      at(
        3,
        20,
        layer(-1.4, OUTLINE) +
          layer(0, linearAt(GOLD.frame, [0, 0], [0, height])) +
          layer(3, vertical(['#ff8af0', '#b01aa6', '#5c0552'])) +
          layer(8, linearAt(GOLD.frame, [0, 0], [0, height])) +
          layer(9.6, '#2b0452'),
      ) +
      bulbs.join('') +
      at(0, 2, path(banner, OUTLINE, { opacity: 0.6, filter: blur(1.6, 0.1) })) +
      path(banner, vertical(GOLD.frame), { stroke: OUTLINE, strokeWidth: 1.6 }) +
      path('M22 6.6H154L149 16.5L154 26.4H22L27 16.5Z', enamel({ ...TONES.red, light, upper, lower })) +
      [-1, 1].map((side) => at(width / 2 + side * 55, 16.5, path(star(5, 5.6, 2.7), '#ffe27a'))).join('') +
      at(width / 2, 16.5, label('GRAND PRIZE', 13, { ink, colours: ['#ffffff', '#ffe98a'] }))
    );
  },
};

export const missionCards: Pictures = {
  ...missionBar,
  'cards/card-background/card-blue.png': background(LOOKS.blue),
  'cards/card-background/card-purple.png': background(LOOKS.purple),
  'cards/card-frame/card-blue-frame.png': frame(LOOKS.blue),
  'cards/card-frame/card-purple-frame.png': frame(LOOKS.purple),
  'cards/card-textbox/textbox-orange.png': textbox(['#ffb45a', '#f0702a', '#c03a1c', '#7a1410']),
  'cards/card-textbox/textbox-green.png': textbox(['#c6f57a', '#4fb81f', '#2a7a0c', '#0f3d02'], { isDone: true }),
  'cards/card-textbox/textbox-shadow.png': textboxShadow,
  'cards/card-master-prize/master-prize-frame.png': masterFrame,
  'cards/card-master-prize/master-prize-image.png': scene(
    () =>
      at(0, 4, halo(74, 0.84)) +
      at(0, -16, trophy(), { scale: 0.46 }) +
      at(0, 46, coinPile({ width: 132, height: 34, size: 24, rows: 4 })) +
      at(40, -34, glint(9)),
  ),
  'cards/card-images/image-coins.png': scene(
    () => at(0, 36, coinPile({ width: 124, height: 70, size: 30, rows: 6 })) + at(26, -32, glint(9)),
  ),
  'cards/card-images/image-collect-bonus.png': {
    width: 150,
    height: 130,
    scale: SCALE,
    // Feathered, because its glow extends beyond the picture.
    draw: () => feathered(150, 130, 9, at(72, 116, chest({ lid: 104 }), { scale: 0.47 })),
  },
  'cards/card-images/image-free-spins.png': {
    width: 150,
    height: 104,
    scale: SCALE,
    draw: () => at(75, 54, slotMachine(), { scale: 0.5 }) + at(24, 26, glint(7)) + at(128, 30, glint(9)),
  },
  'cards/card-images/image-game.png': scene(() => at(0, 0, slotMachine(), { scale: 0.6 })),
  'cards/card-images/image-level-up.png': scene(
    () => at(0, 2, halo(74, 0.84)) + at(0, 0, goldStar(), { scale: 0.6 }) + at(44, -34, glint(9)),
  ),
  'cards/card-images/image-unlock.png': scene(
    () => at(-18, 6, padlock(), { scale: 0.5 }) + at(36, 20, gift(), { scale: 0.36 }),
  ),
  'cards/card-titles/title-spin.png': words(204, 78, ['SPIN'], 40),
  'cards/card-titles/Win.png': words(203, 80, ['WIN'], 44),
  'cards/card-titles/title-bet.png': words(203, 80, ['BET'], 44),
  'cards/card-titles/title-max-bet.png': words(203, 80, ['MAX BET'], 33),
  'cards/card-titles/title-collect-bonus.png': words(253, 74, ['COLLECT', 'BONUS'], 27),
  'cards/card-titles/title-free-spins.png': words(253, 74, ['FREE', 'SPINS'], 32),
  'cards/card-titles/title-level-up.png': words(253, 74, ['LEVEL UP'], 32),
  'cards/card-titles/title-unlock.png': words(253, 74, ['UNLOCK'], 36),
  // Both stand on the bar; below them the reward stays in sight.
  'cards/card-icon/padlock.png': {
    width: 62,
    height: 62,
    scale: 4,
    draw: () => at(31, 23, padlock(), { scale: 0.215 }),
  },
  'cards/card-icon/play-button.png': {
    width: 70,
    height: 70,
    scale: 4,
    draw: () => at(35, 30, roundButton({ size: 37, sign: 'play', tone: 'green' })),
  },
  'tooltip/tooltip-backing.png': {
    width: 248,
    height: 67,
    scale: 2,
    draw: () => {
      const { layer, shadow } = layers(240, 58, 16);
      return at(
        4,
        3,
        shadow(2, 1.8) +
          layer(-1, OUTLINE) +
          layer(0, vertical(GOLD.frame)) +
          layer(2.6, vertical(['#ffa04a', '#f0602a', '#b8301c'])) +
          box(14, 5, 212, 9, 4.5, '#ffffff', { opacity: 0.28 }),
      );
    },
  },
};
