/*
 * Names the states, card layouts, actions and analytics events of the events feature, so that
 * other code compares against constants instead of loose strings. The lists go through `named`;
 * the event types are written out by hand.
 */
import { named } from './named';

export const EVENTS_FEATURE_STATUS = named(['ACTIVE', 'MAINTENANCE', 'COMING_SOON', 'INACTIVE', 'MUST_UPDATE']);

/** State of one event for one player. */
export const EVENTS_GAMEPLAY_STATUS = named([
  'PENDING',
  'TUTORIAL',
  'RUNNING',
  'FINISHED',
  'PAUSED',
  'CANCELED',
  'EXPIRED',
]);

/**
 * Written out because a key and its value differ here: `LIVE_OPS` stands for the string `LIVEOPS`,
 * without the underscore.
 */
export const EVENTS_TYPE = { LIVE_OPS: 'LIVEOPS', SWEEPSTAKE: 'SWEEPSTAKE' } as const;

export const EVENTS_CARD_TYPE = named([
  'SINGLE_GAME',
  'MULTIPLE_GAMES',
  'MULTIPLE_ACTIVITIES',
  'TOP_BANNER',
  'ALL_GAMES',
]);

export const EVENTS_ACTIONS = named([
  'NOTIFY_EVENT_DISPLAYED',
  'NOTIFY_EVENT_TOOLTIP_DISPLAYED',
  'NOTIFY_EVENTS_TUTORIAL_COMPLETED_REQUEST',
  'HTTP_REQUEST',
]);

/** The picture package that every edition has. */
export const DEFAULT_EVENTS_PACKAGE = 'events-feature-global-default';

/** The analytics events of `sendEventsEvent`. */
export const EVENTS_EVENT_TYPES = named([
  'ENTER_EVENTS_SCREEN',
  'DISPLAY_EVENTS_ICON',
  'EVENTS_OPEN_EVENT_CARD',
  'EVENTS_OPEN_INFO_SCREEN',
  'DISPLAY_EVENTS_TOOLTIP',
  'DISPLAY_EVENTS_TUTORIAL',
  'SKIP_EVENTS_TUTORIAL',
]);
