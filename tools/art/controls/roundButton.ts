import { mix } from '../core/colour';
import { blur } from '../core/filters';
import { disc } from '../core/geometry';
import { radial, stop, vertical } from '../core/paint';
import { at, circle, ellipse, path, scaled, within } from '../core/shapes';
import { edition } from '../editions';
import { OUTLINE, SHADOW, type Metal, type Tone, type ToneName } from '../tones';
import { FAINT_LETTERS } from './label';
import { sign, type SignName } from './signs';
import { polished, polishedInside, toneIn, type State } from './surface';

// Drawn with a radius of 20 and scaled as a whole.
const RADIUS = 20;
const FACE = 16.5;
const REFLECTION = 'M-13.6-3C-13.4-10.6-7.6-15 0-15C7.6-15 13.4-10.6 13.6-3C9.6-.4 5-.1 0-.1C-5-.1-9.6-.4-13.6-3Z';

/** A dome: lit in its upper part, glowing at its foot. A pressed or disabled one is flat. */
const dome = ({ light, upper, lower, glow, ink }: Tone, raised: boolean) => {
  const round = radial(
    [stop(0, mix(upper, light, 0.2)), stop(0.55, upper), stop(0.85, lower), stop(1, mix(lower, ink, 0.4))],
    {
      centre: [0.5, 0.36],
      radius: 0.66,
    },
  );
  const foot = radial([stop(0, mix(glow, '#ffffff', 0.45), raised ? 0.95 : 0.25), stop(1, glow, 0)]);
  const [top, middle, end] = raised ? [0.7, 0.22, 0.08] : [0.2, 0.08, 0.04];
  const edgeLight = vertical([
    stop(0, '#ffffff', raised ? 0.9 : 0.25),
    stop(0.3, '#ffffff', 0.05),
    stop(0.7, '#ffffff', 0),
    stop(1, '#ffffff', 0.3),
  ]);
  return (
    circle(0, 0, FACE, raised ? round : vertical([mix(lower, ink, 0.35), upper])) +
    within(disc(FACE), ellipse(0, 17, 13, 7.5, foot)) +
    path(REFLECTION, vertical([stop(0, '#ffffff', top), stop(0.6, '#ffffff', middle), stop(1, '#ffffff', end)])) +
    circle(0, 0, 16, 'none', { stroke: edgeLight, strokeWidth: 0.8 })
  );
};

export interface RoundButtonOptions {
  /** Diameter. */
  size: number;
  sign: SignName;
  tone?: ToneName;
  state?: State;
  metal?: Metal;
  /** Size of the icon relative to the button. */
  signSize?: number;
}

/** A round button with an icon, centred on 0, 0. */
export const roundButton = ({
  size,
  sign: name,
  tone = edition().plain,
  state = 'normal',
  metal = edition().metal,
  signSize = 0.58,
}: RoundButtonOptions) => {
  const colours = toneIn(tone, state);
  const rim = state === 'disabled' ? 'dull' : metal;
  const letters = state === 'disabled' ? FAINT_LETTERS : undefined;
  const body =
    circle(0, 0, RADIUS + 0.7, OUTLINE) +
    circle(0, 0, RADIUS, polished(rim)) +
    circle(0, 0, 18, polishedInside(rim)) +
    circle(0, 0, 17.1, colours.ink) +
    dome(colours, state === 'normal') +
    at(0, 0.2, sign(name, { size: signSize * 2 * RADIUS, ink: colours.ink, colours: letters }));
  return scaled(
    size / (2 * RADIUS),
    circle(0, 2.6, 19.4, SHADOW, { opacity: 0.6, filter: blur(1.7) }) + at(0, state === 'pressed' ? 0.8 : 0, body),
  );
};
