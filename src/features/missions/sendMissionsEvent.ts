import { EVENT_TYPES } from '../../services/analytics/eventTypes';
import { MetricsFacade } from '../../services/analytics/metricsFacade';
import {
  EVENT_ACTIONS,
  EVENT_DOMAINS,
  EVENT_SCREENS,
  EVENT_WIDGETS,
  type UiEventPayload,
} from '../../services/analytics/uiEventWords';

const { GENERAL, MISSIONS } = EVENT_DOMAINS;
const { LOBBY, MAIN } = EVENT_SCREENS[GENERAL];

/** What players see and press of the missions. */
const EVENTS = {
  DISPLAY_MISSIONS_ICON: () => ({
    action: EVENT_ACTIONS.DISPLAY,
    screen: LOBBY,
    widget: EVENT_WIDGETS[GENERAL].MISSIONS_WIDGET,
  }),
  MISSIONS_TUTORIAL_NEXT_STEP: (step = 0) => ({
    action: EVENT_ACTIONS.PRESS,
    screen: step >= 1 ? MAIN : LOBBY,
    widget: EVENT_WIDGETS[MISSIONS].TUTORIAL_NEXT_STEP,
    context_tutorial_step: step,
  }),
} satisfies Record<string, (step?: number) => Omit<UiEventPayload, 'domain'>>;

export const sendMissionsEvent = (type: keyof typeof EVENTS, { step }: { step?: number } = {}) =>
  MetricsFacade.sendEvent(EVENT_TYPES.UI_EVENT, { domain: MISSIONS, ...EVENTS[type](step) });
