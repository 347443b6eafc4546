import { ActivityIndicator, StyleSheet } from 'react-native';
import { palette } from '#/theme/palette';

/** Fills a panel while its content loads. */
export const Spinner = () => <ActivityIndicator size="large" color={palette.primary[9]} style={styles.fill} />;

const styles = StyleSheet.create({ fill: { flex: 1 } });
