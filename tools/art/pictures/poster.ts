// Pictures that fill the screen with one message: a window with a title that breaks its frame, and a scene inside.
import { button } from '../controls/button';
import { layers } from '../controls/surface';
import { windowFrame } from '../controls/window';
import { mix } from '../core/colour';
import { fan, roundedBox } from '../core/geometry';
import { word } from '../core/lettering';
import { glint } from '../core/light';
import { fading, radialAt, stop, vertical } from '../core/paint';
import type { Picture } from '../core/picture';
import { at, box, circle, group, path, within } from '../core/shapes';
import { edition } from '../editions';
import { coinPile } from '../objects/coinHeaps';
import { title } from '../objects/title';
import { METALS, type ToneName } from '../tones';

/** Rays of light behind a scene, from 0, 0. `flat` is their height against their width. */
export const halo = (radius: number, flat = 1) => {
  const colour = edition().barLight;
  const light = radialAt([stop(0, colour, 0.5), stop(0.6, colour, 0.2), stop(1, colour, 0)], [0, 0], radius);
  return group(path(fan(16, radius, 11), light) + circle(0, 0, radius * 0.8, fading(colour, 0.5)), {
    transform: `scale(1 ${flat})`,
  });
};

/** Lines of running text, the first at y = 0. */
export const lines = (text: readonly string[], size = 15, colour = '#ffffff', weight: 500 | 600 | 700 = 600) =>
  text
    .map((entry, i) =>
      at(0, i * size * 1.32, word(entry, size, { fill: colour, weight, ink: '#00000066', inkWidth: size * 0.12 })),
    )
    .join('');

/** A title, shrunk to fit `width`. */
export const headline = (text: string, width: number, size: number, rise = 0.14) => {
  const fitting = Math.min(size, width / (text.length * 0.66));
  return title(text, { size: fitting, rise, growth: 0.06 });
};

/**
 * A dark plate on which the app writes, from its upper left corner. Opaque: what shone through it took dozens of nearly
 * black colours, more than a palette has left.
 */
export const plaque = (width: number, height: number) => {
  const { metal, window } = edition();
  const { layer } = layers(width, height, 18);
  return (
    layer(0, mix(window[1], '#000000', 0.35)) +
    layer(0, 'none', { stroke: vertical(METALS[metal].frame), strokeWidth: 2 }) +
    layer(4, 'none', { stroke: METALS[metal].line.light, strokeWidth: 0.8, opacity: 0.5 })
  );
};

export interface PosterOptions {
  width?: number;
  height?: number;
  title: string;
  /** The title's font size. */
  size?: number;
  scene: () => string;
  /** The label of a painted button, for pictures that are pressed as a whole. */
  button?: string;
  tone?: () => ToneName;
  scale?: number;
}

export const poster = ({
  width = 700,
  height = 390,
  title: text,
  size = 54,
  scene,
  button: caption,
  tone = () => edition().buttons.primary,
  scale = 1.8,
}: PosterOptions): Picture => ({
  width,
  height,
  scale,
  draw: () => {
    const [left, top] = [16, 40];
    const frame = { width: width - 2 * left, height: height - top - (caption ? 26 : 8) };
    const room = roundedBox(left + 9, top + 9, frame.width - 18, frame.height - 18, 18);
    const [, middle, dark] = edition().hall;
    return (
      at(left, top, windowFrame(frame)) +
      within(
        room,
        box(0, 0, width, height, 0, middle, { opacity: 0.35 }) +
          at(width / 2, height * 0.5, halo(width * 0.52)) +
          box(0, height * 0.6, width, height * 0.4, 0, vertical([stop(0, dark, 0), stop(1, dark, 0.7)])),
      ) +
      at(94, height - (caption ? 34 : 16), coinPile({ width: 150, height: 44, size: 34, rows: 4, seed: 7 })) +
      at(width - 94, height - (caption ? 34 : 16), coinPile({ width: 150, height: 44, size: 34, rows: 4, seed: 12 })) +
      scene() +
      at(width / 2, top + size * 0.62, headline(text, width - 90, size)) +
      at(width * 0.07, top + 10, glint(11)) +
      at(width * 0.92, height * 0.3, glint(9)) +
      (caption
        ? at(
            width / 2 - 105,
            height - 58,
            button({ width: 210, height: 52, radius: 52 * edition().corner, tone: tone(), label: caption }),
          )
        : '')
    );
  },
});
