// Blank buttons that the app labels, buttons with a fixed label, and small icons.
import { button, plate, type PlateOptions } from '../controls/button';
import { checkBox } from '../controls/choices';
import { roundButton } from '../controls/roundButton';
import { sign, type SignName } from '../controls/signs';
import type { Picture, Pictures } from '../core/picture';
import { polyline } from '../core/geometry';
import { fading } from '../core/paint';
import { at, circle, group, line } from '../core/shapes';
import { edition, editionName } from '../editions';
import { TONES, type ToneName } from '../tones';

/** Room for the rim at the sides, and for the shadow below. */
const [SIDE, FOOT] = [2, 5];

interface Face {
  width: number;
  height: number;
  scale?: number;
  tone: () => ToneName;
  state?: PlateOptions['state'];
  label?: string;
  /** Font size relative to the height. */
  size?: number;
}

/** A button that fills its picture. */
const face = ({ width, height, scale = 3, tone, state, label, size = 0.36 }: Face): Picture => ({
  width,
  height,
  scale,
  draw: () => {
    const inner = {
      width: width - 2 * SIDE,
      height: height - FOOT,
      radius: (height - FOOT) * edition().corner,
      tone: tone(),
      state,
    };
    return at(SIDE, 1, label ? button({ ...inner, label, size: height * size }) : plate(inner));
  },
});

/** The common button: the app writes on it, and draws it in many sizes. */
const labelled = (tone: () => ToneName, state?: PlateOptions['state']) => face({ width: 194, height: 60, tone, state });

/** The same as a wide button, for a row of its own. */
const wide = (tone: () => ToneName, state?: PlateOptions['state']) => face({ width: 364, height: 60, tone, state });

const rank = (name: 'primary' | 'secondary' | 'tertiary' | 'quaternary') => () => edition().buttons[name];

const always = (tone: ToneName) => () => tone;

const round = (name: SignName, tone?: ToneName): Picture => ({
  width: 60,
  height: 60,
  scale: 3,
  draw: () => at(30, 29, roundButton({ size: 54, sign: name, tone })),
});

/** A white icon without a button, with a dark edge. */
const bare = (name: SignName, turn = 0): Picture => ({
  width: 28,
  height: 28,
  scale: 4,
  draw: () => at(14, 14, sign(name, { size: 26, ink: TONES[edition().plain].ink }), { turn }),
});

const mirrored = (picture: Picture): Picture => ({
  ...picture,
  draw: () => group(picture.draw(), { transform: `translate(${picture.width} 0) scale(-1 1)` }),
});

const tickBox = (checked: boolean): Picture => ({
  width: 28,
  height: 28,
  scale: 4,
  draw: () => at(1.5, 1, checkBox({ size: 25, checked })),
});

export const buttons: Pictures = {
  'RoundedRect_Primary.png': labelled(rank('primary')),
  'RoundedRect_Secondary.png': labelled(rank('secondary')),
  'RoundedRect_Tertiary.png': labelled(rank('tertiary')),
  'RoundedRect_Quaternary.png': labelled(rank('quaternary')),
  'RoundedRect_Danger.png': labelled(always('red')),
  'RoundedRect_Blue.png': labelled(always('blue')),
  'RoundedRect_Disabled.png': labelled(always('grey')),
  'Pink_Button.png': labelled(always('pink')),
  'Orange_Button.png': labelled(always('orange')),
  'roundedrect-primary-wide.png': wide(rank('primary')),
  'roundedrect-tertiary-wide.png': wide(rank('tertiary')),
  // In kez only the start screen's guest button has this face, and it is never disabled.
  'roundedrect-disabled-wide.png': wide(() => (editionName() === 'kez' ? 'violet' : 'grey')),
  'Form_Continue_Button.png': face({ width: 190, height: 60, tone: rank('primary'), label: 'CONTINUE' }),
  'Rate_Now_Button.png': face({ width: 156, height: 60, tone: rank('primary'), label: 'RATE NOW' }),
  'ClickHere_Button.png': face({ width: 188, height: 60, tone: rank('primary'), label: 'CLICK HERE' }),
  'Link_Account_Info/Link_now_button.png': face({ width: 188, height: 60, tone: rank('primary'), label: 'LINK NOW' }),
  'Rewards_Center_Assets/Link_Button.png': face({ width: 188, height: 60, tone: rank('primary'), label: 'LINK CARD' }),
  'Promo_Links_Assets/Buy_Now_Button.png': face({ width: 190, height: 60, tone: rank('primary'), label: 'BUY NOW' }),
  'FTUE/skip_button.png': face({
    width: 100,
    height: 30,
    scale: 5,
    tone: () => edition().plain,
    label: 'SKIP',
    size: 0.42,
  }),
  'CloseButton.png': round('close', 'red'),
  'Close_Button.png': round('close', 'red'),
  'Back_Button.png': round('back'),
  'Back_Arrow.png': round('back'),
  'Right_Arrow.png': mirrored(round('back', 'pink')),
  'Settings/Forward_Arrow.png': {
    width: 16,
    height: 24,
    scale: 4,
    draw: () =>
      line(
        polyline([
          [4, 4],
          [12, 12],
          [4, 20],
        ]),
        '#ffffff',
        3.4,
      ),
  },
  'caret_down.png': {
    width: 30,
    height: 20,
    scale: 3,
    draw: () =>
      line(
        polyline([
          [5, 5],
          [15, 15],
          [25, 5],
        ]),
        '#ffffff',
        4.4,
      ),
  },
  'Icon_Show.png': bare('eye'),
  'Icon_Hide.png': bare('eyeClosed'),
  'Checkbox.png': tickBox(true),
  'Checkbox_Deselected.png': tickBox(false),
  'Mark.png': bare('tick'),
  'Slider/dot-selected.png': {
    width: 40,
    height: 40,
    scale: 2.5,
    draw: () =>
      circle(20, 20, 19, fading('#ffd75e', 0.8)) +
      circle(20, 20, 9.5, '#2a1400') +
      circle(20, 20, 8, '#ffc533') +
      circle(20, 17.6, 4.6, '#fff6c0'),
  },
  'Slider/dot-unselected.png': {
    width: 40,
    height: 40,
    scale: 2.5,
    draw: () =>
      circle(20, 20, 7.6, '#0a0210') +
      circle(20, 20, 6.2, edition().hall[0]) +
      circle(20, 21.4, 4.4, edition().hall[1]),
  },
};
