/*
 * Draws one notice as a dialog over the whole screen: a dimmed backdrop, a header with optional
 * help and close buttons, a scrolling message and up to two action buttons. What is shown comes
 * from the notification record, and whether the notice is open is decided by its owner, since the
 * dialog can only call close. The backdrop and the confirm button call it only for a closable
 * notice, the close and cancel buttons without a check, because their presence already makes the
 * notice closable.
 */
import dangerButton from '@edition/images/RoundedRect_Danger.png';
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { CloseButton } from '#/components/frames/CloseButton';
import { DeclarativeBackHandler } from '#/components/frames/DeclarativeBackHandler';
import { HeaderLink } from '#/components/frames/HeaderLink';
import { ModalBacking } from '#/components/frames/ModalBacking';
import { FullModalHeader } from '#/components/headers/FullModalHeader';
import { RichText } from '#/components/text/RichText';
import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';
import { useDialogFocus } from '#/platform/focus';
import { onPressHelp } from '#/services/links/onPressHelp';
import { getText } from '#/services/texts/getText';
import { TestIds } from '#/shared/testIds';
import { titleShadow } from '#/theme/base/titleShadow';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { hp, responsiveFontSize as rf } from '#/theme/responsiveSize';
import type { NotificationRecord } from './useNotification';

/**
 * In NotificationProvider close removes only the notice it was created for, so calling it after an
 * action has put up another one leaves the new one open.
 */
type Props = { notification: NotificationRecord; close: () => void };

/** The notice dialog. With neither a close nor a cancel button only its caller can close it. */
export const NotificationModal = ({ notification, close }: Props) => {
  const { title, message, button, buttonAction, hideCloseButton, hideHelpButton, hasCancelButton, cancelAction } =
    notification;
  // With hideCloseButton set and no cancel button this is falsy: a press on the backdrop does
  // nothing, and the confirm button runs its action but leaves the notice up. A cancel button
  // alone is enough to make the backdrop close it.
  const isClosable = !hideCloseButton || hasCancelButton;
  // Constantly true, as the provider mounts this component only while there is a notice.
  const frame = useDialogFocus(true);
  return (
    <View ref={frame} role="alertdialog" aria-modal aria-label={title} style={styles.layer}>
      {/* The back key neither closes a notice nor reaches the screen behind it. */}
      <DeclarativeBackHandler handler={() => true} />
      <Pressable accessible={false} tabIndex={-1} style={styles.backdrop} onPress={() => isClosable && close()} />
      <View style={styles.box}>
        <ModalBacking />
        <View style={styles.header}>
          <FullModalHeader />
          <RichText style={styles.title}>{title}</RichText>
          {!hideHelpButton && (
            <View style={styles.help}>
              <HeaderLink label={getText('NEED_HELP')} onPress={onPressHelp} style={styles.helpText} />
            </View>
          )}
          {!hideCloseButton && <CloseButton onPress={close} style={styles.close} />}
        </View>
        <View style={[styles.body, tabletPhone(styles.centred, { paddingTop: button ? '10%' : '15%' })]}>
          <ScrollView style={styles.message}>
            <RichText style={styles.messageText}>{message}</RichText>
          </ScrollView>
          <View style={styles.actions}>
            {button && (
              <Button
                imageSource={primaryButton}
                label={button}
                textStroke={BUTTON_STROKES.PRIMARY}
                containerStyle={styles.button}
                testID={TestIds.NOTIFICATION_MODAL_CONFIRM_BUTTON}
                onPress={() => {
                  // The action is optional, and without one the button merely closes. It is not
                  // awaited, so the notice closes while asynchronous work is still running; if it
                  // throws, close is not reached.
                  buttonAction?.();
                  if (isClosable) close();
                }}
              />
            )}
            {hasCancelButton && (
              <Button
                imageSource={dangerButton}
                label={getText('CANCEL')}
                textStroke={BUTTON_STROKES.DANGER}
                containerStyle={styles.button}
                testID={TestIds.NOTIFICATION_MODAL_CANCEL_BUTTON}
                onPress={() => {
                  // Runs only for the cancel button. The close button and the backdrop close the
                  // notice without calling cancelAction.
                  cancelAction?.();
                  close();
                }}
              />
            )}
          </View>
        </View>
      </View>
    </View>
  );
};

/**
 * Chosen as pairs, so that header and body together fill the box: 12% + 88% or 18% + 82%. Change
 * both numbers of a pair together.
 */
const [headerHeight, bodyHeight] = tabletPhone(['12%', '88%'], ['18%', '82%']);

/**
 * The box width is the device width at module load less 250, and does not follow a later resize.
 * The message has flexGrow 0, so a short text takes only the height it needs and the buttons
 * follow directly below it. With space-evenly a single button ends up in the centre.
 */
const styles = StyleSheet.create({
  /** The padding leaves room for the close button, which overhangs the box. */
  layer: { ...StyleSheet.absoluteFill, zIndex: 100_000, alignItems: 'center', paddingVertical: hp(tabletPhone(12, 6)) },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: palette.common[0], opacity: 0.85 },
  box: { width: getDeviceWidthHeight().width - 250, height: '100%' },
  header: { height: headerHeight, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: rf(19), textTransform: 'uppercase', textAlign: 'center', ...titleShadow },
  help: { position: 'absolute', left: 20 },
  helpText: { fontSize: rf(12) },
  close: { position: 'absolute', top: -20, right: -25, width: '10%', height: '100%' },
  body: { height: bodyHeight, paddingHorizontal: '4%', paddingBottom: rf(12) },
  centred: { justifyContent: 'center' },
  message: { flexGrow: 0 },
  messageText: { fontSize: rf(13), textAlign: 'center' },
  actions: { width: '100%', flexDirection: 'row', justifyContent: 'space-evenly' },
  button: { marginTop: 50, alignItems: 'center' },
});
