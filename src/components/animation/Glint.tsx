import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { wp } from '../../theme/responsiveSize';

const LIGHT = 'rgba(255, 255, 255, 0.6)';
const BLUR = wp(1.2);

/** A soft highlight that crosses its box from left to right. It fades in and out, so it needs no clipping. */
export const Glint = ({ progress }: { progress: Animated.Value }) => {
  const [width, setWidth] = useState(0);
  const opacity = progress.interpolate({ inputRange: [0, 0.25, 0.75, 1], outputRange: [0, 1, 1, 0] });
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [0, width] });
  return (
    <View testID="glint" style={styles.box} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Animated.View style={[styles.light, { opacity, transform: [{ translateX }, { rotate: '20deg' }] }]} />
    </View>
  );
};

const styles = StyleSheet.create({
  box: { flex: 1, minHeight: wp(2) },
  light: {
    flex: 1,
    width: 2,
    marginVertical: BLUR,
    backgroundColor: LIGHT,
    boxShadow: `0 0 ${BLUR}px ${BLUR / 2}px ${LIGHT}`,
  },
});
