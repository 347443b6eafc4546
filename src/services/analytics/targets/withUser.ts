import type { EventPayload } from '#/services/analytics/metricsFacade';

/** Passes the user id to a service only if it is known: the string "null" would merge all unknown users into one. */
export const withUser =
  (tell: (id: string) => void) =>
  ({ userID }: EventPayload) => {
    if (typeof userID === 'string' || typeof userID === 'number') tell(String(userID));
  };
