/*
 * Turns the name of an events feature event into a UI analytics event. The name picks a builder
 * from a table, the builder shapes the optional details into action, screen and widget, and the
 * sender adds the domain shared by them all.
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
import type { EVENTS_EVENT_TYPES } from '#/shared/EventsConstants';

const { GENERAL, EVENTS } = EVENT_DOMAINS;
const { LOBBY, MAIN, INFO } = EVENT_SCREENS[GENERAL];
const { DISPLAY, PRESS } = EVENT_ACTIONS;
const WIDGETS = EVENT_WIDGETS[EVENTS];

type Details = { eventId?: number; step?: number };

/**
 * `satisfies` requires a builder for each event type, so a new type without one fails the type
 * check.
 */
const PAYLOADS = {
  ENTER_EVENTS_SCREEN: () => ({ action: DISPLAY, screen: MAIN }),
  // The lobby icon takes its widget from the general domain, although the event is sent under the
  // events domain.
  DISPLAY_EVENTS_ICON: () => ({ action: DISPLAY, screen: LOBBY, widget: EVENT_WIDGETS[GENERAL].EVENTS_WIDGET }),
  EVENTS_OPEN_EVENT_CARD: ({ eventId }) => ({ action: PRESS, screen: MAIN, widget: WIDGETS.EVENTS_CARD, eventId }),
  EVENTS_OPEN_INFO_SCREEN: () => ({ action: PRESS, screen: MAIN, widget: WIDGETS.EVENTS_INFO_BUTTON }),
  DISPLAY_EVENTS_TOOLTIP: () => ({ action: DISPLAY, screen: LOBBY, widget: WIDGETS.EVENTS_TOOLTIP }),
  DISPLAY_EVENTS_TUTORIAL: () => ({ action: DISPLAY, screen: INFO }),
  // `{ step: 4 }` goes out as `context_tutorial_step: 4`.
  SKIP_EVENTS_TUTORIAL: ({ step }) => ({
    action: PRESS,
    screen: INFO,
    widget: WIDGETS.EVENTS_SKIP_BUTTON,
    context_tutorial_step: step,
  }),
} satisfies Record<keyof typeof EVENTS_EVENT_TYPES, (details: Details) => Omit<UiEventPayload, 'domain'>>;

/** Sends one of the events feature's analytics events. */
export const sendEventsEvent = (type: keyof typeof EVENTS_EVENT_TYPES, details: Details = {}) =>
  MetricsFacade.sendEvent(EVENT_TYPES.UI_EVENT, { domain: EVENTS, ...PAYLOADS[type](details) });
