/*
 * Fills the hub of the wheel with either a pressable text or a logo. While `isWaiting` holds, the
 * text can be pressed, and `isReady` decides whether it pulses. After that the logo takes its
 * place and the hub no longer reacts to presses.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { LoopingKeyframes } from '#/components/animation/LoopingKeyframes';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Picture } from '#/components/image/Picture';
import { RichText } from '#/components/text/RichText';
import { StrokedText } from '#/components/text/StrokedText';
import { useWheelAssets } from '#/features/bonuses/wheel/useWheelAssets';
import { getText } from '#/services/texts/getText';
import { TestIds } from '#/shared/testIds';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { hp, wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';

/**
 * `isReady` does not block `onPress`: it sets only the pulse and `aria-busy`. An early press still
 * reaches the handler, which has to ignore it, as `nextStepHandler` in `useSpin` does.
 */
type Props = { isWaiting: boolean; isReady: boolean; onPress: () => void };

/**
 * One beat lasts 1100 ms. Its frames start and end at scale 1, so the loop repeats without a jump:
 * step 4 gives 1 + 0.14 * 0.5 = 1.07, and step 8, the middle, gives the peak of 1.14.
 */
const BEAT = { durationMs: 1100 };
/** Larger and smaller along a sine curve. */
const BEAT_FRAMES = Array.from({ length: 17 }, (_frame, step) => ({
  at: step / 16,
  scale: 1 + 0.14 * Math.sin((Math.PI * step) / 16) ** 2,
}));

/** The hub button: SPIN, pulsing once it can be pressed. Shows the logo after the spin has started. */
export const SpinButton = ({ isWaiting, isReady, onPress }: Props) => {
  const { WheelSpinText } = useThemeContext().DailySpin;
  const { DAILY_SPIN_WHEEL_BTN_LOGO } = useWheelAssets();
  return (
    <View testID={TestIds.DAILY_WHEEL_BUTTON}>
      {isWaiting ? (
        <Pressable role="button" aria-busy={!isReady} onPress={onPress} style={dimWhenPressed(styles.touchArea)}>
          <LoopingKeyframes progress={isReady ? BEAT : undefined} frames={BEAT_FRAMES}>
            <StrokedText strokeColor={BUTTON_STROKES.GREEN} strokeWidth={1}>
              <RichText weight={700} style={WheelSpinText}>
                {getText('SPIN')}
              </RichText>
            </StrokedText>
          </LoopingKeyframes>
        </Pressable>
      ) : (
        <Picture source={DAILY_SPIN_WHEEL_BTN_LOGO} style={styles.logo} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  touchArea: { width: hp(30), height: hp(30), alignItems: 'center', justifyContent: 'center' },
  logo: { width: wp(8), height: wp(8) },
});
