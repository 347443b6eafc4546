// What all controls are made of: parallel layers, metal rims, enamel and gloss.
import { mix } from '../core/colour';
import { blur } from '../core/filters';
import { reversed, stop, vertical } from '../core/paint';
import { at, box, type Attributes } from '../core/shapes';
import { METALS, OUTLINE, SHADOW, TONES, type Metal, type Tone, type ToneName } from '../tones';

export type State = 'normal' | 'pressed' | 'disabled';

/** Concentric rounded boxes from 0, 0, with parallel corners. */
export const layers = (width: number, height: number, radius = height / 2) => {
  /** A box `inset` within the edge; a negative inset lies outside. */
  const layer = (inset: number, fill: string, more?: Attributes) =>
    box(inset, inset, width - 2 * inset, height - 2 * inset, radius - inset, fill, more);
  const shadow = (distance = 3, softness = 2, opacity = 0.6) =>
    at(0, distance, layer(0, SHADOW, { opacity, filter: blur(softness) }));
  /** The metal edge and its dark outline: the base layer of every control. */
  const rim = (metal: Metal) => layer(-0.9, OUTLINE) + layer(0, polished(metal));
  return { layer, shadow, rim };
};

export const polished = (metal: Metal) => vertical(METALS[metal].rim);

/** The inner edge of a rim: it faces the other way, so light and shade change places. */
export const polishedInside = (metal: Metal) => vertical(reversed(METALS[metal].rim));

/** A glossy gradient without a specular highlight, for badges, tags and ribbons. */
export const enamel = ({ light, upper, lower, glow }: Tone) =>
  vertical([stop(0, mix(light, upper, 0.4)), stop(0.45, upper), stop(0.55, lower), stop(1, glow)]);

/** Light on the upper half of a glossy body. */
export const gloss = (strength = 0.62) =>
  vertical([stop(0, '#ffffff', strength), stop(0.55, '#ffffff', strength * 0.42), stop(1, '#ffffff', strength * 0.16)]);

const STONE: Tone = { light: '#a8a4b4', upper: '#7b7688', lower: '#666174', glow: '#7f7a8d', ink: '#2c2838' };

const mapTone = (tone: Tone, change: (colour: string, part: keyof Tone) => string): Tone => ({
  light: change(tone.light, 'light'),
  upper: change(tone.upper, 'upper'),
  lower: change(tone.lower, 'lower'),
  glow: change(tone.glow, 'glow'),
  ink: change(tone.ink, 'ink'),
});

/** A tone in a given state: pressed is a little darker, disabled is grey with a trace of its colour. */
export const toneIn = (name: ToneName, state: State): Tone => {
  const tone: Tone = TONES[name];
  if (state === 'pressed') return mapTone(tone, (colour) => mix(colour, tone.ink, 0.1));
  if (state === 'disabled') {
    return mapTone(tone, (colour, part) => mix(mix(colour, STONE[part], 0.82), STONE.ink, 0.12));
  }
  return tone;
};
