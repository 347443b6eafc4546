// The parts of an event's card and of the panel that opens beside it, on a phone 390 pixels high.
import { label } from '../../controls/label';
import { cornerRibbon, ribbon } from '../../controls/ribbon';
import { roundButton } from '../../controls/roundButton';
import { layers } from '../../controls/surface';
import { mix } from '../../core/colour';
import { blur, filter } from '../../core/filters';
import { fan, roundedBox, times } from '../../core/geometry';
import { glint } from '../../core/light';
import { fading, horizontal, linearAt, radial, stop, vertical } from '../../core/paint';
import type { Picture, Pictures } from '../../core/picture';
import { at, box, circle, ellipse, feathered, group, line, path, stroke, within } from '../../core/shapes';
import { calendar } from '../../objects/calendar';
import { chest } from '../../objects/chest/chest';
import { coin } from '../../objects/coin';
import { coinPile } from '../../objects/coinHeaps';
import { crown } from '../../objects/crown';
import { dicePair } from '../../objects/dicePair';
import { gift } from '../../objects/gift';
import { playingCards } from '../../objects/playingCards';
import { slotMachine } from '../../objects/slotMachine';
import { star } from '../../objects/star';
import { target } from '../../objects/target';
import { ticket } from '../../objects/ticket';
import { title } from '../../objects/title';
import { trophy } from '../../objects/trophy';
import { GOLD, METALS, OUTLINE, TONES } from '../../tones';

const FACE = { width: 150, height: 255 };
const SCALE = 3;
const RADIUS = 15;
const METAL = METALS.gold;

interface Look {
  light: string;
  upper: string;
  middle: string;
  dark: string;
  ink: string;
}

const LOOKS = {
  blue: { light: '#9ae0ff', upper: '#3a90f8', middle: '#1c4cc4', dark: '#0c1f6c', ink: '#060c3a' },
  purple: { light: '#e4b0ff', upper: '#9a44ec', middle: '#5c1ca8', dark: '#2a0860', ink: '#160338' },
  orange: { light: '#ffe49a', upper: '#ff9a2a', middle: '#d8521c', dark: '#7a1c14', ink: '#3c0a0c' },
  pink: { light: '#ffc0f0', upper: '#f050c0', middle: '#b02090', dark: '#5c0c58', ink: '#300430' },
  grey: { light: '#c8c4d4', upper: '#8a8598', middle: '#5a5568', dark: '#322e3e', ink: '#1a1822' },
} satisfies Record<string, Look>;
type LookName = keyof typeof LOOKS;
const NAMES = Object.keys(LOOKS) as LookName[];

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

const PANEL = { width: 300, height: 255 };

const panel = ({ upper, middle, dark, ink, light }: Look): Picture => ({
  ...PANEL,
  scale: 2,
  draw: () => {
    const { width, height } = PANEL;
    const { layer } = layers(width - 8, height - 8, 18);
    const metal = linearAt(METAL.frame, [0, 0], [0, height]);
    return at(
      4,
      3,
      at(0, 2.4, layer(0, '#08000f', { opacity: 0.6, filter: blur(2.4, 0.1) })) +
        layer(-1, OUTLINE) +
        layer(0, metal) +
        layer(3.4, linearAt([mix(middle, dark, 0.35), dark, ink], [0, 0], [0, height])) +
        within(
          roundedBox(3.4, 3.4, width - 14.8, height - 14.8, 14.6),
          box(0, 0, width, 64, 0, vertical([stop(0, upper, 0.75), stop(1, upper, 0.1)])) +
            box(0, 186, width, 70, 0, ink, { opacity: 0.35 }),
        ) +
        line(
          `M22 64H${width - 30}M22 186H${width - 30}`,
          horizontal([stop(0, light, 0), stop(0.5, light, 0.9), stop(1, light, 0)]),
          1.2,
        ),
    );
  },
});

const hollow = (width: number, height: number, { dark, ink, light }: Look, radius = height / 2): Picture => ({
  width,
  height,
  scale: SCALE,
  draw: () => {
    const { layer } = layers(width - 2, height - 2, radius);
    return at(
      1,
      1,
      layer(-0.4, OUTLINE) +
        layer(0.4, vertical(METAL.rim)) +
        layer(2, vertical([ink, mix(ink, dark, 0.7), mix(dark, light, 0.14)])),
    );
  },
});

const fillColours = (name: 'orange' | 'grey') =>
  name === 'orange'
    ? vertical([stop(0, '#fff7b8'), stop(0.25, '#ffb81f'), stop(0.6, '#e07b00'), stop(1, '#ffe25a')])
    : vertical([stop(0, '#f0eef4'), stop(0.25, '#b0acbc'), stop(0.6, '#7c788a'), stop(1, '#c8c4d4')]);

const entriesBar: Pictures = Object.fromEntries(
  (['orange', 'grey'] as const).flatMap((name) => {
    const part = 'details/details-counter/details-counter-filleable/details-counter-filleable';
    return [
      [`${part}-base-${name}.png`, hollow(200, 18, LOOKS[name])],
      [
        `${part}-fill-${name}.png`,
        { width: 8, height: 12, scale: 4, draw: () => box(0, 0, 8, 12, 0, fillColours(name)) },
      ],
      [
        `${part}-cap-${name}.png`,
        { width: 12, height: 12, scale: 4, draw: () => path('M0 0H6A6 6 0 0 1 6 12H0Z', fillColours(name)) },
      ],
    ];
  }),
);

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
  'cards/cards-background/cards-blue.png': face(LOOKS.blue),
  'cards/cards-background/cards-purple.png': face(LOOKS.purple),
  'cards/cards-background/cards-orange.png': face(LOOKS.orange),
  'cards/cards-background/cards-multiple-games.png': face(LOOKS.blue),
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
  'podium/podium-active.png': podium(true),
  'podium/podium-disabled.png': podium(false),
  'podium/podium-light.png': podiumLight,
  ...Object.fromEntries(
    Object.entries(RIBBONS).flatMap(([name, { draw, ...size }]) => [
      [`ribbon/${name}.png`, { ...size, scale: SCALE, draw }],
      [`ribbon/${name}-shadow.png`, { ...size, scale: SCALE, draw: () => faded(draw()) }],
    ]),
  ),
  ...Object.fromEntries(
    NAMES.flatMap((name) => [
      [`details/details-background/details-${name}.png`, panel(LOOKS[name])],
      [
        `details/details-counter/details-counter-container/details-counter-container-${name}.png`,
        hollow(200, 34, LOOKS[name], 10),
      ],
      [`details/details-counter/details-counter-bar/details-counter-bar-${name}.png`, hollow(200, 18, LOOKS[name])],
    ]),
  ),
  ...entriesBar,
  'details/details-background/close-button.png': {
    width: 42,
    height: 42,
    scale: 4,
    draw: () => at(21, 20, roundButton({ size: 35, sign: 'close', tone: 'red' })),
  },
  'details/details-logo/details-logo.png': {
    width: 88,
    height: 60,
    scale: SCALE,
    draw: () => at(38, 29, trophy(), { scale: 0.27 }) + at(62, 40, ticket('WIN'), { scale: 0.2, turn: 8 }),
  },
};
