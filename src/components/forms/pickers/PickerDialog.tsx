/*
 * Places a centred panel with an optional title over a veil that covers the screen. The veil is a
 * sibling drawn before the panel, not its parent, so a tap inside the panel does not reach it and
 * close the dialog. A request from the modal, the back handler and the veil all lead to the same
 * `close`.
 */
import type { ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { DeclarativeBackHandler } from '#/components/frames/DeclarativeBackHandler';
import { ModalBacking } from '#/components/frames/ModalBacking';
import { FontText } from '#/components/text/FontText';
import { palette } from '#/theme/palette';
import { hp, responsiveFontSize as rf, wp } from '#/theme/responsiveSize';

/**
 * The modal is visible for as long as it is mounted, so `close` must make the caller stop
 * rendering it.
 */
type Props = { title?: string; close: () => void; children: ReactNode };

/** A full-screen picker dialog. The back key or a tap outside closes it without a change. */
export const PickerDialog = ({ title, close, children }: Props) => (
  <Modal
    transparent
    supportedOrientations={['landscape']}
    statusBarTranslucent
    navigationBarTranslucent
    onRequestClose={close}
  >
    <DeclarativeBackHandler
      handler={() => {
        close();
        // True follows the convention of React Native's `BackHandler`: the press has been handled.
        return true;
      }}
    />
    <View style={styles.layer}>
      <Pressable accessible={false} tabIndex={-1} style={styles.veil} onPress={close} />
      <View style={styles.panel}>
        <ModalBacking />
        {title ? (
          <FontText weight={600} style={styles.title}>
            {title}
          </FontText>
        ) : null}
        {children}
      </View>
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: palette.common[26] },
  panel: { width: wp(50), maxHeight: hp(88), padding: rf(14), gap: rf(8) },
  title: { fontSize: rf(15), textAlign: 'center' },
});
