/*
 * Builds one countdown text and either returns it bare or wraps it in a badge that picks its
 * colour from the same end date. Text and badge each keep their own clock, so neither passes the
 * time to the other.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import type { CounterType } from '#/shared/countdown';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import type { TextLook } from '#/theme/themeStyles';
import { TimerBadge, type TimerThresholds } from './TimerBadge';
import { TimeRemainingText } from './TimeRemainingText';

type Props = {
  endDate: number | Date;
  counterType?: CounterType;
  endTimerCallback?: () => void;
} & (
  | { justTimerText: true; style?: StyleProp<TextLook> }
  | { justTimerText?: false; style?: StyleProp<ViewStyle>; timerBackgroundThresholds?: TimerThresholds }
);

/** A countdown on a badge, or its text alone. */
export const CountdownTimer = ({ endDate, counterType, endTimerCallback, ...look }: Props) => {
  const countdown = (style: StyleProp<TextLook>) => (
    <TimeRemainingText until={endDate} counterType={counterType} endTimerCallback={endTimerCallback} style={style} />
  );
  // Checking the flag on `look` narrows the union: `style` is a text style here and a view style
  // below. A given text style replaces `styles.time` instead of adding to it.
  if (look.justTimerText) return countdown(look.style ?? styles.time);
  return (
    <TimerBadge endDate={endDate} thresholds={look.timerBackgroundThresholds} style={look.style}>
      {countdown(styles.time)}
    </TimerBadge>
  );
};

const styles = StyleSheet.create({ time: { width: '75%', fontSize: rf(10), marginLeft: rf(3) } });
