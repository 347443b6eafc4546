import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { wp } from '#/theme/responsiveSize';
import { Keyframes } from './Keyframes';
import type { Progress } from './keyframeTypes';

const LIGHT = 'rgba(255, 255, 255, 0.6)';
const BLUR = wp(1.2);
/** The light is the shadow of an unseen line beside it: right below its line, a shadow has a jagged gap. */
const ASIDE = 3 * BLUR;

/** A soft highlight that crosses its box from left to right. It fades in and out, so it needs no clipping. */
export const Glint = ({ progress }: { progress: Progress }) => {
  const [width, setWidth] = useState(0);
  const frames = useMemo(
    () => [0, 0.25, 0.75, 1].map((at) => ({ at, opacity: at > 0 && at < 1 ? 1 : 0, translateX: at * width })),
    [width],
  );
  return (
    <View testID="glint" style={styles.box} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Keyframes progress={progress} frames={frames} style={styles.carrier}>
        <View style={styles.light} />
      </Keyframes>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { flex: 1, minHeight: wp(2) },
  carrier: { flex: 1, width: 2, marginVertical: BLUR },
  light: {
    flex: 1,
    boxShadow: `${ASIDE}px 0 ${BLUR}px ${BLUR / 2}px ${LIGHT}`,
    transform: [{ rotate: '20deg' }, { translateX: -ASIDE }],
  },
});
