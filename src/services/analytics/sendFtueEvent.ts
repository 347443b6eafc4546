/*
 * Turns a tutorial event into a UI event: `describe` chooses the action, screen and widget by
 * type, and `sendFtueEvent` adds the domain and sends the result. The step number decides the
 * screen only when next or skip is pressed.
 */
import { FTUE_STEPS_KEYS } from '#/shared/constants';
import { EVENT_TYPES, type FTUE_EVENT_TYPES } from './eventTypes';
import { MetricsFacade } from './metricsFacade';
import { EVENT_ACTIONS, EVENT_DOMAINS, EVENT_SCREENS, EVENT_WIDGETS, type UiEventPayload } from './uiEventWords';

type Event = keyof typeof FTUE_EVENT_TYPES;
type Details = { step: number; isFtueFlow?: boolean };

const { DISPLAY, PRESS } = EVENT_ACTIONS;
const { LOBBY, MAIN } = EVENT_SCREENS.GENERAL;
const { TUTORIAL_NEXT_STEP, TUTORIAL_SKIP } = EVENT_WIDGETS.GENERAL;

/**
 * The boundary step itself already counts as the main screen: in the tests step 1 gives the lobby
 * and step 2 the main screen.
 */
const screenOf = (step: number) => (step >= FTUE_STEPS_KEYS.SHOW_IN_GAME ? MAIN : LOBBY);

const describe = (type: Event, { step, isFtueFlow }: Details): Omit<UiEventPayload, 'domain'> | undefined => {
  const context_tutorial_step = step;
  switch (type) {
    case 'START_GAME_TUTORIAL':
      // Leaves the step out, so the default of 0 does not reach the payload.
      return { action: DISPLAY, screen: LOBBY };
    case 'DISPLAY_GAME_TUTORIAL_STEP':
      return { action: DISPLAY, screen: LOBBY, context_tutorial_step };
    case 'GAME_TUTORIAL_NEXT_STEP':
      return { action: PRESS, screen: screenOf(step), widget: TUTORIAL_NEXT_STEP, context_tutorial_step };
    case 'GAME_TUTORIAL_SKIP':
      return { action: PRESS, screen: screenOf(step), widget: TUTORIAL_SKIP, context_tutorial_step, isFtueFlow };
    case 'GAME_TUTORIAL_COMPLETE':
      return { action: PRESS, screen: MAIN, context_tutorial_step, isFtueFlow };
    // For a type without a case, `sendFtueEvent` sends nothing.
    default:
      return undefined;
  }
};

/** Sends the analytics event for a step of the game tutorial. */
export const sendFtueEvent = (type: Event, details: Details = { step: 0 }) => {
  const event = describe(type, details);
  if (event) MetricsFacade.sendEvent(EVENT_TYPES.UI_EVENT, { domain: EVENT_DOMAINS.GAME_TUTORIAL, ...event });
};
