/*
 * Moves the in-game part of the tutorial forward through steps kept in the store: first the spin
 * button is highlighted, then the spin is noted, and finally the end is reported and the closing
 * tooltip shown. Each transition checks the stored step first, so a repeated or early call changes
 * nothing. The steps must therefore be reached in that order.
 */
import { device } from '#/platform/device';
import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';
import { EVENT_TYPES, FTUE_EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { sendFtueEvent } from '#/services/analytics/sendFtueEvent';
import { getText } from '#/services/texts/getText';
import { FTUE_STEPS_KEYS } from '#/shared/constants';
import { isFtueFlow } from '#/state/actionCommands';
import { clearOnboarding, setOnboardingFtueStep, setOnboardingHighlightedPosition } from '#/state/onboarding';
import { store } from '#/state/store';
import { showFtuePopUpAnimation } from './showFtuePopUpAnimation';
import { answerTutorial, findTutorialCommand } from './tutorialCommand';

const { SHOW_IN_GAME, CLICKED_ON_SPINNER, FINISHED_AND_SHOW_POPUP } = FTUE_STEPS_KEYS;

/**
 * Reads the store at the moment of the call, so a tutorial that was skipped meanwhile is noticed.
 */
const isAt = (step: number) => store.getState().currentOnboarding.ftueStep === step;

/** Position and size of the spin button in our own games, as fractions of the screen. */
const SPIN_BUTTON = device.isTablet ? { x: 0.85, y: 0.39, size: 0.15 } : { x: 0.7, y: 0.37, size: 0.18 };

/**
 * Both sides derive from the width, which keeps the area square for the circular highlight. A
 * phone screen of 400 by 800 gives x 280, y 296 and a size of 72.
 */
const spinButton = () => {
  const { width, height } = getDeviceWidthHeight();
  const size = SPIN_BUTTON.size * width;
  return { x: SPIN_BUTTON.x * width, y: SPIN_BUTTON.y * height, width: size, height: size };
};

/**
 * Must run before the onboarding is cleared, because `findTutorialCommand` falls back to the last
 * started command only while a step is set. Without a completion action, the command is still
 * passed on for clearing.
 */
const reportEnd = (step: number) => {
  const command = findTutorialCommand();
  const flow = { isFtueFlow: isFtueFlow(command) };
  MetricsFacade.sendEvent(EVENT_TYPES.TUTORIAL_COMPLETE, { type: 'gameTutorial' });
  sendFtueEvent(FTUE_EVENT_TYPES.GAME_TUTORIAL_COMPLETE, { step, ...flow });
  answerTutorial(command, command?.gameTutorial?.onCompleteAction, flow);
};

/** The in-game transitions of the game tutorial. Each does nothing unless the tutorial is at the step before it. */
export const gameTutorial = {
  showSpinButton() {
    if (!isAt(SHOW_IN_GAME)) return;
    sendFtueEvent(FTUE_EVENT_TYPES.GAME_TUTORIAL_NEXT_STEP, { step: SHOW_IN_GAME });
    store.dispatch(setOnboardingFtueStep(CLICKED_ON_SPINNER));
    const highlight = { ...spinButton(), transparent: false, isCircle: true };
    const tooltip = { message: getText('FTUE_TAP_FIRST_SPIN'), position: 'left' };
    store.dispatch(setOnboardingHighlightedPosition(highlight, tooltip));
  },

  followSpin() {
    if (!isAt(CLICKED_ON_SPINNER)) return;
    sendFtueEvent(FTUE_EVENT_TYPES.GAME_TUTORIAL_NEXT_STEP, { step: CLICKED_ON_SPINNER });
    store.dispatch(setOnboardingFtueStep(FINISHED_AND_SHOW_POPUP));
  },

  finish() {
    if (!isAt(FINISHED_AND_SHOW_POPUP)) return;
    reportEnd(FINISHED_AND_SHOW_POPUP);
    store.dispatch(clearOnboarding());
    showFtuePopUpAnimation();
  },
};
