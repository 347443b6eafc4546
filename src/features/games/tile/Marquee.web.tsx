import { StyleSheet, View, type ViewStyle } from 'react-native';
import { GAP, type MarqueeProps, REST, ROUND_MS } from './marqueeParts';

/** Shows its text, then scrolls it once through the window. A CSS animation needs no JavaScript per frame. */
export const Marquee = ({ width, children }: MarqueeProps) => {
  const copy = [styles.copy, { minWidth: width + GAP }];
  return (
    <View style={[styles.window, { width }]}>
      <View style={styles.row}>
        <View style={copy}>{children}</View>
        <View style={copy} aria-hidden>
          {children}
        </View>
      </View>
    </View>
  );
};

/** Keyframes work only in a style sheet, not inline. */
const running = {
  animationKeyframes: {
    [`${100 * REST}%`]: { transform: 'translateX(0)' },
    '100%': { transform: 'translateX(-50%)' },
  },
  animationDuration: `${ROUND_MS}ms`,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as ViewStyle;

const styles = StyleSheet.create({
  window: { marginBottom: '3%', overflow: 'hidden' },
  row: { flexDirection: 'row', alignSelf: 'flex-start', ...running },
  copy: { paddingRight: GAP, alignItems: 'center' },
});
