import type { EventItem } from '#/shared/eventRecords';

/** The event fields of a player's record. */
export const newEventFields = () => ({
  /** Entries won, by the event's id. */
  eventEntries: {} as Record<string, number>,
  /** What each activity has counted, by "event id:activity id". */
  eventCounts: {} as Record<string, number>,
  /** Events that no longer count as new. */
  eventsSeen: [] as number[],
});

/** `list` replaces the built-in events; its times are in seconds. */
export const newEventSettings = () => ({ events: { status: 'ACTIVE', list: null as EventItem[] | null } });
