import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { palette } from '../../theme/palette';

/** Lies over a game until it can be seen. */
export const GameLoading = () => (
  <View style={styles.overlay} role="progressbar">
    <ActivityIndicator size="large" color={palette.primary[9]} />
  </View>
);

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    zIndex: 9999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.common[0],
  },
});
