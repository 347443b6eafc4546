/*
 * Draws a thin line across the full width by stretching one picture to height 2.
 */
import divider from '@edition/images/Settings/Settings_Divider.png';
import { StyleSheet } from 'react-native';
import { Picture } from '#/components/image/Picture';

export const Divider = () => <Picture source={divider} resizeMode="stretch" style={styles.line} />;

const styles = StyleSheet.create({ line: { width: '100%', height: 2 } });
