/** The events' records in wire format. All times are seconds since 1970. */

/** Something that earns entries: `entriesPerCycle` for every `cycleLength` that its counter counts. */
export type EventActivity = {
  activityId: number;
  maxCycles: number | null;
  cycleLength: number;
  entriesPerCycle: number;
  completedCycles: number;
  entriesAcquired: number;
  entriesAvailable: number | null;
  counter?: { counterType: string; value: number; params?: { gameIds?: number[] } | null };
};

export type EventTexts = {
  cardTitle?: string | null;
  cardDescription?: string | null;
  cardDetailsIntro?: string;
  cardDetailsTitle?: string;
  cardDetailsDescription?: string;
  rulesLink?: { type?: string | null; url?: string | null; text?: string | null } | null;
};

export type EventItem = {
  eventId: number;
  eventType?: string;
  cardType: string;
  eventGameplayStatus: string;
  isMainEvent?: boolean;
  startTimestamp?: number;
  endTimestamp: number;
  /** Its pictures replace those of the feature on this event's card. */
  assetsPackageId?: string | null;
  totalEntriesAcquired?: number | null;
  /** Absent or 0 means no limit. */
  totalEntriesAvailable?: number | null;
  activities?: EventActivity[];
  texts?: EventTexts;
};

export type InfoTopic = 'TargetedEvents' | 'Sweepstakes' | 'EarnEntries' | 'CheckYourMessages';
type InfoText = 'infoScreenHeader' | `infoScreen${InfoTopic}${'Title' | 'Description'}`;
export type EventsFeatureTexts = Partial<
  Record<InfoText | `${'completed' | 'ended' | 'entries' | 'timeLeft'}Label`, string>
>;

export type EventsFeatureState = {
  eventsFeatureStatus?: string;
  newEventsCount?: number;
  assetsPackageId?: string | null;
  events?: EventItem[];
  texts?: EventsFeatureTexts | null;
};
