/*
 * Builds the analytics events of the promotion slider. Both events share the same domain and
 * screen and differ in their action; a press also carries the banner's position and target.
 */
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { EVENT_ACTIONS, EVENT_DOMAINS, EVENT_SCREENS } from '#/services/analytics/uiEventWords';
import type { Promotion } from '#/state/featureRecords';

const where = { domain: EVENT_DOMAINS.PROMO_GRID, screen: EVENT_SCREENS[EVENT_DOMAINS.GENERAL].LOBBY };

/** Reports a slide change to analytics. */
export const promoSlideChangeEventHandler = () =>
  MetricsFacade.sendEvent(EVENT_TYPES.UI_EVENT, { action: EVENT_ACTIONS.SCROLL, ...where });

/** Reports a banner press to analytics. Slides and banners are numbered from 1. */
export const promoSlidePressEventHandler = (
  slide: number,
  id: number,
  { action: type, game, externalUrl, eventId, campaign_id }: Promotion,
) => {
  // Empty fields are left out: a banner with only the action `linkLoyaltyCard` gives `{ type:
  // 'linkLoyaltyCard' }`, with no `game` key.
  const action = { type, ...(game && { game }), ...(externalUrl && { externalUrl }), ...(eventId && { eventId }) };
  MetricsFacade.sendEvent(EVENT_TYPES.UI_EVENT, {
    action: EVENT_ACTIONS.PRESS,
    ...where,
    payload: { slide, banner: { id, action }, campaign_id },
  });
};
