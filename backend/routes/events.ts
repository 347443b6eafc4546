/*
 * Serves a player's events on one path: the GET returns them with the texts, the count of unseen
 * ones and the tutorial command if it is due, and the POST takes in what the app reports. The two
 * meet in the player's state: a display report stores ids in eventsSeen, which lowers the count in
 * later GETs, and a tutorial report settles the command that the GET offers under actions. Both
 * pass the call through ownOnly before they touch the player.
 */
import { Endpoints } from '#/shared/endpoints';
import type { EventsFeatureTexts } from '#/shared/eventRecords';
import { DEFAULT_EVENTS_PACKAGE, EVENTS_ACTIONS, EVENTS_GAMEPLAY_STATUS } from '#/shared/EventsConstants';
import { dueCommands, settleCommand } from '../commands/openCommands';
import { secondsOf } from '../counting';
import type { Router } from '../router';
import { eventsOf } from '../events/eventRules';
import { eventsTutorial } from '../events/eventsTutorial';
import { ownOnly } from '../ownOnly';
import { Refusal } from '../refusal';

const PATH = `${Endpoints.EVENTS_PLAYER}/:id`;
const RULES_PATH = '/events/rules';

const TEXTS: EventsFeatureTexts = {
  completedLabel: 'COMPLETED',
  endedLabel: 'ENDED',
  entriesLabel: 'ENTRIES',
  timeLeftLabel: 'TIME LEFT',
  infoScreenHeader: 'HOW EVENTS WORK',
  infoScreenTargetedEventsTitle: 'Events for you',
  infoScreenTargetedEventsDescription: 'Each card is an event. Tap it to see what it is about and how long it runs.',
  infoScreenSweepstakesTitle: 'Sweepstakes',
  infoScreenSweepstakesDescription: 'Every entry is one more chance in the draw at the end of an event.',
  infoScreenEarnEntriesTitle: 'Earn entries',
  infoScreenEarnEntriesDescription: 'Spin, win and collect bonuses. Your entries are counted as you play.',
  infoScreenCheckYourMessagesTitle: 'Check your messages',
  infoScreenCheckYourMessagesDescription: 'Look into your mail when an event has ended: winners are told there.',
};

const RULES_PAGE = `<!doctype html><html lang="en"><meta name="viewport" content="width=device-width">
<title>Event rules</title><body style="font-family: sans-serif; max-width: 36em; margin: 2em auto; padding: 0 1em">
<h1>Event rules</h1><p>Entries are earned by playing as an event's card describes, until its time is up.
No purchase is needed. Entries have no cash value and cannot be passed on.</p></body></html>`;

/** The player's events, and what the app reports of them. */
export const eventRoutes = ({ service, page, backend }: Router) => {
  page(RULES_PATH, () => RULES_PAGE);

  service.get(PATH, (call) => {
    ownOnly(call);
    const { player, address } = call;
    const events = eventsOf(backend.settings, player, secondsOf(backend), address + RULES_PATH);
    // Events in another state stay in the list that is returned but do not count as new.
    const running = events.filter(({ eventGameplayStatus }) => eventGameplayStatus === EVENTS_GAMEPLAY_STATUS.RUNNING);
    return {
      eventsFeatureState: {
        eventsFeatureStatus: backend.settings.events.status,
        newEventsCount: running.filter(({ eventId }) => !player.eventsSeen.includes(eventId)).length,
        assetsPackageId: DEFAULT_EVENTS_PACKAGE,
        events,
        texts: TEXTS,
      },
      actions: dueCommands(backend, player, [eventsTutorial]),
    };
  });

  service.post(PATH, (call) => {
    ownOnly(call);
    const { player, query } = call;
    if (query.actionId === EVENTS_ACTIONS.NOTIFY_EVENT_DISPLAYED) {
      // The ids arrive as one comma-separated text, hence the comparison as strings below.
      const shown = new Set(String(query.eventIds).split(','));
      const ids = eventsOf(backend.settings, player, secondsOf(backend)).map(({ eventId }) => eventId);
      // Ids are picked from the player's own events, so unknown ones are dropped: with events 3
      // and 5, a report of "3,99" adds 3. The outer set keeps a repeated report from storing an id
      // twice.
      player.eventsSeen = [...new Set([...player.eventsSeen, ...ids.filter((id) => shown.has(String(id)))])];
    } else if (query.actionId === EVENTS_ACTIONS.NOTIFY_EVENTS_TUTORIAL_COMPLETED_REQUEST) {
      settleCommand(player, eventsTutorial.name);
    } else if (query.actionId !== EVENTS_ACTIONS.NOTIFY_EVENT_TOOLTIP_DISPLAYED) {
      // A tooltip report is accepted without storing anything, so it must be excluded here or it
      // would be refused as unknown.
      throw new Refusal('There is no such action.', 400);
    }
    return { success: true };
  });
};
