// The buttons that play the game: SPIN with its ring of bulbs, and the two that change the bet.
import { toneIn, type State } from '../controls/surface';
import { mix } from '../core/colour';
import { blur } from '../core/filters';
import { disc, polar, roundedBox, times, xy } from '../core/geometry';
import { fading, radial, stop, vertical } from '../core/paint';
import { at, circle, ellipse, group, line, path, within } from '../core/shapes';
import { gameTitle } from '../icons/gameTitle';
import { modelled } from '../icons/parts/figure';
import { GILT, STEEL } from '../icons/parts/metal';
import { edition } from '../editions';
import type { ToneName } from '../tones';

// Drawn with a radius of 100 and scaled as a whole.
const RADIUS = 100;
const DOME = 80;

const bulb = (i: number, lit: boolean) => {
  const [x, y] = polar(90.5, i * 18);
  return (
    circle(x, y, 7.5, fading(lit ? '#ffffff' : '#fff6c0', lit ? 1 : 0.8)) +
    circle(x, y, 3.4, '#ffffff', { stroke: '#a85c00', strokeWidth: 0.5 })
  );
};

/** The dome's specular highlight. */
const REFLECTION = 'M-67 -16C-64 -59 -32 -74 0 -74C32 -74 64 -59 67 -16Q0 -42 -67 -16Z';

interface Dome {
  size: number;
  tone: ToneName;
  state: State;
  bulbs?: boolean;
  /** The dome's label or icon. */
  face: string;
}

/** A pressed dome sinks into its rim: it is smaller and darker, without its reflection, and in the shade of the rim. */
const domeButton = ({ size, tone, state, bulbs = false, face }: Dome) => {
  const { light, upper, lower, glow, ink } = toneIn(tone, state);
  const pressed = state === 'pressed';
  const colours = [mix(light, '#ffffff', 0.2), glow, mix(upper, lower, 0.5), mix(lower, ink, 0.5)];
  const round = pressed
    ? radial(colours.slice(1), { centre: [0.5, 0.6], radius: 0.62 })
    : radial(colours, { centre: [0.5, 0.3], radius: 0.78 });
  const relief = { depth: 5, softness: 4, light: pressed ? 0.15 : 0.85, shade: ink, shadeOpacity: 0.7 };
  const dome = [
    modelled(relief, circle(0, 0, DOME, round)),
    ellipse(0, 58, 50, 19, fading(light, pressed ? 0.35 : 0.85)),
    face,
    pressed ? '' : path(REFLECTION, vertical([stop(0, '#ffffff', 0.8), stop(1, '#ffffff', 0.12)])),
  ].join('');
  const rim = edition().metal === 'silver' ? STEEL : GILT;
  const rimShade = circle(0, 0, DOME, 'none', { stroke: ink, strokeWidth: 13, opacity: 0.6, filter: blur(5, 0.3) });
  return at(
    0,
    0,
    [
      circle(0, 7, RADIUS, '#000000', { opacity: 0.5, filter: blur(7, 0.2) }),
      modelled({ depth: 4, softness: 3, light: 0.95, shade: '#5a2400' }, circle(0, 0, RADIUS, rim)),
      circle(0, 0, RADIUS, 'none', { stroke: '#3a1400', strokeWidth: 3 }),
      ...(bulbs ? times(20, (i) => bulb(i, pressed)) : []),
      circle(0, 0, 83.5, '#1c0a04') + circle(0, 0, 81.5, vertical([ink, lower])),
      at(0, pressed ? 3.5 : 0, dome, { scale: pressed ? 0.955 : 1 }),
      pressed ? within(roundedBox(-82, -100, 164, 100), within(disc(82), rimShade)) : '',
    ].join(''),
    { scale: size / (2 * RADIUS) },
  );
};

/** Two arrows chasing each other around the word. */
const turning = () => {
  const arrow = (start: number) => {
    const [from, to] = [polar(60, start), polar(60, start + 112)];
    const head = `M${xy(polar(43, start + 108))}L${xy(polar(77, start + 108))}L${xy(polar(60, start + 136))}Z`;
    return (
      line(`M${xy(from)}A60 60 0 0 1 ${xy(to)}`, '#ffffff', 8.5) +
      path(head, '#ffffff', { stroke: '#ffffff', strokeWidth: 3, strokeLinejoin: 'round' })
    );
  };
  return group(arrow(205) + arrow(25), { opacity: 0.78 });
};

export interface SpinOptions {
  size: number;
  tone?: ToneName;
  state?: State;
}

export const spinButton = ({ size, tone = 'green', state = 'normal' }: SpinOptions) => {
  const { ink } = toneIn(tone, state);
  const word = gameTitle({
    lines: [{ text: 'SPIN', x: 0, y: 17, width: 106, height: 34 }],
    fill: vertical(['#ffffff', '#fffbe0', '#ffe27a']),
    rimWidth: 0,
    outline: ink,
    outlineWidth: 11,
    side: ink,
    thickness: 3,
    gloss: 0,
  });
  return domeButton({ size, tone, state, bulbs: true, face: turning() + word });
};

/** Raises or lowers the bet. At the limit it is disabled. */
export const betButton = (change: 'more' | 'less', { size, state = 'normal' }: { size: number; state?: State }) => {
  const bar = roundedBox(-36, -11, 72, 22, 9);
  const fill = state === 'disabled' ? '#d8d4e0' : '#ffffff';
  const sign = path(bar, fill) + (change === 'more' ? path(roundedBox(-11, -36, 22, 72, 9), fill) : '');
  return domeButton({ size, tone: edition().plain, state, face: sign });
};
