/*
 * Lays out the daily wheel screen and leads the player from the spin to the collected result.
 * `useGetDailyBonusData` supplies the day's data and the claim, and `useSpin` takes both and owns
 * the current step and the animation values. The wheel, the skip button and the bottom bar all
 * advance through the same `nextStepHandler`, and the step decides which of them is shown. The
 * components share the animation values, so they move together.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import type { ModalComponent, ModalProps } from '#/services/navigation/modalComponent';
import { tabletPhone } from '#/theme/deviceChoice';
import { SkipButton } from './spin/SkipButton';
import { SKIP_SPEED, STEP } from './spin/spinMotion';
import { useSpin } from './spin/useSpin';
import { Wheel } from './spin/Wheel';
import { InfoPopUp } from './streak/InfoPopUp';
import { StreakColumn } from './streak/StreakColumn';
import { BottomBar } from './totals/BottomBar';
import { useGetDailyBonusData } from './useGetDailyBonusData';
import { useWheelAssets } from './useWheelAssets';

/** The daily wheel with the login streak and the totals. As a root screen it has no popup to dismiss. */
export const DailySpinScreen = ({ dismissModal }: Partial<Pick<ModalProps, 'dismissModal'>>) => {
  const { data, hasAssets, isLoading, claimDailyBonus } = useGetDailyBonusData(dismissModal);
  // Slot 0 stands in while the data is loading or when the reply has no prize index. The claim is
  // handed over because the step sequence decides when it is sent.
  const { step, isReady, values, animateWheelIn, nextStepHandler } = useSpin(
    data?.bonusInfo.PRIZE_INDEX ?? 0,
    claimDailyBonus,
  );
  const { DAILY_SPIN_BACKGROUND } = useWheelAssets();
  const [showInfoModal, setShowInfoModal] = useState(false);
  const toggleInfoModal = () => setShowInfoModal((isShown) => !isShown);
  // Must stay below the hooks, since React needs the same hooks to run in each render, with or
  // without the pictures.
  if (!hasAssets) return null;

  // Later siblings lie over earlier ones. The results layer covers the whole screen, so `box-none`
  // lets touches beside its children through to the wheel. The handlers are wrapped in arrows so
  // that a press event cannot end up as the speed argument, which the skip button alone sets.
  return (
    <View style={styles.screen}>
      <Picture source={DAILY_SPIN_BACKGROUND} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <Wheel
        step={step}
        isReady={isReady}
        values={values}
        spinnerItems={data?.spinnerItems}
        onFaceSettled={animateWheelIn}
        onSpin={() => nextStepHandler()}
      />
      <View style={styles.results} pointerEvents="box-none">
        {data && (
          <StreakColumn data={data} values={values} isShown={step === STEP.RESULT} toggleInfoModal={toggleInfoModal} />
        )}
        <BottomBar
          data={data}
          bottomAnim={values.bottomAnim}
          isShown={step === STEP.RESULT}
          isLoading={isLoading}
          onCollect={() => nextStepHandler()}
        />
      </View>
      {step !== STEP.RESULT && (
        <SkipButton away={values.fastForwardButtonAnim} onPress={() => nextStepHandler(SKIP_SPEED)} />
      )}
      <InfoPopUp showInfoModal={showInfoModal} toggleInfoModal={toggleInfoModal} />
    </View>
  );
};

/**
 * `Object.assign` changes its first argument, so the flags go on a new wrapper. Put on
 * `DailySpinScreen` itself, they would also mark the root screen.
 */
export const DailySpin: ModalComponent = Object.assign((props: ModalProps) => <DailySpinScreen {...props} />, {
  hideCloseButton: true,
  hideOverlay: true,
  hideDefaultBackground: true,
  AsModalProps: { style: { padding: 0, flex: 1 }, animationType: 'slide', disableBackDismiss: true } as const,
});

/**
 * `top` follows the spread and so replaces the zero from `absoluteFill`; in front of it, it would
 * have no effect.
 */
const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  results: {
    ...StyleSheet.absoluteFill,
    top: tabletPhone('10%', 0),
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
  },
});
