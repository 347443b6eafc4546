/*
 * Picks a drawing from `ANIMATION` by its type and lays it over the screen while the feature flag
 * is on. The drawing's measured height feeds back through state into the optional vertical
 * stretch.
 */
import { type ComponentProps, type ComponentType, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useHasFeature } from '#/services/featureFlags/hasFeature';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { ANIMATION } from './animations';

type Drawn = keyof typeof ANIMATION;

/**
 * The type parameter ties `progress` to the chosen drawing: `XP_BAR_ANIMATION` accepts a loop,
 * `COLLECT_COINS_ANIMATION` only an animated value.
 */
type Props<Type extends Drawn> = {
  animationType: Type;
  /** The position in time, from 0 to 1; most animations also take a loop. */
  progress: ComponentProps<(typeof ANIMATION)[Type]>['progress'];
  containerStyle?: StyleProp<ViewStyle>;
  animationStyle?: StyleProp<ViewStyle>;
  /** Stretches the animation to `heightToScale`. */
  shouldScaleY?: boolean;
  heightToScale?: number;
};

/** A vector animation over part of a screen; touches pass through it. */
export const LottieAnimation = <Type extends Drawn>({
  animationType,
  progress,
  containerStyle,
  animationStyle,
  shouldScaleY = false,
  heightToScale,
}: Props<Type>) => {
  const isOn = useHasFeature(FeatureFlagKeys.FE_ANIMATION);
  const [height, setHeight] = useState(0);
  const Drawing = ANIMATION[animationType] as ComponentType<{ progress: typeof progress }>;
  if (!isOn) return null;

  // The height is 0 until the first layout, and the scale stays 1 until then, which avoids a
  // division by zero.
  const scaleY = heightToScale && height > 0 ? heightToScale / height : 1;
  // Scaling works from the centre, so the shift keeps the lower edge in place, 50 lower than
  // without the transform. From 100 to 200 high, it is -50 + 50 = 0.
  const transform = [{ translateY: (height - height * scaleY) / 2 + 50 }, { scaleY }];
  return (
    <View pointerEvents="none" style={[styles.holder, shouldScaleY && { transform }, containerStyle]}>
      <View
        style={[styles.animation, animationStyle]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        <Drawing progress={progress} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  holder: { position: 'absolute', width: '100%', zIndex: 10 },
  animation: { width: '100%' },
});
