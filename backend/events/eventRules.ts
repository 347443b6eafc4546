/*
 * Combines the event list, which players share, with one player's own counts and entries. Status
 * and completed cycles are worked out at each reading and not stored with the player. Counting
 * starts from that same reading, then writes only `eventCounts` and `eventEntries`, which the next
 * reading picks up.
 */
import type { EventActivity, EventItem } from '#/shared/eventRecords';
import { EVENTS_FEATURE_STATUS, EVENTS_GAMEPLAY_STATUS } from '#/shared/EventsConstants';
import type { Player } from '../player';
import type { Settings } from '../settings';
import { ownEvents } from './ownEvents';

const { RUNNING, FINISHED, EXPIRED } = EVENTS_GAMEPLAY_STATUS;

const keyOf = ({ eventId }: EventItem, { activityId }: EventActivity) => `${eventId}:${activityId}`;

/**
 * With a cycle length of 1,000 and at most 3 cycles, a count of 2,500 gives 2 and 9,000 gives 3. A
 * length of 0 completes none, which avoids dividing by zero.
 */
const cyclesAt = ({ cycleLength, maxCycles }: EventActivity, count: number) =>
  cycleLength > 0 ? Math.min(Math.floor(count / cycleLength), maxCycles ?? Infinity) : 0;

const withCount = (activity: EventActivity, value: number | undefined): EventActivity => {
  // Without a count of the player's own, the activity keeps the values it was listed with.
  if (value === undefined || !activity.counter) return activity;
  const completedCycles = cyclesAt(activity, value);
  const entriesAcquired = completedCycles * activity.entriesPerCycle;
  return { ...activity, completedCycles, entriesAcquired, counter: { ...activity.counter, value } };
};

const statusOf = (event: EventItem, won: number, now: number) => {
  if (event.eventGameplayStatus !== RUNNING) return event.eventGameplayStatus;
  // Tested before the end time, so an event whose entries are used up stays finished after it
  // ends. A limit of 0 or none never finishes it.
  if (event.totalEntriesAvailable && won >= event.totalEntriesAvailable) return FINISHED;
  return event.endTimestamp <= now ? EXPIRED : RUNNING;
};

/** The events with this player's progress at `now` (in seconds). */
export const eventsOf = (settings: Settings, player: Player, now: number, rulesUrl?: string): EventItem[] =>
  (settings.events.list ?? ownEvents(now, rulesUrl)).map((event) => {
    const won = player.eventEntries[event.eventId];
    // Writes to a copy, since the listed event serves other players too.
    return Object.assign(structuredClone(event), {
      eventGameplayStatus: statusOf(event, won ?? 0, now),
      totalEntriesAcquired: won ?? event.totalEntriesAcquired,
      activities: event.activities?.map((activity) => withCount(activity, player.eventCounts[keyOf(event, activity)])),
    });
  });

/** Adds to each activity of the running events what `countFor` says, and grants the entries that this earns. */
export const advanceEvents = (
  settings: Settings,
  player: Player,
  now: number,
  countFor: (counterType: string, gameIds: number[]) => number,
) => {
  if (settings.events.status !== EVENTS_FEATURE_STATUS.ACTIVE) return;
  for (const event of eventsOf(settings, player, now).filter(
    ({ eventGameplayStatus }) => eventGameplayStatus === RUNNING,
  )) {
    let earned = 0;
    for (const activity of event.activities ?? []) {
      const { counter } = activity;
      const count = counter ? countFor(counter.counterType, counter.params?.gameIds ?? []) : 0;
      if (count === 0) continue;
      const before = counter?.value ?? 0;
      // Saved even when no cycle is completed, so that small amounts add up.
      player.eventCounts[keyOf(event, activity)] = before + count;
      // Pays only for cycles that this step completes: with a length of 1,000, going from 900 to
      // 2,100 earns 2 cycles' entries.
      earned += (cyclesAt(activity, before + count) - cyclesAt(activity, before)) * activity.entriesPerCycle;
    }
    const most = event.totalEntriesAvailable || Infinity;
    if (earned > 0) player.eventEntries[event.eventId] = Math.min((event.totalEntriesAcquired ?? 0) + earned, most);
  }
};
