/** Answers of the iOS tracking prompt. */
export const IOS_ATT_STATUS = {
  UNAVAILABLE: 'unavailable',
  DENIED: 'denied',
  AUTHORIZED: 'authorized',
  RESTRICTED: 'restricted',
  NOT_DETERMINED: 'not-determined',
} as const;

export type TrackingStatus = (typeof IOS_ATT_STATUS)[keyof typeof IOS_ATT_STATUS];

/** Shows the iOS tracking prompt; once answered, the system only repeats the answer. */
export type RequestTracking = () => Promise<TrackingStatus>;
