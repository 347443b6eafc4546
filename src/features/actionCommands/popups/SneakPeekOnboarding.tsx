/*
 * Shows a full-screen poster that acts as one large button. A press plays the click sound, opens
 * the inbox and then accepts the popup's promise.
 */
import poster from '@edition/images/SneakPeek/sneak_peek_onboarding.png';
import { Pressable, StyleSheet } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Picture } from '#/components/image/Picture';
import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';
import { SoundManager } from '#/services/audio/soundManager';
import type { ModalComponent } from '#/services/navigation/modalComponent';
import { openPopup } from '#/services/navigation/openPopup';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { Routes } from '#/shared/routes';

/** Sneak peeks are started from a message in the inbox. */
const openInbox = () => {
  SoundManager.onClick();
  openPopup(Routes.Social);
  queryParamProxy.modalPromiseAccept();
};

/** Explains sneak peeks, once to each player. */
const SneakPeekPoster = () => (
  <Pressable role="button" aria-label="Sneak peek" onPress={openInbox} style={dimWhenPressed()}>
    <Picture source={poster} style={styles.poster} />
  </Pressable>
);

/**
 * The frame's close button is hidden, so the press on the poster is the way on that this popup
 * offers.
 */
export const SneakPeekOnboarding: ModalComponent = Object.assign(SneakPeekPoster, {
  hideDefaultBackground: true,
  hideCloseButton: true,
  disableDefaultPadding: true,
});

/**
 * Measured once when the module loads, so the poster keeps this size if the window changes later.
 */
const { width, height } = getDeviceWidthHeight();
const styles = StyleSheet.create({ poster: { width, height } });
