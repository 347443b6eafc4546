import { vertical } from '../core/paint';
import { at, box } from '../core/shapes';
import { TONES, type ToneName } from '../tones';
import { label } from './label';
import { enamel, layers } from './surface';

/** A small count or remark on the corner of something, centred on 0, 0. It grows with its text. */
export const badge = (text: string, { height = 17, tone = 'red' }: { height?: number; tone?: ToneName } = {}) => {
  const width = Math.max(height, height * (0.52 + text.length * 0.44));
  const { layer, shadow } = layers(width, height);
  const gloss = { side: height * 0.176, top: height * 0.13 };
  const body =
    shadow(1.4, 1) +
    layer(-0.7, '#2a0310') +
    layer(0, vertical(['#ffffff', '#ffe9b0', '#e8a93a'])) +
    layer(1.5, enamel(TONES[tone])) +
    box(gloss.side, gloss.top, width - 2 * gloss.side, height * 0.3, height, '#ffffff', { opacity: 0.45 });
  const lettering = label(text, height * 0.62, { ink: TONES[tone].ink, inkWidth: height * 0.12, depth: 0.5 });
  return at(-width / 2, -height / 2, body) + lettering;
};
