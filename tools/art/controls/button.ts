import { mix } from '../core/colour';
import { blur } from '../core/filters';
import { polar, roundedBox, short, xy } from '../core/geometry';
import { stop, vertical } from '../core/paint';
import { at, box, line, path, scaled, within } from '../core/shapes';
import { edition } from '../editions';
import type { Metal, Tone, ToneName } from '../tones';
import { FAINT_LETTERS, label } from './label';
import { gloss, layers, polishedInside, toneIn, type State } from './surface';

export interface PlateOptions {
  width: number;
  height: number;
  radius?: number;
  tone?: ToneName;
  state?: State;
  metal?: Metal;
}

// Every button is drawn 44 units high and scaled as a whole, so that rims and highlights keep their proportions.
const HEIGHT = 44;
const RIM = 2.7;
const FACE = RIM + 0.7;

/** How far a pressed button goes down. */
const TRAVEL = 1.6;

/** The specular highlight of a glossy button: a short arc and a dot, always in the upper left corner. */
const reflection = (radius: number) => {
  const reach = Math.max(radius - 3.4, 2);
  const onArc = (angle: number) => xy(polar(reach, angle, [radius, radius]));
  return (
    line(`M${onArc(196)}A${short(reach)} ${short(reach)} 0 0 1 ${onArc(236)}`, '#ffffff', 1.9, { opacity: 0.9 }) +
    line(`M${onArc(252)}l.01 0`, '#ffffff', 1.8, { opacity: 0.8 })
  );
};

const faceColours = ({ light, upper, lower, glow, ink }: Tone, pressed: boolean) =>
  pressed
    ? [
        stop(0, mix(lower, ink, 0.55)),
        stop(0.22, mix(lower, ink, 0.2)),
        stop(0.6, lower),
        stop(1, mix(upper, glow, 0.4)),
      ]
    : [
        stop(0, mix(light, upper, 0.25)),
        stop(0.2, mix(light, upper, 0.62)),
        stop(0.47, upper),
        stop(0.53, mix(upper, lower, 0.85)),
        stop(0.72, lower),
        stop(1, glow),
      ];

/** The coloured face inside the rim: body, shade along its edge, glow at its foot, light on its upper half. */
const face = (width: number, height: number, radius: number, tone: Tone, state: State) => {
  const normal = state === 'normal';
  const outline = roundedBox(0, 0, width, height, radius);
  const { layer } = layers(width, height, radius);
  const edgeShade = layer(-1, 'none', {
    stroke: tone.ink,
    strokeWidth: 3.4,
    opacity: 0.55,
    filter: blur(1.3),
  });
  const footGlow = vertical([stop(0, tone.glow, 0), stop(1, mix(tone.glow, '#ffffff', 0.35), normal ? 0.8 : 0.3)]);
  const edgeLight = vertical([
    stop(0, '#ffffff', normal ? 0.95 : 0.3),
    stop(0.28, '#ffffff', 0.1),
    stop(0.6, '#ffffff', 0),
    stop(1, '#ffffff', 0.25),
  ]);
  const strength = { normal: 0.62, pressed: 0.07, disabled: 0.16 }[state];
  return (
    path(outline, vertical(faceColours(tone, state === 'pressed'))) +
    within(outline, edgeShade + box(0, height * 0.74, width, height * 0.3, 0, footGlow)) +
    box(2.2, 1.5, width - 4.4, height * 0.43, Math.min(radius - 1.6, height * 0.3), gloss(strength)) +
    (normal ? reflection(Math.min(radius, height / 2)) : '') +
    layer(0.5, 'none', { stroke: edgeLight, strokeWidth: 0.9 })
  );
};

const drawn = (width: number, radius: number, tone: Tone, state: State, metal: Metal) => {
  const { layer, rim, shadow } = layers(width, HEIGHT, radius);
  const pressed = state === 'pressed';
  // The lip is the thickness of the face, seen below it.
  const lip = state === 'normal' ? 3 : 1.2;
  const lipColour = vertical([
    stop(0.6, mix(tone.lower, tone.ink, 0.45)),
    stop(0.93, mix(tone.lower, tone.ink, 0.35)),
    stop(1, tone.glow),
  ]);
  const faceWidth = width - 2 * FACE;
  const faceHeight = HEIGHT - 2 * FACE - lip;
  const body =
    rim(metal) +
    layer(RIM - 1, polishedInside(metal)) +
    layer(RIM, tone.ink) +
    layer(FACE, lipColour) +
    at(FACE, FACE, face(faceWidth, faceHeight, radius - FACE, tone, state));
  return shadow(3.2, 2.1, pressed ? 0.45 : 0.6) + at(0, pressed ? TRAVEL : 0, body);
};

/** A button's body without a label. Its middle is plain, so it can be nine-sliced and stretched. */
export const plate = ({
  width,
  height,
  radius = height / 2,
  tone = 'green',
  state = 'normal',
  metal = edition().metal,
}: PlateOptions) => {
  const scale = height / HEIGHT;
  const rim = state === 'disabled' ? 'dull' : metal;
  return scaled(scale, drawn(width / scale, radius / scale, toneIn(tone, state), state, rim));
};

export interface ButtonOptions extends PlateOptions {
  label: string;
  /** Font size of the label. */
  size?: number;
}

/** A button with its label, from its upper left corner. */
export const button = ({ label: text, size, ...options }: ButtonOptions) => {
  const { width, height, tone = 'green', state = 'normal' } = options;
  const rise = { normal: -0.03, pressed: 0.035, disabled: 0 }[state] * height;
  const colours = state === 'disabled' ? FAINT_LETTERS : undefined;
  const lettering = label(text, size ?? height * 0.4, { ink: toneIn(tone, state).ink, colours });
  return plate(options) + at(width / 2, height / 2 + rise, lettering);
};
