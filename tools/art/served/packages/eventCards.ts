// The parts of an event's card and of the panel that opens beside it, on a phone 390 pixels high.
import { mix } from '../../core/colour';
import { blur } from '../../core/filters';
import { fan, roundedBox, star, times } from '../../core/geometry';
import { glint } from '../../core/light';
import { fading, linearAt, stop, vertical } from '../../core/paint';
import type { Picture, Pictures } from '../../core/picture';
import { at, box, circle, ellipse, path, stroke, within } from '../../core/shapes';
import { calendar } from '../../objects/calendar';
import { chest } from '../../objects/chest/chest';
import { coin } from '../../objects/coin';
import { coinPile } from '../../objects/coinHeaps';
import { dicePair } from '../../objects/dicePair';
import { gift } from '../../objects/gift';
import { playingCards } from '../../objects/playingCards';
import { slotMachine } from '../../objects/slotMachine';
import { target } from '../../objects/target';
import { title } from '../../objects/title';
import { METALS, OUTLINE } from '../../tones';
import { eventDetails } from './eventDetails';
import { LOOKS, type Look } from './eventLooks';
import { eventStage } from './eventStage';

const FACE = { width: 150, height: 255 };
const SCALE = 3;
const RADIUS = 15;
const METAL = METALS.gold;

const face = ({ light, upper, middle, dark, ink }: Look, scene = ''): Picture => ({
  ...FACE,
  scale: SCALE,
  draw: () => {
    const { width, height } = FACE;
    const shape = roundedBox(1, 1, width - 2, height - 2, RADIUS);
    const rays = linearAt([stop(0, light, 0.4), stop(1, light, 0.03)], [0, -120], [0, 140]);
    return (
      path(shape, vertical([mix(upper, light, 0.3), stop(0.35, upper), stop(0.65, middle), dark])) +
      within(
        shape,
        at(width / 2, 124, path(fan(18, 210, 10), rays) + circle(0, 0, 98, fading(light, 0.6))) +
          scene +
          box(0, height - 84, width, 84, 0, vertical([stop(0, ink, 0), stop(1, ink, 0.75)])),
      )
    );
  },
});

/** A dark sky with a ring of stars, in which several games' icons stand. */
const nightOfStars = () =>
  box(0, 0, FACE.width, FACE.height, 0, vertical([stop(0, '#041048', 0.85), stop(1, '#0a8fb0', 0.7)])) +
  circle(75, 140, 62, 'none', { stroke: '#8ff0ff', strokeWidth: 2, opacity: 0.6 }) +
  times(14, (i) => at(75, 140, at(0, -62, path(star(5, 6, 2.8), '#ffe27a')), { turn: (i * 360) / 14 })).join('') +
  at(128, 22, glint(9)) +
  at(84, 18, glint(5));

/** A strip along the foot, on which the time left is written. */
const strip = ({ light, upper, middle, dark }: Look): Picture => ({
  width: 150,
  height: 40,
  scale: SCALE,
  draw: () => {
    const shape = 'M1 9Q75 -3 149 9V24Q149 39 134 39H16Q1 39 1 24Z';
    const edge = 'M1 9Q75 -3 149 9';
    return (
      path(shape, linearAt([mix(upper, middle, 0.4), middle, dark], [0, 2], [0, 40])) +
      within(shape, ellipse(75, 8, 74, 13, light, { opacity: 0.22 })) +
      at(0, 0.6, stroke(edge, OUTLINE, 4)) +
      stroke(edge, vertical(METAL.rim), 2.4)
    );
  },
});

/** The rim of a face, with the light that it throws on the picture. */
const glow = (colour: string): Picture => ({
  ...FACE,
  scale: SCALE,
  draw: () => {
    const { width, height } = FACE;
    const outer = roundedBox(1, 1, width - 2, height - 2, RADIUS);
    const inner = roundedBox(5, 5, width - 10, height - 10, RADIUS - 4);
    return (
      within(outer, stroke(inner, colour, 14, { opacity: 0.5, filter: blur(5, 0.1) })) +
      path(outer + inner, linearAt(METAL.frame, [0, 0], [0, height]), { fillRule: 'evenodd' }) +
      stroke(outer, OUTLINE, 1.6) +
      stroke(inner, OUTLINE, 1, { opacity: 0.7 })
    );
  },
});

const ended: Picture = {
  ...FACE,
  scale: 1.5,
  draw: () => path(roundedBox(1, 1, FACE.width - 2, FACE.height - 2, RADIUS), '#0c0618', { opacity: 0.62 }),
};

const words = (lines: readonly string[], size: number): Picture => ({
  width: 135,
  height: 38,
  scale: 4,
  draw: () =>
    lines
      .map((text, i) =>
        at(
          67.5,
          19 + size * 0.34 + (i - (lines.length - 1) / 2) * size * 1.02,
          title(text, { size, rise: 0, growth: 0 }),
        ),
      )
      .join(''),
});

const playThings = () =>
  at(75, 132, slotMachine(), { scale: 0.42 }) +
  at(34, 186, playingCards(), { scale: 0.32 }) +
  at(118, 188, dicePair(), { scale: 0.3 }) +
  at(36, 94, coin({ size: 26, tilt: 30 })) +
  at(118, 92, coin({ size: 30, tilt: 20 }));

const deeds = () =>
  at(75, 120, target(), { scale: 0.4 }) +
  at(38, 180, gift(), { scale: 0.3 }) +
  at(112, 180, calendar(), { scale: 0.3 }) +
  at(28, 106, glint(7)) +
  at(122, 96, glint(8));

export const eventCards: Pictures = {
  ...eventStage,
  ...eventDetails,
  'cards/cards-background/cards-blue.png': face(LOOKS.blue),
  'cards/cards-background/cards-purple.png': face(LOOKS.purple),
  'cards/cards-background/cards-orange.png': face(LOOKS.orange),
  'cards/cards-background/cards-multiple-games.png': {
    ...face(LOOKS.blue),
    draw: () => face(LOOKS.blue, nightOfStars()).draw(),
  },
  'cards/cards-background/cards-multiple-activities.png': {
    ...face(LOOKS.purple),
    draw: () => face(LOOKS.purple, deeds()).draw(),
  },
  'cards/cards-background/cards-all-games.png': {
    ...face(LOOKS.pink),
    draw: () => face(LOOKS.pink, playThings()).draw(),
  },
  'cards/cards-bottom/cards-bottom-blue.png': strip(LOOKS.blue),
  'cards/cards-bottom/cards-bottom-purple.png': strip(LOOKS.purple),
  'cards/cards-bottom/cards-bottom-orange.png': strip(LOOKS.orange),
  'cards/cards-bottom/cards-bottom-pink.png': strip(LOOKS.pink),
  'cards/cards-frame/cards-frame-glow.png': glow('#ffd0ff'),
  'cards/cards-frame/cards-frame-glow-orange.png': glow('#ffd060'),
  'cards/cards-frame/cards-frame-shadow.png': ended,
  'cards/cards-image/cards-events-live-ops.png': {
    width: 150,
    height: 105,
    scale: SCALE,
    draw: () =>
      within(
        'M1 105V16Q1 1 16 1H134Q149 1 149 16V105Z',
        box(0, 0, 150, 105, 0, vertical(['#ff5a9a', '#b01aa6', '#3a0458'])) +
          at(
            75,
            64,
            path(fan(16, 120, 11), linearAt([stop(0, '#ffffff', 0.35), stop(1, '#ffffff', 0)], [0, -60], [0, 60])),
          ) +
          at(75, 92, chest({ lid: 104 }), { scale: 0.4 }) +
          at(26, 108, coinPile({ width: 70, height: 22, size: 18, rows: 3 })) +
          at(126, 108, coinPile({ width: 70, height: 22, size: 18, rows: 3, seed: 8 })),
      ) + stroke('M5 104H145', vertical(METAL.rim), 2.4),
  },
  'cards/cards-title/cards-multiple-games-title.png': words(['MANY GAMES'], 17.5),
  'cards/cards-title/cards-multiple-activities-title.png': words(['ACTIVITIES'], 18.5),
  'cards/cards-title/cards-all-games-title.png': words(['ALL GAMES'], 20),
};
