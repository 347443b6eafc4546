import type { EventItem } from '../../src/shared/eventRecords';

/** The events' fields of a player's record. */
export const newEventFields = () => ({
  /** Entries won, by the event's id. */
  eventEntries: {} as Record<string, number>,
  /** What each activity has counted, by "event id:activity id". */
  eventCounts: {} as Record<string, number>,
  /** Events that no longer count as new. */
  eventsSeen: [] as number[],
});

/** `list` takes the place of the back-end's own events; its times are seconds. */
export const newEventSettings = () => ({ events: { status: 'ACTIVE', list: null as EventItem[] | null } });
