import type { ImageStyle, ViewStyle } from 'react-native';
import type { TextLook } from '../../theme/themeStyles';
import type { PictureSource } from '../image/Picture';

/** What a tooltip is about. The lobby shows one at a time. */
export const TooltipTypes = {
  COINS: 'coinBar',
  XP: 'xpBar',
  TIER: 'tierBar',
  LOYALTY: 'loyaltyBar',
  FTUE: 'ftue',
  MISSIONS: 'missions',
  EVENTS: 'events',
} as const;
export type TooltipType = (typeof TooltipTypes)[keyof typeof TooltipTypes];

type Look = {
  /** Slides in from above, or out again. Without it the tooltip stands still. */
  animationState?: 'in' | 'out';
  containerStyle?: ViewStyle;
  /** Where the arrow stands; the middle unless told otherwise. */
  tipStyle?: ViewStyle;
  showArrow?: boolean;
  /** The arrow is below the box. */
  bottom?: boolean;
  source?: PictureSource;
  subTitle?: string;
  titleStyle?: TextLook;
  subTitleStyle?: TextLook;
  /** A line of light under the title. */
  showDivider?: boolean;
  dividerStyle?: ImageStyle;
  /** For a press on the content. */
  actionHandler?: () => void;
};

export type TooltipProps = Look & { displayText?: string; imageStyle?: ImageStyle };

/** The tooltip that any part of the app may put over the lobby, as the store keeps it. */
export type TooltipDetails = Look & {
  title?: string;
  gameImageStyle?: ImageStyle;
  popUpType?: TooltipType;
  /** The loyalty card's tooltip has a button of its own, which also closes it. */
  tooltipButtonLabel?: string;
  tooltipClickHandler?: () => void;
  changeTooltipType?: () => void;
  /** Picture and words of the tooltip's own, in place of the title alone. */
  disableChildren?: boolean;
  displayTextStyle?: TextLook;
  /** The whole tooltip is a button. `top` and `left` are its place. */
  clickAbleTooltip?: boolean;
  left?: ViewStyle['left'];
  top?: ViewStyle['top'];
  /** A button under the title. */
  button?: boolean;
  buttonTitle?: string;
  buttonColor?: string;
  buttonAction?: { modal: string; type?: string };
};
