import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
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
import { move } from './spinMotion';

type Props = { isWaiting: boolean; isReady: boolean; onPress: () => void };

const useBeat = (isOn: boolean) => {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (!isOn) return undefined;
    const beat = Animated.loop(Animated.sequence([move(scale, 1.14, 550), move(scale, 1, 550)]));
    beat.start();
    return () => beat.stop();
  }, [isOn, scale]);
  return scale;
};

/** The hub button: SPIN, pulsing once it can be pressed. Shows the logo after the spin has started. */
export const SpinButton = ({ isWaiting, isReady, onPress }: Props) => {
  const { WheelSpinText } = useThemeContext().DailySpin;
  const { DAILY_SPIN_WHEEL_BTN_LOGO } = useWheelAssets();
  const scale = useBeat(isWaiting && isReady);
  return (
    <View testID={TestIds.DAILY_WHEEL_BUTTON}>
      {isWaiting ? (
        <Pressable role="button" aria-busy={!isReady} onPress={onPress} style={dimWhenPressed(styles.touchArea)}>
          <Animated.View style={{ transform: [{ scale }] }}>
            <StrokedText strokeColor={BUTTON_STROKES.GREEN} strokeWidth={1}>
              <RichText weight={700} style={WheelSpinText}>
                {getText('SPIN')}
              </RichText>
            </StrokedText>
          </Animated.View>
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
