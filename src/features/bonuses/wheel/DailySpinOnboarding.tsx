/*
 * Shows a full-screen picture that closes when pressed. The press does no more than close the
 * popup; the server command that opened it is acknowledged and cleared by the closing handler, so
 * this also happens when the popup is closed in another way.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { acknowledgeCommand } from '#/features/bonuses/popups/acknowledgeCommand';
import { finishPopup } from '#/features/bonuses/popups/finishPopup';
import { useOwnCommand } from '#/features/bonuses/popups/useOwnCommand';
import type { ModalComponent } from '#/services/navigation/modalComponent';
import { useWhenClosed } from '#/services/navigation/useWhenClosed';
import { requestClearCommand } from '#/shared/appEventBus';
import { Routes } from '#/shared/routes';
import { TestIds } from '#/shared/testIds';
import { useWheelAssets } from './useWheelAssets';

/**
 * Both steps belong in the closing handler. Moved into `clickHandler`, they would be skipped
 * whenever the popup goes away without a press.
 */
const useDailySpinOnboarding = () => {
  const command = useOwnCommand(Routes.DailySpinOnboarding, 'DAILY_WHEEL_ONBOARDING');
  useWhenClosed(Routes.DailySpinOnboarding, () => {
    // The command or its modal may be absent, in which case the action passed on is undefined.
    acknowledgeCommand(command, command?.modal?.onDisplayAction);
    requestClearCommand(command);
  });
  return { clickHandler: () => finishPopup(Routes.DailySpinOnboarding) };
};

/**
 * The picture depends on the wheel's asset package and is not bundled with this component.
 */
const Onboarding = () => {
  const { clickHandler } = useDailySpinOnboarding();
  const { DAILY_SPIN_INFO_POPUP } = useWheelAssets();
  return (
    <Pressable
      testID={TestIds.DAILY_WHEEL_ONBOARDING_WRAPPER}
      role="button"
      aria-label="Daily spin"
      onPress={clickHandler}
      style={StyleSheet.absoluteFill}
    >
      <Picture source={DAILY_SPIN_INFO_POPUP} style={StyleSheet.absoluteFill} />
    </Pressable>
  );
};

/** Introduces the daily wheel before a new player's first spin. */
export const DailySpinOnboarding: ModalComponent = Object.assign(Onboarding, { hideDefaultBackground: true });
