/*
 * Fills the screen with one picture and lays an X over it, which is also the back key. Closing
 * does more than dismiss: it moves the onboarding to its last step and reports the tutorial to
 * analytics. `useEndOfFavouritesOnboarding` waits for that step, and then marks the flow as seen
 * and clears it.
 */
import unlocked from '@edition/images/Favorites_Info_Popup/Info_popup.png';
import { StyleSheet, View } from 'react-native';
import { CloseButton } from '#/components/frames/CloseButton';
import { Picture } from '#/components/image/Picture';
import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { isPopupOpen } from '#/services/navigation/isPopupOpen';
import type { ModalComponent, ModalProps } from '#/services/navigation/modalComponent';
import { Routes } from '#/shared/routes';
import { FAVOURITE_ONBOARDING_STEPS, ONBOARDING_FLOWS, setOnboardingStep } from '#/state/onboarding';
import { useAppDispatch } from '#/state/store';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

const id = ONBOARDING_FLOWS.FAVOURITES;

const Announcement = ({ dismissModal }: ModalProps) => {
  const dispatch = useAppDispatch();
  const close = () => {
    // A press while the picture slides out would start the onboarding again.
    if (!isPopupOpen(Routes.FavouritesUnlocked)) return;
    // Must come after the check above, since dismissing is what makes `isPopupOpen` turn false for
    // the next press.
    dismissModal();
    dispatch(setOnboardingStep(FAVOURITE_ONBOARDING_STEPS.FINISH));
    // Both events are sent in one go, the start before the step, because this popup is the
    // tutorial's single reported step.
    MetricsFacade.sendEvent(EVENT_TYPES.TUTORIAL_STARTED, { id });
    MetricsFacade.sendEvent(EVENT_TYPES.TUTORIAL_STEP_COMPLETE, { id, step: 1 });
  };
  return (
    <View style={[styles.screen, getDeviceWidthHeight()]}>
      <Picture source={unlocked} style={styles.picture} />
      <CloseButton isBackKey onPress={close} style={styles.close} />
    </View>
  );
};

/** Tells the player, once, that favourites are now unlocked. */
export const FavouritesUnlocked: ModalComponent = Object.assign(Announcement, {
  hideDefaultBackground: true,
  hideCloseButton: true,
  disableDefaultPadding: true,
});

/**
 * Used for both width and height, so the X stays square on every device.
 */
const buttonSize = rf(tabletPhone(40, 45));

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: '100%' },
  close: {
    position: 'absolute',
    top: rf(tabletPhone(3, 17)),
    right: rf(tabletPhone(10, 15)),
    width: buttonSize,
    height: buttonSize,
    zIndex: 1,
  },
});
