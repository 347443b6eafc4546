/*
 * Builds a developer popup with two rows, one to open a game by its id and one to open a popup by
 * name. `makeCheatMenu` binds the list of names and returns the component, while `useCheatMenu`
 * holds the entries and does the navigation. Each call of `makeCheatMenu` returns a new component
 * type, so calling it during a render would remount the menu and lose what was entered.
 */
import caret from '@edition/images/caret_down.png';
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import type { ReactNode } from 'react';
import { Keyboard, Pressable, StyleSheet, TextInput, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { AutoFormInput } from '#/components/forms/AutoFormInput';
import { formColors } from '#/components/forms/formColors';
import { FormInputStyles } from '#/components/forms/FormInputStyles';
import { FormInputTypes } from '#/components/forms/FormInputTypes';
import { FontText } from '#/components/text/FontText';
import { Divider } from '#/features/settings/components/Divider';
import { SettingsHeader } from '#/features/settings/components/SettingsHeader';
import type { ModalComponent, ModalProps } from '#/services/navigation/modalComponent';
import { getText } from '#/services/texts/getText';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useCheatMenu } from './useCheatMenu';

/**
 * `children` is the input shown under the label, and `action` is the text of the button that acts
 * on it.
 */
type RowProps = { label: string; action: string; onPress: () => void; children: ReactNode };

/**
 * With `box-none` the row itself takes no touches, but its children do. A tap on the empty space
 * beside them can reach the full-size Pressable behind the rows, which closes the keyboard.
 */
const Row = ({ label, action, onPress, children }: RowProps) => (
  <View pointerEvents="box-none" style={styles.row}>
    <View style={styles.entry}>
      <FontText weight={600} style={styles.label}>
        {label}
      </FontText>
      {children}
    </View>
    <Button imageSource={primaryButton} label={action} textStroke={BUTTON_STROKES.PRIMARY} onPress={onPress} />
  </View>
);

/**
 * Each name serves as both label and value in the list. A null choice is turned into an empty
 * string, which the GO handler ignores.
 */
const CheatMenu = ({ navigation, modalNames }: ModalProps & { modalNames: string[] }) => {
  const menu = useCheatMenu(navigation);
  // Must stay below the hook call: the hook's effect closes the popup for other players, and this
  // return keeps the menu from being drawn meanwhile.
  if (!menu.isDevUser) return null;
  return (
    <View style={styles.panel}>
      <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={StyleSheet.absoluteFill} />
      <SettingsHeader title={getText('CHEAT_MENU')} height={tabletPhone(80, 48)} />
      <Row label={getText('OPEN_GAME')} action={getText('OPEN')} onPress={menu.handleTestGame}>
        <TextInput
          aria-label={getText('OPEN_GAME')}
          placeholder="Type the game id"
          placeholderTextColor={formColors.hint}
          keyboardType="numeric"
          disableFullscreenUI
          allowFontScaling={false}
          value={menu.gameId}
          onChangeText={menu.handleGameIdChange}
          style={[FormInputStyles.textField, FormInputStyles.customTextField, styles.input]}
        />
      </Row>
      <Divider />
      <Row label={getText('SELECT_MODAL')} action={getText('GO')} onPress={menu.handleGoToModalClick}>
        <AutoFormInput
          type={FormInputTypes.DROPDOWN}
          inputStyle
          placeholder="Select option..."
          options={modalNames.map((name) => ({ label: name, value: name }))}
          customDropdownIcon={caret}
          customInputStyle={styles.list}
          emitInput={({ value }) => menu.handleModalChange((value as string | null) ?? '')}
        />
      </Row>
    </View>
  );
};

/** For developers: opens any popup or game. The names come from the registry, which a feature cannot import. */
export const makeCheatMenu =
  (modalNames: string[]): ModalComponent =>
  (props: ModalProps) => <CheatMenu {...props} modalNames={modalNames} />;

/**
 * `entry` takes half of the row's width, and the button shares the remainder.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, alignSelf: 'stretch' },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  entry: { width: '50%' },
  label: { fontSize: rf(14) },
  input: { marginTop: rf(13) },
  list: { marginTop: 0 },
});
