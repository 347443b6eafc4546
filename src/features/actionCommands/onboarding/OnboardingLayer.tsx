/*
 * Shows the onboarding highlight kept in the store, and logs the steps of the game tutorial as
 * they change. `Spotlight` dims and blocks the surroundings, `Bubble` adds the message, and both
 * work from the same rectangle. The highlight and the step are independent: a highlight can appear
 * without a tutorial step, and then there is no skip button.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkipButton } from '#/components/button/SkipButton';
import { skipTutorialGame } from '#/features/gameHost/public';
import { FTUE_EVENT_TYPES } from '#/services/analytics/eventTypes';
import { sendFtueEvent } from '#/services/analytics/sendFtueEvent';
import { FTUE_STEPS_KEYS } from '#/shared/constants';
import { perPlayer } from '#/state/perPlayer';
import { useAppSelector } from '#/state/store';
import { Bubble } from './Bubble';
import { type Highlight, Spotlight } from './Spotlight';

const { INITIAL, HIGHLIGHT_A_GAME } = FTUE_STEPS_KEYS;

/**
 * Lives outside the component, so a remount on the same step does not log it again.
 */
const lastLogged = perPlayer((): { step: number } => ({ step: INITIAL }));

const logStep = (step: number) => {
  if (step <= INITIAL || step === lastLogged().step) return;
  lastLogged().step = step;
  // The start event goes out before the display event of the same step.
  if (step === HIGHLIGHT_A_GAME) sendFtueEvent(FTUE_EVENT_TYPES.START_GAME_TUTORIAL);
  sendFtueEvent(FTUE_EVENT_TYPES.DISPLAY_GAME_TUTORIAL_STEP, { step });
};

/** Draws the stored highlight over the whole app, with its bubble and the game tutorial's skip button. */
export const OnboardingLayer = () => {
  const { position, tooltip, ftueStep } = useAppSelector(({ currentOnboarding }) => currentOnboarding);
  // Hidden while a popup covers the highlighted view, whose buttons the layer would block, and while offline.
  const isHidden = useAppSelector(({ modal, device }) => Boolean(modal.modal) || !device.isConnected);
  const step = ftueStep ?? INITIAL;
  // Must stay above the early return, because hooks have to run on each render. As a result a step
  // is logged even while the layer is hidden.
  useEffect(() => logStep(step), [step]);
  if (isHidden || !position?.x || !position.y || !position.width || !position.height) return null;

  // Without a `func` on the highlight, `onPress` stays undefined and `Bubble` adds no pressable
  // area.
  const { message, position: side, customStyles } = tooltip;
  const highlight: Highlight = position;
  return (
    <View pointerEvents="box-none" style={styles.layer}>
      <Spotlight highlight={highlight} label={message ?? undefined} />
      {message ? (
        <Bubble
          target={highlight}
          message={message}
          side={side}
          customStyles={customStyles}
          onPress={highlight.func && (() => highlight.func?.())}
        />
      ) : null}
      {step > INITIAL && (
        <SkipButton testID="ftue-skip-button" place={styles.skip} onPress={() => skipTutorialGame(step)} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 201 },
  skip: { top: 50, width: 100, height: 30 },
});
