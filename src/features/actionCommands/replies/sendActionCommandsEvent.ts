/*
 * Turns the name of a command event into one UI analytics event. A table keyed by event name holds
 * the fixed part of each event, and the sender adds what differs per call: the element type, the
 * trigger's execution and the tutorial flag. Each event names the lobby as its screen.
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
import type { ACTION_COMMANDS_EVENT_TYPE } from '#/shared/ActionCommandsConstants';
import type { TriggerExecution } from '#/shared/actionCommandTypes';

export type CommandEvent = keyof typeof ACTION_COMMANDS_EVENT_TYPE;

type Kind = Pick<UiEventPayload, 'action' | 'widget'> & { domain?: string; tellsFtue?: true };

const { DISPLAY, PRESS } = EVENT_ACTIONS;
const { ACCEPT_BUTTON, DISMISS_BUTTON } = EVENT_WIDGETS.GENERAL;
const OWN_WIDGETS = EVENT_WIDGETS.ACTION_COMMANDS;
const NATIVE = EVENT_DOMAINS.ALLOW_NOTIFICATIONS_NATIVE_MODAL;

/**
 * The `Record` type demands a row for each event name, so a name added to the constant does not
 * compile until it has one here.
 */
const KINDS: Record<CommandEvent, Kind> = {
  DISPLAY_APP_MODAL: { action: DISPLAY, tellsFtue: true },
  ACCEPT_APP_MODAL: { action: PRESS, widget: ACCEPT_BUTTON, tellsFtue: true },
  DISMISS_APP_MODAL: { action: PRESS, widget: DISMISS_BUTTON, tellsFtue: true },
  DISPLAY_NATIVE_MODAL: { action: DISPLAY, domain: NATIVE },
  ACCEPT_NATIVE_MODAL: { action: PRESS, domain: NATIVE, widget: ACCEPT_BUTTON },
  DISMISS_NATIVE_MODAL: { action: PRESS, domain: NATIVE, widget: DISMISS_BUTTON },
  SIGN_IN_EMAIL_APP_MODAL: { action: PRESS, widget: OWN_WIDGETS.SIGN_IN_EMAIL_BUTTON },
  SIGN_IN_FACEBOOK_APP_MODAL: { action: PRESS, widget: OWN_WIDGETS.SIGN_IN_FACEBOOK_BUTTON },
  SIGN_IN_GOOGLE_APP_MODAL: { action: PRESS, widget: OWN_WIDGETS.SIGN_IN_GOOGLE_BUTTON },
  SIGN_IN_APPLE_APP_MODAL: { action: PRESS, widget: OWN_WIDGETS.SIGN_IN_APPLE_BUTTON },
  DISPLAY_APP_TOOLTIP: { action: DISPLAY, widget: OWN_WIDGETS.ACTIONS_COMMANDS_TOOLTIP, tellsFtue: true },
};

/** Sends the analytics event for a command's popup or tooltip. `elementType` is its modal or tooltip type. */
export const sendActionCommandsEvent = (
  event: CommandEvent,
  elementType = '',
  execution?: TriggerExecution,
  isFtueFlow = false,
) => {
  // The default applies only where the row has no domain: DISPLAY_NATIVE_MODAL keeps `NATIVE`
  // whatever `elementType` is, while ACCEPT_APP_MODAL with 'X' is sent with the domain 'X'.
  const { tellsFtue, domain = elementType, ...words } = KINDS[event];
  // Without `tellsFtue` the spread adds nothing, so `isFtueFlow` is absent from the event rather
  // than false.
  MetricsFacade.sendEvent(EVENT_TYPES.UI_EVENT, {
    ...words,
    domain,
    screen: EVENT_SCREENS.GENERAL.LOBBY,
    trigger: execution?.triggerType,
    executionId: execution?.executionId,
    ...(tellsFtue && { isFtueFlow }),
  });
};
