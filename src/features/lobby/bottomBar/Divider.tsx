import divider from '@edition/images/Divider.png';
import { StyleSheet } from 'react-native';
import { Picture } from '../../../components/image/Picture';
import { useThemeContext } from '../../../theme/ThemeContext';

/** Between two of the bar's buttons. */
export const Divider = () => (
  <Picture source={divider} resizeMode="stretch" style={[styles.divider, useThemeContext().BottomBar.Divider]} />
);

const styles = StyleSheet.create({ divider: { alignSelf: 'flex-end' } });
