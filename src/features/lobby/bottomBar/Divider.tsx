/*
 * Draws the line between two slots, stretched to the theme's Divider style and held at the bottom
 * of the row.
 */
import divider from '@edition/images/Divider.png';
import { StyleSheet } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { useThemeContext } from '#/theme/ThemeContext';

export const Divider = () => (
  <Picture source={divider} resizeMode="stretch" style={[styles.divider, useThemeContext().BottomBar.Divider]} />
);

const styles = StyleSheet.create({ divider: { alignSelf: 'flex-end' } });
