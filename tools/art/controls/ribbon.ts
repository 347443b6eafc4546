import { mix } from '../core/colour';
import { blur, outlined } from '../core/filters';
import { each } from '../core/geometry';
import { horizontal, linear, stop, vertical } from '../core/paint';
import { at, box, group, line, mirrored, path, stroke, turned, within } from '../core/shapes';
import { OUTLINE, SHADOW, TONES, type Tone, type ToneName } from '../tones';
import { label } from './label';

const SEAM = { stroke: OUTLINE, strokeWidth: 1.3, strokeLinejoin: 'round' } as const;
const GOLD_THREAD = '#ffdd72';

const thread = (outline: string, height: number) => stroke(outline, GOLD_THREAD, height * 0.04);

const silk = ({ light, upper, lower, glow }: Tone) =>
  vertical([
    stop(0, mix(light, upper, 0.35)),
    stop(0.18, upper),
    stop(0.5, upper),
    stop(0.56, lower),
    stop(0.85, mix(lower, upper, 0.4)),
    stop(1, glow),
  ]);

/** The right end, folded behind the band: it hangs lower, in the shade of the band. */
const tail = (width: number, height: number, { lower, ink }: Tone) => {
  const [drop, fold, reach, notch] = each([0.2, 0.4, 0.85, 0.34], (part) => part * height);
  const inner = width - fold;
  const outer = width + reach;
  const cloth = vertical([mix(lower, ink, 0.2), lower, mix(lower, ink, 0.45)]);
  const shade = horizontal([stop(0, '#12001c', 0.6), stop(1, '#12001c', 0)]);
  return at(
    0,
    drop,
    path(`M${inner} 0H${outer}l${-notch} ${height / 2}l${notch} ${height / 2}H${inner}Z`, cloth, SEAM) +
      thread(
        `M${width} ${height * 0.13}H${outer - height * 0.1}M${inner} ${height * 0.87}H${outer - height * 0.1}`,
        height,
      ) +
      box(width, 0, height * 0.3, height, 0, shade) +
      path(`M${width} ${height - drop}H${inner}V${height}Z`, mix(ink, '#000000', 0.45)),
  );
};

export interface RibbonOptions {
  /** The flat part, without the ends. */
  width: number;
  height: number;
  label?: string;
  tone?: ToneName;
  /** Folded ends hang behind the band; without them it is one straight piece with notched ends. */
  folded?: boolean;
}

/** A ribbon with a title, from the upper left corner of its flat part. */
export const ribbon = ({ width, height, label: text, tone: name = 'pink', folded = true }: RibbonOptions) => {
  const tone = TONES[name];
  const [reach, notch] = [height * 0.85, height * 0.34];
  const [left, right] = folded ? [0, width] : [-reach, width + reach];
  const band = folded
    ? `M0 0H${width}V${height}H0Z`
    : `M${left} 0H${right}l${-notch} ${height / 2}l${notch} ${height / 2}H${left}l${notch} ${-height / 2}Z`;
  const cloth = (folded ? mirrored(tail(width, height, tone), width / 2) : '') + path(band, silk(tone), SEAM);
  const light = vertical([stop(0, '#ffffff', 0.55), stop(1, '#ffffff', 0.1)]);
  const finish = { width: 0.45, colour: OUTLINE, shadow: { distance: 2.2, softness: 1.8, opacity: 0.55 } };
  return (
    group(cloth, { filter: outlined(finish) }) +
    within(
      band,
      box(left, 0, right - left, height * 0.42, 0, light) +
        thread(`M${left} ${height * 0.12}H${right}M${left} ${height * 0.88}H${right}`, height),
    ) +
    (text ? at(width / 2, height / 2, label(text, height * 0.52, { ink: tone.ink })) : '')
  );
};

// The band runs between the lines x + y = 26 and x + y = 50, and 4 units over the edges of the tile.
const CORNER_BAND = 'M30 -4H54L-4 54V30Z';
const CORNER_FOLDS = 'M54 -4L58 0L50 0ZM-4 54L0 58L0 50Z';

/** A ribbon round the upper left corner of a tile; 0, 0 is that corner. */
export const cornerRibbon = (text: string, { tone: name = 'green' }: { tone?: ToneName } = {}) => {
  const { light, upper, lower, glow, ink } = TONES[name];
  const cloth = linear(
    [stop(0.24, mix(light, upper, 0.3)), stop(0.36, upper), stop(0.48, lower), stop(0.58, glow)],
    [0, 0],
    [1, 1],
  );
  return (
    path(CORNER_FOLDS, mix(ink, '#000000', 0.25), { ...SEAM, strokeWidth: 0.8 }) +
    at(1.4, 2.4, path(CORNER_BAND, SHADOW, { opacity: 0.55, filter: blur(1.6) })) +
    path(CORNER_BAND, cloth, { ...SEAM, strokeWidth: 1 }) +
    line('M32.2 -3.5L-3.5 32.2M51.1 -3.5L-3.5 51.1', '#ffe07a', 1) +
    at(19, 19, turned(-45, label(text, 11, { ink, inkWidth: 2.6, depth: 0.7 })))
  );
};
