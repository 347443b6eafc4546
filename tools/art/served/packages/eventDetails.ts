// The panel that opens beside an event's card, and the bar with the player's entries.
import { lightDivider } from '../../controls/lightDivider';
import { roundButton } from '../../controls/roundButton';
import { layers } from '../../controls/surface';
import { mix } from '../../core/colour';
import { blur } from '../../core/filters';
import { roundedBox } from '../../core/geometry';
import { horizontal, linearAt, stop, vertical } from '../../core/paint';
import type { Picture, Pictures } from '../../core/picture';
import { at, box, line, path, within } from '../../core/shapes';
import { ticket } from '../../objects/ticket';
import { trophy } from '../../objects/trophy';
import { METALS, OUTLINE } from '../../tones';
import { LOOKS, type Look } from './eventLooks';

const SCALE = 3;
const METAL = METALS.gold;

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

/** Under a count without an upper bound: an empty bar would say that nothing has been won. */
const flourish = (width: number, height: number, { light }: Look): Picture => ({
  width,
  height,
  scale: SCALE,
  draw: () => at(width / 2, height / 2, lightDivider({ length: width - 4, colour: light })),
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

export const eventDetails: Pictures = {
  ...Object.fromEntries(
    Object.entries(LOOKS).flatMap(([name, look]) => [
      [`details/details-background/details-${name}.png`, panel(look)],
      [
        `details/details-counter/details-counter-container/details-counter-container-${name}.png`,
        hollow(200, 34, look, 10),
      ],
      [`details/details-counter/details-counter-bar/details-counter-bar-${name}.png`, flourish(200, 18, look)],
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
