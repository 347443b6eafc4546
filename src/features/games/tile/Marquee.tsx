import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { onAnimationThread } from '../../../platform/animation';
import { GAP, type MarqueeProps, PASS_MS } from './marqueeParts';

/** Scrolls its text in a seamless loop. */
export const Marquee = ({ children }: MarqueeProps) => {
  const [pass] = useState(() => new Animated.Value(0));
  const [width, setWidth] = useState(0);
  useEffect(() => {
    const running = Animated.loop(
      Animated.timing(pass, { toValue: 1, duration: PASS_MS, easing: (time) => time, ...onAnimationThread }),
    );
    running.start();
    return () => running.stop();
  }, [pass]);

  const translateX = pass.interpolate({ inputRange: [0, 1], outputRange: [0, -width] });
  return (
    <View style={styles.window}>
      <Animated.View style={[styles.row, { transform: [{ translateX }] }]}>
        <View style={styles.copy} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
          {children}
        </View>
        <View style={styles.copy}>{children}</View>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  window: { width: '82%', marginBottom: '1.5%', overflow: 'hidden' },
  /** As wide as its text needs. */
  row: { flexDirection: 'row', alignSelf: 'flex-start' },
  copy: { paddingRight: GAP },
});
