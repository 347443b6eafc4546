/*
 * Turns a mission event type and its details into the payload of a UI event and sends it to the
 * metrics. PAYLOADS holds one builder per event type; sendMissionsEvent picks the builder, adds
 * the missions domain and sends the result unless the builder returned undefined.
 */
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import {
  EVENT_ACTIONS,
  EVENT_DOMAINS,
  EVENT_SCREENS,
  EVENT_WIDGETS,
  type UiEventPayload,
} from '#/services/analytics/uiEventWords';
import type { MISSIONS_EVENT_TYPES } from '#/shared/MissionsConstants';

const { GENERAL, MISSIONS } = EVENT_DOMAINS;
const { LOBBY, MAIN } = EVENT_SCREENS[GENERAL];
const { DISPLAY, PRESS, COMPLETE } = EVENT_ACTIONS;
const WIDGETS = EVENT_WIDGETS[MISSIONS];

/**
 * Both fields are optional because most events carry no details; sendMissionsEvent then passes an
 * empty object.
 */
type Details = { step?: number; isFtueFlow?: boolean };

/** The tutorial's first step is shown in the lobby, all others on the missions screen. */
const pressAt = (step = 0) => ({ action: PRESS, screen: step >= 1 ? MAIN : LOBBY, context_tutorial_step: step });

/**
 * The satisfies clause makes the compiler demand a builder for each key of MISSIONS_EVENT_TYPES,
 * so a new event type does not compile until it has one here.
 */
const PAYLOADS = {
  ENTER_MISSIONS_SCREEN: () => ({ action: DISPLAY, screen: MAIN }),
  DISPLAY_MISSIONS_ICON: () => ({ action: DISPLAY, screen: LOBBY, widget: EVENT_WIDGETS[GENERAL].MISSIONS_WIDGET }),
  MISSIONS_CARD_REWARD_CLAIM: () => ({ action: PRESS, screen: MAIN, widget: WIDGETS.MISSION_CARD_REWARD_CLAIM_BUTTON }),
  MISSIONS_OPEN_INFO_SCREEN: () => ({ action: PRESS, screen: MAIN, widget: WIDGETS.MISSIONS_INFO_BUTTON }),
  // Accepted as an event type, but undefined means that nothing is sent for it.
  START_MISSIONS_TUTORIAL: () => undefined,
  DISPLAY_MISSIONS_TUTORIAL_STEP: ({ step }) => ({ action: DISPLAY, screen: MAIN, context_tutorial_step: step }),
  // With step 0 or no step, pressAt names the lobby and reports step 0; with step 2 it names the
  // main screen and reports 2.
  MISSIONS_TUTORIAL_NEXT_STEP: ({ step }) => ({ ...pressAt(step), widget: WIDGETS.TUTORIAL_NEXT_STEP }),
  MISSIONS_TUTORIAL_SKIP: ({ step, isFtueFlow }) => ({ ...pressAt(step), widget: WIDGETS.TUTORIAL_SKIP, isFtueFlow }),
  MISSIONS_TUTORIAL_COMPLETE: ({ step }) => ({ action: COMPLETE, screen: MAIN, context_tutorial_step: step }),
} satisfies Record<keyof typeof MISSIONS_EVENT_TYPES, (details: Details) => Omit<UiEventPayload, 'domain'> | undefined>;

/** Sends one of the missions' analytics events. */
export const sendMissionsEvent = (type: keyof typeof MISSIONS_EVENT_TYPES, details: Details = {}) => {
  const payload = PAYLOADS[type](details);
  if (payload) MetricsFacade.sendEvent(EVENT_TYPES.UI_EVENT, { domain: MISSIONS, ...payload });
};
