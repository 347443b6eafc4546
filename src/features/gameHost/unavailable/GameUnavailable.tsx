/*
 * Combines an edition's message with a shared OK button in one modal. The button only dismisses
 * the modal; leaving the game is tied to unmounting, so the two cannot get out of step.
 */
import okButton from '@edition/images/RoundedRect_Primary.png';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { leaveGame } from '#/features/gameHost/leaveGame';
import type { ModalComponent, ModalProps } from '#/services/navigation/modalComponent';
import { getText } from '#/services/texts/getText';
import { generateRender } from '#/shared/editions';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { useThemeContext } from '#/theme/ThemeContext';
import { DefaultContainer, QuilborneContainer } from './containers';

/**
 * The editions differ only in this upper part; the button and the leaving behaviour below apply to
 * both.
 */
const Content = generateRender({ default: DefaultContainer, quilborne: QuilborneContainer });

/**
 * The effect returns `leaveGame` itself as its cleanup, and the empty dependency list delays it
 * until unmount. Calling it from the button as well would leave twice.
 */
const Notice = ({ dismissModal }: ModalProps) => {
  const theme = useThemeContext();
  // Leaves the game screen however the popup is closed: there is no game behind it.
  useEffect(() => leaveGame, []);
  return (
    <View style={styles.notice}>
      <Content />
      <Button
        label={getText('OK')}
        imageSource={okButton}
        imageStyle={theme.GameUnavailable.ButtonImageStyle}
        textStroke={BUTTON_STROKES.PRIMARY}
        containerStyle={styles.button}
        onPress={dismissModal}
      />
    </View>
  );
};

/** Tells the player that a game cannot be opened, and leads back to the lobby. */
export const GameUnavailable: ModalComponent = Object.assign(Notice, {
  AsModalProps: { style: { flex: 1, justifyContent: 'center' as const } },
  hideCloseButton: true,
});

/**
 * The percentages share one full-height column: the default content takes two blocks of 25% and
 * the button 30%, and `space-between` spreads what remains.
 */
const styles = StyleSheet.create({
  notice: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'space-between' },
  button: { width: '100%', height: '30%', marginTop: '2%', alignItems: 'center', justifyContent: 'center' },
});
