import { mix } from '../core/colour';
import { fan, point, polygon, roundedBox, star, starPoints, times } from '../core/geometry';
import { fading, radial, stop, vertical } from '../core/paint';
import { at, box, circle, group, line, path, scaled, swollen, within } from '../core/shapes';
import { SUITS } from '../objects/playingCards';
import { SEVEN } from '../objects/slotMachine';
import { edition } from '../editions';
import { TONES, type Tone, type ToneName } from '../tones';
import { HEART } from './signs';
import { layers } from './surface';

interface Emblem {
  /** Drawn about 52 units wide around 0, 0, or smaller with a scale. */
  outline: string;
  scale?: number;
  /** Light and shade on its facets. */
  facets?: { outline: string; fill: string; opacity: number }[];
}

const GEM_FACETS = [
  { outline: 'M-26-6L-14-22L-9-6ZM9-6L14-22L26-6Z', fill: '#ffffff', opacity: 0.25 },
  { outline: 'M-9-6L0-22L9-6Z', fill: '#ffffff', opacity: 0.55 },
  { outline: 'M9-6H26L0 26Z', fill: '#000000', opacity: 0.2 },
  { outline: 'M-9-6H9L0 26Z', fill: '#ffffff', opacity: 0.2 },
];

/** The shaded half of every spike of a star. */
const shadedSpikes = (spikes: number, outer: number, inner: number) => {
  const corners = starPoints(spikes, outer, inner);
  return times(spikes, (i) => polygon([point(0, 0), corners[2 * i]!, corners[2 * i + 1]!])).join('');
};

const EMBLEMS = {
  star: {
    outline: star(5, 26, 12.5),
    facets: [{ outline: shadedSpikes(5, 26, 12.5), fill: '#000000', opacity: 0.16 }],
  },
  flower: {
    outline: star(8, 26, 17),
    facets: [{ outline: shadedSpikes(8, 26, 17), fill: '#000000', opacity: 0.13 }],
  },
  gem: { outline: 'M-26-6L-14-22H14L26-6L0 26Z', facets: GEM_FACETS },
  heart: { outline: HEART, scale: 2.8 },
  seven: { outline: SEVEN, scale: 4 },
  moon: { outline: 'M8-26A27 27 0 1 0 24 14A22 22 0 0 1 8-26Z' },
  bolt: { outline: 'M6-28L-18 4H-3L-7 28L19-6H4Z' },
  spade: { outline: SUITS.spade, scale: 0.75 },
} satisfies Record<string, Emblem>;
export type EmblemName = keyof typeof EMBLEMS;

const emblemDrawing = ({ outline, scale = 1, facets = [] }: Emblem, { light, upper, lower, glow, ink }: Tone) => {
  // Stroke widths are the same on every tile, whatever the outline's scale.
  const width = (units: number) => units / scale;
  const edge = vertical([mix(light, '#ffffff', 0.4), upper, lower]);
  const face = vertical([
    stop(0, mix(light, '#ffffff', 0.25)),
    stop(0.45, mix(light, upper, 0.55)),
    stop(0.55, upper),
    stop(1, mix(upper, glow, 0.6)),
  ]);
  const inner = vertical([stop(0, '#ffffff', 0.95), stop(0.5, '#ffffff', 0.25), stop(1, '#ffffff', 0.5)]);
  return scaled(
    scale,
    at(0, width(2.6), group(swollen(outline, ink, width(3.5)), { opacity: 0.7 })) +
      swollen(outline, ink, width(3.2)) +
      path(outline, lower, { stroke: edge, strokeWidth: width(3.4), strokeLinejoin: 'round' }) +
      path(outline, face) +
      facets.map((facet) => path(facet.outline, facet.fill, { opacity: facet.opacity })).join('') +
      within(outline, line(outline, inner, width(2.6))),
  );
};

export interface GameTileOptions {
  width: number;
  height: number;
  emblem: EmblemName;
  tone: ToneName;
}

/** A tile with a simple emblem, for games that have no icon of their own yet. */
export const gameTile = ({ width, height, emblem, tone: name }: GameTileOptions) => {
  const tone = TONES[name];
  const { light, upper, lower, glow, ink } = tone;
  const { layer, rim, shadow } = layers(width, height, 14);
  const middle = [width / 2, height * 0.43] as const;
  const ground = radial(
    [
      stop(0, mix(upper, glow, 0.5)),
      stop(0.4, mix(upper, lower, 0.5)),
      stop(0.75, mix(lower, ink, 0.45)),
      stop(1, mix(ink, '#18022b', 0.3)),
    ],
    { centre: [0.5, 0.42], radius: 0.7 },
  );
  const footShade = vertical([
    stop(0, '#14001f', 0),
    stop(0.3, '#14001f', 0.2),
    stop(0.65, '#14001f', 0.62),
    stop(1, '#14001f', 0.85),
  ]);
  const reflection = `M0 0H${width * 0.6}L${width * 0.14} ${height}H0Z`;
  const edgeLight = vertical([stop(0, '#ffffff', 0.85), stop(0.3, '#ffffff', 0.1), stop(1, '#ffffff', 0.06)]);
  const picture =
    at(...middle, path(fan(12, 90, 14), light, { opacity: 0.13 }) + circle(0, 0, 46, fading(light, 0.55))) +
    at(...middle, emblemDrawing(EMBLEMS[emblem], tone)) +
    path(reflection, '#ffffff', { opacity: 0.08 }) +
    box(0, height - 46, width, 46, 0, footShade);
  return (
    shadow(4, 2.6, 0.65) +
    rim(edition().metal) +
    layer(2.4, ground) +
    within(roundedBox(2.4, 2.4, width - 4.8, height - 4.8, 11.6), picture) +
    layer(3.2, 'none', { stroke: edgeLight, strokeWidth: 1 })
  );
};
