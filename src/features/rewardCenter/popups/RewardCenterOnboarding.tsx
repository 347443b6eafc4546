/*
 * Shows a greeting picture that leads into the reward center when pressed. Until the picture has
 * loaded, a spinner is shown and the press is disabled. A tap and a failed load take the same
 * path: close the popup, record the greeting as seen, then navigate.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PictureButton } from '#/components/button/PictureButton';
import { Spinner } from '#/features/rewardCenter/components/Spinner';
import { useRewardCenterAssets } from '#/features/rewardCenter/useRewardCenterAssets';
import { isPopupOpen } from '#/services/navigation/isPopupOpen';
import type { ModalComponent, ModalProps } from '#/services/navigation/modalComponent';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { Routes } from '#/shared/routes';
import {
  ONBOARDING_FLOWS,
  onboardingSeen,
  REWARD_CENTER_ONBOARDING_STEPS,
  setOnboardingStep,
} from '#/state/onboarding';
import { store } from '#/state/store';
import { hp } from '#/theme/responsiveSize';

const Greeting = ({ dismissModal, navigation }: ModalProps) => {
  // Undefined while there is no assets map. The button is then mounted without a source, and the
  // spinner stays until a picture has loaded.
  const picture = useRewardCenterAssets()?.REWARD_CENTER_ONBOARDING;
  const [isDrawn, setIsDrawn] = useState(false);
  const clickHandler = () => {
    // The handler can be called more than once, by a second tap or by a late load error. Once the
    // popup is closed, this check keeps it from dismissing and navigating again.
    if (!isPopupOpen(Routes.RewardCenterOnboarding)) return;
    dismissModal();
    store.dispatch(setOnboardingStep(REWARD_CENTER_ONBOARDING_STEPS.SECOND_VISIT));
    // Read when the handler runs, so the mark is stored for the player of that moment and not of
    // an earlier render.
    const playerId = store.getState().playerInfo.playerId ?? '';
    store.dispatch(onboardingSeen({ playerId, onboarding: ONBOARDING_FLOWS.REWARD_CENTER }));
    queryParamProxy.navigate(navigation, Routes.RewardCenter);
  };
  return (
    <View style={styles.greeting}>
      {!isDrawn && <Spinner />}
      <PictureButton
        label="Open the reward center"
        source={picture}
        disabled={!isDrawn}
        style={StyleSheet.absoluteFill}
        onPress={clickHandler}
        onLoad={() => setIsDrawn(true)}
        // Opens without the greeting, which would otherwise keep the reward center closed for good.
        onError={clickHandler}
      />
    </View>
  );
};

/** Greets a player at the first visit; a tap leads in. */
export const RewardCenterOnboarding: ModalComponent = Object.assign(Greeting, {
  hideDefaultBackground: true,
  disableDefaultPadding: true,
});

/**
 * The 30 is taken off after scaling, so it is the same on every screen size.
 */
const styles = StyleSheet.create({ greeting: { width: '100%', height: hp(100) - 30 } });
