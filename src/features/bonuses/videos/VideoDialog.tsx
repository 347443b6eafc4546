/*
 * Draws a shaded dialog over the video, with a button to close and sometimes one to go on
 * watching. It keeps no state: whether `onKeepWatching` is given decides the texts, the look and
 * the number of buttons, and the parent reacts to the presses.
 */
import dangerButton from '@edition/images/RoundedRect_Danger.png';
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { ModalBacking } from '#/components/frames/ModalBacking';
import { DialogHeader } from '#/components/headers/DialogHeader';
import { getText } from '#/services/texts/getText';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';

type Props = {
  /**
   * Leaves the video for good, in both views.
   */
  onClose: () => void;
  /** Given for the leave warning, absent for the error view. */
  onKeepWatching?: () => void;
};

/** The dialog over the video: the leave warning or the error view. */
export const VideoDialog = ({ onClose, onKeepWatching }: Props) => {
  const theme = useThemeContext().VideoAds;
  // One test picks title, subtitle and look together, so they cannot disagree. The second button
  // below depends on the same prop, so the error view never offers to keep watching.
  const [title, subtitle, look] = onKeepWatching
    ? [getText('ARE_YOU_SURE'), getText('WILL_NOT_RECEIVE_COINS'), theme.ConfirmText]
    : [getText('VIDEO_ERROR'), getText('DEFAULT_ERROR_MESSAGE'), theme.ErrorText];
  // Only the close button asks for debouncing, since it leaves the popup. A second press on the
  // other one merely hides the warning again.
  return (
    <View style={[styles.overlay, theme.DialogShade]}>
      <View style={styles.dialog}>
        <ModalBacking />
        <DialogHeader title={title} subtitle={subtitle} theme={look} />
        <View style={styles.buttons}>
          <Button
            label={getText('CLOSE_VIDEO_MODAL')}
            imageSource={dangerButton}
            imageStyle={styles.button}
            textStyle={theme.CloseButton}
            textStroke={BUTTON_STROKES.DANGER}
            isDebounce
            onPress={onClose}
          />
          {onKeepWatching && (
            <Button
              label={getText('KEEP_WATCHING')}
              imageSource={primaryButton}
              imageStyle={styles.button}
              textStyle={theme.KeepWatchingText}
              textStroke={BUTTON_STROKES.PRIMARY}
              onPress={onKeepWatching}
            />
          )}
        </View>
      </View>
    </View>
  );
};

/**
 * The overlay repeats the margin and corner radius of the frame in `VideoScreen`, so change them
 * together or the shade no longer matches the video. `maxWidth` caps the dialog on narrow screens:
 * if `rf(490)` gave 490, a parent 500 wide would limit it to 480.
 */
const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    margin: rf(6),
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dialog: { width: rf(490), maxWidth: '96%', height: rf(tabletPhone(230, 200)) },
  buttons: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  button: { width: rf(180), height: rf(54) },
});
