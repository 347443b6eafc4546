import { API_ROOT } from '#/services/http/hosts';
import type { HttpOptions } from '#/services/http/httpRequest';
import { Endpoints } from '#/shared/endpoints';
import { EVENTS_ACTIONS } from '#/shared/EventsConstants';

export type EventsNotice = {
  playerId: string | null;
  /** One of `EVENTS_ACTIONS`. */
  action?: string;
  /** Joined by commas. */
  eventIds?: string;
  eventId?: number;
  tooltipType?: string;
  url?: string;
};

type Target = { url: string; body?: HttpOptions };

const ADDRESS = /^(https?:\/\/[^/?#]+)(.*)$/i;
const originOf = (address: string) => ADDRESS.exec(address)?.[1]?.toLowerCase();

/** A command may name any address, and only our own host may see the session and the device's fields. */
const targetOf = (url: string): Target => {
  const [, origin, path = ''] = ADDRESS.exec(url) ?? [];
  if (!origin) return { url };
  if (url.startsWith(`${API_ROOT()}/`)) return { url: url.slice(API_ROOT().length) };
  const isOwn = originOf(url) === originOf(API_ROOT());
  return { url: path, body: { baseURL: origin, raw: !isOwn } };
};

/** Where a notice is posted; nowhere for an action that has no address. */
export const handleUrlpostEventMutation = (notice: EventsNotice): Target | undefined => {
  const { playerId, action, eventIds, eventId, tooltipType, url } = notice;
  const path = `${Endpoints.EVENTS_PLAYER}/${playerId}?actionId=${action}`;
  switch (action ?? '') {
    case EVENTS_ACTIONS.NOTIFY_EVENT_DISPLAYED:
      return { url: `${path}&eventIds=${eventIds ?? ''}` };
    case EVENTS_ACTIONS.NOTIFY_EVENT_TOOLTIP_DISPLAYED:
      return { url: `${path}&eventId=${eventId}&tooltipType=${tooltipType}` };
    case EVENTS_ACTIONS.HTTP_REQUEST:
      return url ? targetOf(url) : undefined;
    default:
      return undefined;
  }
};
