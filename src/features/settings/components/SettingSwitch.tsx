/*
 * Draws a labelled switch that keeps no state of its own: a press calls `onToggle`, and the
 * position changes only when the caller passes a new `value`.
 */
import { Pressable, type StyleProp, StyleSheet, Switch, View, type ViewStyle } from 'react-native';
import { FontText } from '#/components/text/FontText';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import type { TextLook } from '#/theme/themeStyles';

type Props = {
  label: string;
  value: boolean;
  /**
   * Gets no argument, since the switch's new value is dropped; the caller must flip its own state.
   */
  onToggle: () => void;
  labelStyle: StyleProp<TextLook>;
  style?: StyleProp<ViewStyle>;
};

/** A controlled switch with its label on the left. */
export const SettingSwitch = ({ label, value, onToggle, labelStyle, style }: Props) => {
  // The thumb has one colour in both positions, so the track colour marks the state.
  const { on, off, thumb } = useThemeContext().Settings.SwitchColors;
  // react-native-web uses `activeThumbColor` while the switch is on.
  const thumbs = { thumbColor: thumb, activeThumbColor: thumb };
  return (
    <View style={[styles.row, style]}>
      <Pressable accessible={false} tabIndex={-1} onPress={onToggle} style={styles.label}>
        <FontText style={labelStyle}>{label}</FontText>
      </Pressable>
      <Switch
        aria-label={label}
        value={value}
        onValueChange={() => onToggle()}
        {...thumbs}
        trackColor={{ false: off, true: on }}
        ios_backgroundColor={off}
        style={styles.switch}
      />
    </View>
  );
};

/**
 * If `rf(80)` gives 96, the scale is 0.96, whereas `rf(0.8)` would lose the fraction.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flexGrow: 1, flexShrink: 1, alignSelf: 'stretch', justifyContent: 'center' },
  // `rf` rounds to whole numbers, so the scale is computed in percent.
  switch: { marginLeft: rf(16), marginRight: rf(6), transform: [{ scale: rf(80) / 100 }] },
});
