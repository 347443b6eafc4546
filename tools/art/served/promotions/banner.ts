// A banner beside the games: a whole slide, or a half or a third of one.
import { button } from '../../controls/button';
import { label } from '../../controls/label';
import { mix } from '../../core/colour';
import { blur } from '../../core/filters';
import { fan, roundedBox } from '../../core/geometry';
import { glint } from '../../core/light';
import { fading, linearAt, radialAt, stop, vertical } from '../../core/paint';
import type { Picture } from '../../core/picture';
import { at, box, circle, path, stroke, within } from '../../core/shapes';
import { title } from '../../objects/title';
import { METALS, OUTLINE, RAMPS, type RampName, type ToneName } from '../../tones';

const WIDTH = 137;
const HEIGHTS = { whole: 204, half: 101, third: 67 };
export type BannerSize = keyof typeof HEIGHTS;
export const BANNER_SIZES = Object.keys(HEIGHTS) as BannerSize[];

export interface Banner {
  colour: RampName;
  /** One or two lines. */
  title: readonly string[];
  text: string;
  button: string;
  tone?: ToneName;
  /** A box from -100 to 100. */
  art: () => string;
}

/** The font size at which the longest line fits `width`. */
const sizeFor = (lines: readonly string[], width: number, most: number) =>
  Math.min(most, width / (Math.max(...lines.map((line) => line.length)) * 0.69));

const whole = ({ title: lines, text, button: caption, tone = 'green', art }: Banner) => {
  const size = sizeFor(lines, 116, 25);
  const step = size * 1.04;
  const first = 18 + size * 0.8;
  const foot = first + (lines.length - 1) * step;
  return (
    at(WIDTH / 2, (foot + 150) / 2, art(), { scale: Math.min(0.5, (142 - foot) / 190) }) +
    lines.map((line, i) => at(WIDTH / 2, first + i * step, title(line, { size, rise: 0.04, growth: 0.04 }))).join('') +
    at(WIDTH / 2, 153, label(text, Math.min(10.5, 200 / text.length), { ink: '#1c0330', inkWidth: 2.4 })) +
    at(24, 166, button({ width: 89, height: 25, tone, label: caption, size: 11.5 }))
  );
};

/** The picture on the left, the text on the right. */
const flat = ({ title: lines, text, button: caption, tone = 'green', art }: Banner, height: number) => {
  const isHalf = height > 80;
  const size = sizeFor(lines, 78, isHalf ? 16 : 13.5);
  const middle = isHalf ? height * 0.32 : height * 0.3;
  const words = lines
    .map((line, i) =>
      at(
        92,
        middle + size * 0.36 + (i - (lines.length - 1) / 2) * size * 1.05,
        title(line, { size, rise: 0, growth: 0 }),
      ),
    )
    .join('');
  const narrow = Math.min(isHalf ? 8.6 : 8, 128 / text.length);
  return (
    at(31, height * 0.49, art(), { scale: isHalf ? 0.25 : 0.23 }) +
    words +
    (isHalf ? at(92, height * 0.585, label(text, narrow, { ink: '#1c0330', inkWidth: 2 })) : '') +
    at(
      58,
      height - (isHalf ? 33 : 27),
      button({ width: 68, height: isHalf ? 21 : 18, tone, label: caption, size: isHalf ? 10 : 9 }),
    )
  );
};

export const banner = (promotion: Banner, size: BannerSize): Picture => ({
  width: WIDTH,
  height: HEIGHTS[size],
  scale: 4,
  draw: () => {
    const height = HEIGHTS[size];
    const [ink, dark, base, light, pale] = RAMPS[promotion.colour];
    const shape = roundedBox(3, 2, WIDTH - 6, height - 7, 13);
    const inner = roundedBox(6.4, 5.4, WIDTH - 12.8, height - 13.8, 10);
    const [x, y] = size === 'whole' ? [WIDTH / 2, 98] : [30, height / 2];
    const ground = radialAt(
      [stop(0, mix(light, pale, 0.3)), stop(0.4, base), stop(1, mix(dark, ink, 0.5))],
      [x, y],
      130,
    );
    const rays = radialAt([stop(0, '#ffffff', 0.5), stop(1, '#ffffff', 0)], [0, 0], 130);
    return (
      at(0, 2.6, path(shape, '#08000f', { opacity: 0.65, filter: blur(1.8, 0.1) })) +
      path(shape, linearAt(METALS.gold.frame, [0, 0], [0, height])) +
      path(inner, ground) +
      within(
        inner,
        at(x, y, path(fan(14, 160, 12), rays) + circle(0, 0, size === 'whole' ? 62 : 36, fading('#ffffff', 0.6))) +
          box(0, height * 0.62, WIDTH, height * 0.38, 0, vertical([stop(0, ink, 0), stop(1, ink, 0.75)])),
      ) +
      stroke(shape, OUTLINE, 1.3) +
      stroke(inner, OUTLINE, 1.1) +
      (size === 'whole' ? whole(promotion) : flat(promotion, height)) +
      at(WIDTH - 16, 15, glint(5))
    );
  },
});
