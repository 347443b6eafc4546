import { StyleSheet, View, type ViewStyle } from 'react-native';
import { GAP, type MarqueeProps, PASS_MS } from './marqueeParts';

/** Scrolls its text in a loop with a CSS animation, which needs no JavaScript per frame. */
export const Marquee = ({ children }: MarqueeProps) => (
  <View style={styles.window}>
    <View style={styles.row}>
      <View style={styles.copy}>{children}</View>
      <View style={styles.copy} aria-hidden>
        {children}
      </View>
    </View>
  </View>
);

/** Keyframes work only in a style sheet, not inline. */
const running = {
  animationKeyframes: { '100%': { transform: 'translateX(-50%)' } },
  animationDuration: `${PASS_MS}ms`,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as ViewStyle;

const styles = StyleSheet.create({
  window: { width: '82%', marginBottom: '1.5%', overflow: 'hidden' },
  row: { flexDirection: 'row', alignSelf: 'flex-start', ...running },
  copy: { paddingRight: GAP },
});
