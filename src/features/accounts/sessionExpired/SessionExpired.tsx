/*
 * Shows a picture that is one large button and, when pressed, hands over to
 * `expireSessionHandler`, which ends at the start screen. The same `Notice` is wrapped twice:
 * `SessionExpired` brings its own modal frame, while `SessionExpiredPopup` carries its frame
 * settings as properties for whatever opens it as a popup. In both, the tutorial's highlight is
 * dealt with when the notice mounts.
 */
import sessionExpired from '@edition/images/Session_Expired_Image/Session_Expired_Image.png';
import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { JSModal } from '#/components/frames/JSModal';
import { Picture } from '#/components/image/Picture';
import type { ModalOptions } from '#/services/navigation/modalComponent';
import { getText } from '#/services/texts/getText';
import { setOnboardingFtueStep } from '#/state/onboarding';
import { store } from '#/state/store';
import { palette } from '#/theme/palette';
import { expireSessionHandler } from './expireSessionHandler';

/** Removes the tutorial's highlight, which would otherwise stay over the next screen. */
const removeHighlight = () => {
  const { ftueStep } = store.getState().currentOnboarding;
  // The current step is dispatched again unchanged, so the tutorial keeps its place.
  if (ftueStep !== null) store.dispatch(setOnboardingFtueStep(ftueStep));
};

const Notice = () => {
  // The empty list ties this to the mounting of the notice, not to its later renders.
  useEffect(removeHighlight, []);
  return (
    <Pressable
      role="button"
      aria-label={getText('SESSION_EXPIRED')}
      onPress={() => void expireSessionHandler()}
      style={dimWhenPressed(styles.notice)}
    >
      <Picture source={sessionExpired} style={styles.picture} />
    </Pressable>
  );
};

/** The "session expired" notice. Its only exit is the start screen. */
export const SessionExpired = () => (
  <JSModal isVisible zIndex={100} hideCloseButton disableDefaultPadding>
    <Notice />
  </JSModal>
);

/** The same notice as a popup over the lobby. */
export const SessionExpiredPopup = Object.assign(() => <Notice />, {
  AsModalProps: { style: { margin: 0, padding: 0, backgroundColor: palette.common[0] }, animationType: 'slide' },
  hideCloseButton: true,
  disableDefaultPadding: true,
  hideDefaultBackground: true,
} satisfies ModalOptions);

/**
 * Read only when a notice renders, so it may be declared after the components.
 */
const styles = StyleSheet.create({
  notice: { width: '70%', height: '70%' },
  picture: { width: '100%', height: '100%' },
});
