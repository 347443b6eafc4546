import type { EventPayload } from '../metricsFacade';

/** Tells a service who plays, if that is known: the text "null" would make one user of all others. */
export const withUser =
  (tell: (id: string) => void) =>
  ({ userID }: EventPayload) => {
    if (typeof userID === 'string' || typeof userID === 'number') tell(String(userID));
  };
