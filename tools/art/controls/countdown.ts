import { mix } from '../core/colour';
import { blur } from '../core/filters';
import { polar, wedge, xy } from '../core/geometry';
import { stop, vertical } from '../core/paint';
import { at, box, circle, line, path } from '../core/shapes';
import { edition } from '../editions';
import { OUTLINE } from '../tones';
import { label, WHITE_LETTERS } from './label';
import { layers, polished } from './surface';

/** By urgency: the strip's colours, and the fraction of the dial that is still filled. */
const STAGES = {
  calm: { light: '#9a5ae0', ground: '#4b1283', ink: '#1f0342', hand: '#b98cff', left: 0.78 },
  soon: { light: '#ffc25a', ground: '#c25a00', ink: '#5c2300', hand: '#ffb42e', left: 0.4 },
  lastMinute: { light: '#ff9a80', ground: '#c4141a', ink: '#520408', hand: '#ff4a38', left: 0.1 },
};

const HANDS = '#2b0452';

/** A clock face, radius 12; what is left of the hour is coloured. */
export const dial = (colour: string, left: number) => {
  const end = left * 360 - 90;
  return (
    circle(0, 1, 12.2, OUTLINE) +
    circle(0, 0, 11.4, polished(edition().metal)) +
    circle(0, 0, 9.2, vertical([stop(0, '#d9cbe8'), stop(0.4, '#ffffff')])) +
    path(wedge(7.4, -90, end), colour) +
    line(`M0 0V-5.8M0 0L${xy(polar(4.4, end))}`, HANDS, 1.9) +
    circle(0, 0, 1.6, HANDS) +
    line('M-7-4.6A8.4 8.4 0 0 1-2-8.2', '#ffffff', 1.4)
  );
};

export interface CountdownOptions {
  width: number;
  height: number;
  time: string;
  stage?: keyof typeof STAGES;
}

/** The time left for an offer, from its upper left corner. In the last minute it glows. */
export const countdown = ({ width, height, time, stage = 'calm' }: CountdownOptions) => {
  const { light, ground, ink, hand, left } = STAGES[stage];
  const { layer, rim, shadow } = layers(width, height);
  const alarm = stage === 'lastMinute';
  const glow = layer(-3, '#ff2a20', { opacity: 0.85, filter: blur(4) });
  return (
    (alarm ? glow : shadow()) +
    rim(edition().metal) +
    layer(1.7, vertical([ink, mix(ground, ink, 0.35), ground])) +
    box(height, height - 3.6, width - height * 1.5, 0.8, 0.4, light, { opacity: 0.8 }) +
    at(
      width / 2 + height * 0.36,
      height / 2,
      label(time, height * 0.52, {
        ink,
        inkWidth: height * 0.12,
        colours: alarm ? ['#ffffff', '#fff0a0', '#ffd75e'] : WHITE_LETTERS,
      }),
    ) +
    at(height / 2, height / 2, dial(hand, left), { scale: (height * 0.56) / 12 })
  );
};
