import bar from '@edition/images/Bottom_Bar_Assets/Backing.png';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Picture } from '#/components/image/Picture';
import { device } from '#/platform/device';
import { IS_IOS } from '#/platform/device/platformChecks';
import { BottomBarHeight } from '#/theme/lobbyMetrics';
import { palette } from '#/theme/palette';

const NO_INSETS = { frame: { x: 0, y: 0, width: 0, height: 0 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

/** Window widths of the iPhones that have a home indicator at the bottom edge. */
const WITH_HOME_BAR = [780, 844, 852, 926];
const hasHomeBar = IS_IOS && WITH_HOME_BAR.includes(device.window().width);

/** The safe area in which a game is rendered. The edge of the lobby's bottom bar fills the rest of the screen. */
export const GameArea = ({ children }: { children?: ReactNode }) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics ?? NO_INSETS}>
    <SafeAreaView edges={['bottom']} style={[styles.area, hasHomeBar && styles.aboveHomeBar]}>
      <View style={styles.game}>{children}</View>
      <View>
        <Picture source={bar} resizeMode="stretch" style={styles.bar} />
      </View>
    </SafeAreaView>
  </SafeAreaProvider>
);

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden', backgroundColor: palette.common[0] },
  game: { flex: 1 },
  bar: { position: 'absolute', top: 0, width: '100%', height: BottomBarHeight.height },
  aboveHomeBar: { paddingBottom: 20 },
});
