import { ActivityIndicator, StyleSheet } from 'react-native';
import { palette } from '../../../theme/palette';

/** Stands in for a panel's content. */
export const Spinner = () => <ActivityIndicator size="large" color={palette.primary[9]} style={styles.fill} />;

const styles = StyleSheet.create({ fill: { flex: 1 } });
