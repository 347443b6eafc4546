import type { ImageStyle, ViewStyle } from 'react-native';
import type { PictureSource } from '#/components/image/Picture';
import type { RouteName } from '#/shared/routes';
import type { TextLook } from '#/theme/themeStyles';

/** The kinds of tooltip. The lobby shows one at a time. */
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
  /** Slides in from above, or out again. Without it there is no animation. */
  animationState?: 'in' | 'out';
  containerStyle?: ViewStyle;
  /** Position of the arrow; centred by default. */
  tipStyle?: ViewStyle;
  showArrow?: boolean;
  /** The arrow is below the box. */
  bottom?: boolean;
  source?: PictureSource;
  subTitle?: string;
  titleStyle?: TextLook;
  subTitleStyle?: TextLook;
  /** Shows a divider under the title. */
  showDivider?: boolean;
  dividerStyle?: ImageStyle;
  /** Called when the content is pressed. */
  actionHandler?: () => void;
};

export type TooltipProps = Look & { displayText?: string; imageStyle?: ImageStyle };

/** The lobby's tooltip as kept in the store. Any part of the app may set it. */
export type TooltipDetails = Look & {
  title?: string;
  gameImageStyle?: ImageStyle;
  popUpType?: TooltipType;
  /** The loyalty card's tooltip has a button of its own, which also closes it. */
  tooltipButtonLabel?: string;
  tooltipClickHandler?: () => void;
  changeTooltipType?: () => void;
  /** Uses the tooltip's default layout (picture and texts) instead of the title alone. */
  disableChildren?: boolean;
  displayTextStyle?: TextLook;
  /** The whole tooltip is a button, positioned by `top` and `left`. */
  clickAbleTooltip?: boolean;
  left?: ViewStyle['left'];
  top?: ViewStyle['top'];
  /** A button under the title. */
  button?: boolean;
  buttonTitle?: string;
  buttonColor?: string;
  buttonAction?: { modal: RouteName; type?: string };
};
