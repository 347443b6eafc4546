/*
 * Draws the skip picture as a debounced button in the bottom right corner of its parent. `away`
 * runs from 0 to 1 and `between` turns it into a downward shift of 0 to 80, so at 0.5 the button
 * sits 40 lower. The component only reads that value; whoever owns it has to run the animation.
 */
import { Animated, StyleSheet } from 'react-native';
import { Button } from '#/components/button/Button';
import { Picture } from '#/components/image/Picture';
import { useWheelAssets } from '#/features/bonuses/wheel/useWheelAssets';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { between } from './spinMotion';

/** Shows the result at once. It slides away when the wheel is spun. */
export const SkipButton = ({ away, onPress }: { away: Animated.Value; onPress: () => void }) => {
  const { DAILY_SPIN_WHEEL_SKIP_BTN } = useWheelAssets();
  return (
    <Animated.View style={[styles.box, { transform: [{ translateY: between(away, 0, 80) }] }]}>
      <Button testID="daily-wheel-skip-button" imageStyle={styles.face} isDebounce onPress={onPress}>
        <Picture source={DAILY_SPIN_WHEEL_SKIP_BTN} alt="Skip" style={styles.face} />
      </Button>
    </Animated.View>
  );
};

/**
 * Being absolute, the box takes no room from its siblings, and its slide moves nothing else.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    right: 8,
    bottom: tabletPhone(18, 8),
    width: tabletPhone(182, 91),
    height: tabletPhone(58, 29),
    alignItems: 'center',
    justifyContent: 'center',
  },
  face: { width: rf(tabletPhone(65, 55)), height: rf(tabletPhone(30, 26)) },
});
