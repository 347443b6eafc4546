/*
 * Stacks the pictures of the wheel, the slot labels and the hub button, and ties them to the
 * shared animated values. An outer view carries the slides, an inner one the rotation, so the
 * frame, pointer and button move with the wheel but do not turn. The component starts no animation
 * itself: it reports the settled picture and the press through callbacks, and the values it is
 * given do the rest.
 */
import { useMemo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import type { SpinnerItem } from '#/features/bonuses/wheel/dailyWheelData';
import { useWheelAssets } from '#/features/bonuses/wheel/useWheelAssets';
import { hp } from '#/theme/responsiveSize';
import { PrizeLight } from './PrizeLight';
import { SlotLabel } from './SlotLabel';
import { SpinButton } from './SpinButton';
import { between, type SpinValues, STEP, type Step } from './spinMotion';
import { WHEEL_SIDE, wheelLayer } from './wheelSize';

type Props = {
  step: Step;
  /** The wheel has slid in and can be spun. */
  isReady: boolean;
  values: SpinValues;
  /**
   * While this is undefined the face is drawn without labels.
   */
  spinnerItems?: SpinnerItem[];
  /** Called when the face's picture has loaded or failed. */
  onFaceSettled: () => void;
  onSpin: () => void;
};

/** The wheel, drawn in layers that slide together. Only the face turns. */
export const Wheel = ({ step, isReady, values, spinnerItems, onFaceSettled, onSpin }: Props) => {
  const assets = useWheelAssets();
  // `wheelInAnim` lifts the wheel from hp(120) below its place, and `wheelPostSpinAnim` then
  // shifts it left by 55 percent of hp(120). The rotation is negated because `spinAnim` counts
  // counter-clockwise. Interpolation goes on past its input range, so the stop value for slot 4,
  // -1440 + 90 - 1 = -1351, becomes 1351 degrees clockwise. The slot started at 90, so it ends at
  // 1441, one degree past three o'clock.
  const { place, turn } = useMemo(
    () => ({
      place: [
        { translateY: between(values.wheelInAnim, hp(120), 0) },
        { translateX: between(values.wheelPostSpinAnim, 0, -hp(120) * 0.55) },
      ],
      turn: [{ rotate: values.spinAnim.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '-360deg'] }) }],
    }),
    [values],
  );

  // Later children lie on top. The button has to stay last so that no picture covers it.
  return (
    <View style={styles.stage}>
      <Animated.View style={[styles.wheel, { transform: place }]}>
        <Animated.View testID="daily-wheel-face" style={[styles.face, { transform: turn }]}>
          <Picture source={assets.DAILY_SPIN_WHEEL} style={wheelLayer} onLoad={onFaceSettled} onError={onFaceSettled} />
          {spinnerItems?.map((item, position) => (
            // oxlint-disable-next-line react/no-array-index-key -- a slot is its position
            <SlotLabel key={position} item={item} position={position} />
          ))}
        </Animated.View>
        <PrizeLight brightness={values.prizeAnim} />
        <Picture source={assets.DAILY_SPIN_WHEEL_FRAME} style={wheelLayer} />
        <Picture source={assets.DAILY_SPIN_WHEEL_TICKER} style={wheelLayer} />
        <Picture source={assets.DAILY_SPIN_WHEEL_SPIN_BTN} style={wheelLayer} />
        <SpinButton isWaiting={step === STEP.WAITING} isReady={isReady} onPress={onSpin} />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  stage: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  wheel: { width: WHEEL_SIDE, height: WHEEL_SIDE, alignItems: 'center', justifyContent: 'center' },
  face: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
});
