/*
 * Turns a press on a news item into one UI event for analytics. The caller names the kind of
 * press, which selects the widget, and passes the promotion, of which four fields are copied into
 * the event.
 */
import { EVENT_TYPES, type WELCOME_NEWS_EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import {
  EVENT_ACTIONS,
  EVENT_DOMAINS,
  EVENT_SCREENS,
  EVENT_WIDGETS,
  type UiEventPayload,
} from '#/services/analytics/uiEventWords';
import type { Promotion } from '#/state/featureRecords';

const { GENERAL } = EVENT_DOMAINS;
/**
 * The button names come from the general words, although the event's domain is `WELCOME_NEWS`.
 */
const WIDGETS = {
  DISMISS_WELCOME_NEWS: EVENT_WIDGETS[GENERAL].DISMISS_BUTTON,
  PRESS_WELCOME_NEWS: EVENT_WIDGETS[GENERAL].ACCEPT_BUTTON,
} as const;

/** Reports that the player has dismissed or pressed a news item. */
export const sendWelcomeNewsEvent = (
  type: keyof typeof WELCOME_NEWS_EVENT_TYPES,
  { action, game, externalUrl, campaign_id }: Promotion,
) => {
  const payload: UiEventPayload = {
    action: EVENT_ACTIONS.PRESS,
    domain: EVENT_DOMAINS.WELCOME_NEWS,
    screen: EVENT_SCREENS[GENERAL].LOBBY,
    widget: WIDGETS[type],
    welcomeNewsAction: { action, game, externalUrl, campaign_id },
  };
  MetricsFacade.sendEvent(EVENT_TYPES.UI_EVENT, payload);
};
