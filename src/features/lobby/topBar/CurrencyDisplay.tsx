import { useRef } from 'react';
import { type ImageStyle, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Picture, type PictureSource } from '#/components/image/Picture';
import { Bar } from '#/components/progress/Bar';
import { type TooltipDetails, TooltipTypes } from '#/components/tooltip/types';
import { device } from '#/platform/device';
import { measureInApp } from '#/platform/measure';
import { shouldShowTooltip, tooltipDetails } from '#/state/featureRecords';
import { setPosition } from '#/state/interface';
import { useAppDispatch } from '#/state/store';
import { wp } from '#/theme/responsiveSize';
import { barBackgroundGradientStops } from './barGradients';
import { BarRim } from './BarRim';
import { CurrencyGlow } from './CurrencyGlow';
import { currencyText } from './currencyText';
import type { ChangeTooltipType } from './useTooltipType';

type Props = {
  /** The currency's name, for screen readers. */
  label: string;
  value: number;
  source: PictureSource;
  iconStyle?: StyleProp<ImageStyle>;
  currencyType: typeof TooltipTypes.COINS | typeof TooltipTypes.LOYALTY;
  /** Runs when the tooltip with the full balance is pressed. */
  onClick: () => void;
  /** Also calls `onClick` on a press on the display, unless that shows the tooltip. */
  enableOnClick?: boolean;
  /** Shows only the icon, when another display needs the space. */
  imageOnly?: boolean;
  /** Coins are landing on the display. */
  shouldRunAnimation?: boolean;
  changeTooltipType: ChangeTooltipType;
  /** Size and place of the tooltip. */
  tooltipStyle: ViewStyle;
};

/** Half the width of a tooltip's arrow, and its height. */
const ARROW = 20;
/** From the tooltip's left edge to the arrow's tip. Centred below the icon, the box would lie over the BUY button. */
const TIP_AT = ARROW + 14;
/** The lower edge of the icon in its picture. */
const ICON_EDGE = 0.8;

/** One of the player's balances. A large one is abbreviated, and a press shows it in full. */
export const CurrencyDisplay = ({
  label,
  value,
  source,
  iconStyle,
  currencyType,
  onClick,
  enableOnClick = false,
  imageOnly = false,
  shouldRunAnimation = false,
  changeTooltipType,
  tooltipStyle,
}: Props) => {
  const dispatch = useAppDispatch();
  const { displayText, rawValue, truncated } = currencyText(value);

  const showFullValue = (containerStyle: ViewStyle, tipStyle?: ViewStyle) => {
    const record: TooltipDetails = {
      disableChildren: true,
      title: rawValue,
      source,
      containerStyle,
      tipStyle,
      actionHandler: onClick,
    };
    changeTooltipType(currencyType);
    dispatch(tooltipDetails(record));
    dispatch(shouldShowTooltip(true));
  };

  const row = useRef<View>(null);
  /** The icon's place depends on what else is in the bar. The box stays below the mission's countdown. */
  const showBelowIcon = () =>
    measureInApp(row.current, (x, y, width, height) => {
      const arrowHeight = Number(tooltipStyle.top) - (y + height * ICON_EDGE);
      showFullValue(
        { ...tooltipStyle, right: undefined, left: x + width / 2 - TIP_AT },
        { left: TIP_AT - ARROW, transformOrigin: 'bottom', transform: [{ scaleY: arrowHeight / ARROW }] },
      );
    });
  const onPress = () => {
    if (imageOnly) showBelowIcon();
    else if (truncated) showFullValue(tooltipStyle);
    else onClick();
  };
  const isButton = imageOnly || truncated || enableOnClick;

  /** Stores the flying coins' target, which is the display in the left half of the screen. */
  const reportPosition = () =>
    measureInApp(row.current, (x, y, width, height) => {
      if (x < device.screen().width / 2) dispatch(setPosition({ component: 'CurrencyDisplay', x, y, width, height }));
    });

  return (
    <Pressable
      role={isButton ? 'button' : 'group'}
      aria-label={`${label}: ${rawValue}`}
      disabled={!isButton}
      onPress={onPress}
      style={dimWhenPressed(styles.display)}
    >
      <View ref={row} onLayout={reportPosition}>
        {shouldRunAnimation && <CurrencyGlow />}
        {imageOnly ? (
          <Picture source={source} style={[styles.icon, iconStyle]} />
        ) : (
          <>
            <BarRim />
            <Bar
              barIcon={source}
              barIconStyle={iconStyle}
              label={displayText}
              barTextStyle={[styles.text, currencyType === TooltipTypes.COINS ? styles.coins : styles.loyalty]}
              backgroundGradientStops={barBackgroundGradientStops}
              fillGradientStops={barBackgroundGradientStops}
            />
          </>
        )}
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  display: { width: '100%', zIndex: 100 },
  icon: { width: wp(4), height: wp(4) },
  text: { textAlign: 'center', fontWeight: '700' },
  coins: { left: 0, marginLeft: wp(1) },
  loyalty: { left: -wp(1), marginLeft: wp(3) },
});
