/*
 * Provides the two kinds of row in the settings menu: a button that leads elsewhere, and a switch
 * bound to a stored setting. The switch holds no state of its own. A press calls `toggleSetting`,
 * which asks the server and then updates the store, and the selector here brings the new value
 * back.
 */
import forwardArrow from '@edition/images/Settings/Forward_Arrow.png';
import { Pressable, StyleSheet, View } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { Divider } from '#/features/settings/components/Divider';
import { SettingSwitch } from '#/features/settings/components/SettingSwitch';
import type { SettingName } from '#/state/playerInfo';
import { useAppSelector } from '#/state/store';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { listButtonTextStyle } from './listButtonTextStyle';
import { toggleSetting } from './toggleSetting';

/**
 * The label's flex fills the row and pushes the arrow to the right edge. The whole row takes the
 * press, not just the arrow.
 */
export const ListButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <View style={styles.holder}>
    <Pressable role="button" onPress={onPress} style={dimWhenPressed(styles.row, 0.3)}>
      <FontText style={[listButtonTextStyle(label), styles.label]}>{label}</FontText>
      <Picture source={forwardArrow} style={styles.arrow} />
    </Pressable>
    <Divider />
  </View>
);

export const SwitchRow = ({ label, setting }: { label: string; setting: SettingName }) => {
  const { Settings: theme } = useThemeContext();
  // A missing setting shows as off. `toggleSetting` negates the same store value, so the first
  // press then asks for on.
  const isOn = useAppSelector(({ playerInfo }) => Boolean(playerInfo[setting]));
  return (
    <View style={styles.holder}>
      <SettingSwitch
        label={label}
        value={isOn}
        onToggle={() => void toggleSetting(setting)}
        labelStyle={isOn ? listButtonTextStyle(label) : theme.SwitchDisabled}
        style={styles.row}
      />
      <Divider />
    </View>
  );
};

/**
 * `holder` lets each row take an equal share of its column's height, whichever kind it is.
 */
const styles = StyleSheet.create({
  holder: { flex: 1 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: rf(6) },
  label: { flex: 1 },
  arrow: { width: rf(18), height: rf(18), marginRight: rf(4) },
});
