/*
 * Builds a list of event records from a fixed table of plans. Each call works out the current week
 * from `now` and gives it to every plan, or the week before to a plan that has ended. Each way of
 * earning entries becomes one activity with its counter at zero, so the result holds no player's
 * progress. Nothing is kept between calls.
 */
import type { EventActivity, EventItem } from '#/shared/eventRecords';
import { EVENTS_CARD_TYPE as CARD, EVENTS_GAMEPLAY_STATUS, EVENTS_TYPE } from '#/shared/EventsConstants';
import { MISSIONS_COUNTER as COUNTER } from '#/shared/MissionsConstants';

const DAY = 24 * 60 * 60;
/**
 * In seconds, like `now`: 604,800.
 */
const WEEK = 7 * DAY;

/** One entry for every `cycleLength` that the counter counts. */
type Way = [counterType: string, cycleLength: number, gameIds?: number[]];
/**
 * `most` becomes the event's `totalEntriesAvailable`, which is null without it. `hasEnded` changes
 * the status, the dates and the intro text together.
 */
type Plan = { cardType: string; title: string; how: string; ways: Way[]; most?: number; hasEnded?: true };

/**
 * The order matters: an event's id is its position plus one, and the first plan is the main event.
 * A plan inserted in the middle renumbers those after it. `how` repeats the numbers in `ways` as
 * text, so change both together.
 */
const PLANS: Plan[] = [
  {
    cardType: CARD.SINGLE_GAME,
    title: 'Pearl Hunt',
    how: 'Earn an entry for every 10 spins in Pearl Hollow.',
    ways: [[COUNTER.SPIN_X_TIMES_Y_GAMES, 10, [1]]],
  },
  {
    cardType: CARD.TOP_BANNER,
    title: 'Treasure Week',
    how: 'Earn an entry for every 5 wins in any game.',
    ways: [[COUNTER.WIN_X_TIMES, 5]],
    most: 10,
  },
  {
    cardType: CARD.MULTIPLE_GAMES,
    title: 'Triple Tour',
    how: 'Earn an entry for every 20 spins in Pearl Hollow, Scarab Noon or Howl Hour.',
    ways: [[COUNTER.SPIN_X_TIMES_Y_GAMES, 20, [1, 2, 3]]],
  },
  {
    cardType: CARD.MULTIPLE_ACTIVITIES,
    title: 'Busy Days',
    how: 'Earn an entry for each timed bonus that you collect, and one for every 25 spins.',
    ways: [
      [COUNTER.COLLECT_BONUS_X_TIMES, 1],
      [COUNTER.SPIN_X_TIMES, 25],
    ],
  },
  {
    cardType: CARD.ALL_GAMES,
    title: 'High Rollers',
    how: 'Earn an entry for every 10,000 coins that you bet in any game.',
    ways: [[COUNTER.WAGE_X_AMOUNT, 10_000]],
  },
  {
    cardType: CARD.SINGLE_GAME,
    title: 'Desert Dash',
    how: 'It gave an entry for every 10 spins in Scarab Noon.',
    ways: [[COUNTER.SPIN_X_TIMES_Y_GAMES, 10, [2]]],
    hasEnded: true,
  },
];

/**
 * Ids count from 1 within one event, so activities of different events share them. A way without
 * games gets an empty `gameIds` list.
 */
const activityOf = ([counterType, cycleLength, gameIds = []]: Way, at: number): EventActivity => ({
  activityId: at + 1,
  maxCycles: null,
  cycleLength,
  entriesPerCycle: 1,
  completedCycles: 0,
  entriesAcquired: 0,
  entriesAvailable: null,
  counter: { counterType, value: 0, params: { gameIds } },
});

/** One weekly recurring event of each card type, and one that has ended. `now` is in seconds. */
export const ownEvents = (now: number, rulesUrl: string | null = null): EventItem[] => {
  // Weeks are counted from the Unix epoch, so they begin on Thursdays at 00:00 UTC. For `now` =
  // 1,000,000 the week runs from 604,800 to 1,209,600, and an ended event has 0 to 604,800.
  const weekStart = Math.floor(now / WEEK) * WEEK;
  return PLANS.map(({ cardType, title, how, ways, most, hasEnded }, at) => ({
    eventId: at + 1,
    eventType: cardType === CARD.TOP_BANNER ? EVENTS_TYPE.LIVE_OPS : EVENTS_TYPE.SWEEPSTAKE,
    cardType,
    eventGameplayStatus: hasEnded ? EVENTS_GAMEPLAY_STATUS.EXPIRED : EVENTS_GAMEPLAY_STATUS.RUNNING,
    isMainEvent: at === 0,
    startTimestamp: hasEnded ? weekStart - WEEK : weekStart,
    endTimestamp: hasEnded ? weekStart : weekStart + WEEK,
    assetsPackageId: null,
    totalEntriesAcquired: 0,
    totalEntriesAvailable: most ?? null,
    activities: ways.map(activityOf),
    texts: {
      cardTitle: title,
      cardDescription: how,
      cardDetailsIntro: hasEnded ? 'This event is over' : 'Play to earn entries',
      cardDetailsTitle: title,
      cardDetailsDescription: how,
      rulesLink: { type: 'URL', url: rulesUrl, text: 'Read the rules' },
    },
  }));
};
