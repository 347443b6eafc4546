import { blur } from '../core/filters';
import { stop, vertical } from '../core/paint';
import { box, path } from '../core/shapes';
import type { Layers } from '../icons/parts/figure';
import { rays } from '../icons/scenery';
import { SCREEN } from './grid';

/** The palette of a background, from far to near. The reels cover its middle, so the land rises at both sides. */
export interface Landscape {
  sky: readonly string[];
  /** Beams from above, and how strong they are. */
  light: string;
  lightOpacity?: number;
  haze: string;
  hills: string;
  flanks: readonly [string, string];
  ground: readonly [string, string, string];
}

/** `props` stand between the flanks and the ground in front. */
export const landscape = (
  { sky, light, lightOpacity = 0.6, haze, hills, flanks, ground }: Landscape,
  props: Layers,
) => {
  const { width, height } = SCREEN;
  const far = { opacity: 0.6, filter: blur(9, 0.2) };
  return [
    box(0, 0, width, height, 0, vertical(sky)),
    rays({
      from: [width / 2, -120],
      radius: 620,
      count: 30,
      colour: light,
      opacity: lightOpacity,
      turn: 3,
      share: 0.42,
    }),
    path('M0 120Q60 90 96 150Q120 230 90 390H0ZM844 96Q776 100 750 160Q724 240 764 390H844Z', haze, far),
    path('M120 390Q130 250 190 262Q300 200 420 270Q560 210 660 260Q720 250 730 390Z', hills, far),
    path('M0 210Q44 196 60 250Q96 300 110 390H0ZM844 200Q806 190 786 246Q752 300 740 390H844Z', vertical(flanks)),
    ...props,
    path(
      'M0 352Q120 326 260 350Q430 330 600 352Q740 330 844 350V390H0Z',
      vertical([ground[0], stop(0.5, ground[1]), ground[2]]),
    ),
  ];
};
