/**
 * Builds example commands for the console, which shows them as JSON to be edited and sent to a
 * player. The small builders give related commands their common shape. Most actions in them are
 * triggers whose `executionId` tells what the user did, such as 'shown' or 'skipped'.
 * `commandExamples` needs the player's id because the events tutorial answers to a URL that
 * contains it. HINTS uses the same labels as the examples, so a label must be changed in both.
 */
const trigger = (executionId) => ({
  actionType: 'NOTIFY_TRIGGER_PROCESSED_REQUEST',
  triggerExecution: { executionId, triggerType: 'ENTER_LOBBY' },
});
/**
 * Shared by the game and missions tutorials, which differ only in the field that holds it.
 */
const endings = { onCompleteAction: trigger('completed'), onSkipAction: trigger('skipped') };

/**
 * Accepting is reported by a trigger unless another action is given. Without an `assetsPackageId`,
 * as in 'Welcome bonus', the field is undefined and so drops out of the JSON.
 */
const popup = (modalType, assetsPackageId, onClickAction = trigger('accepted')) => ({
  actionType: 'DISPLAY_MODAL',
  modal: {
    modalType,
    assetsPackageId,
    onDisplayAction: trigger('shown'),
    onDismissAction: trigger('not-shown'),
    buttons: [{ buttonType: 'ACCEPT', label: 'YES!', onClickAction }],
  },
});

/**
 * The event tooltip passes `{ eventId: 1 }` in place of the usual trigger.
 */
const tooltip = (tooltipType, text, onDisplayAction = trigger('shown')) => ({
  actionType: 'DISPLAY_TOOLTIP',
  tooltip: { tooltipType, text, onDisplayAction },
});

/**
 * It has no buttons of its own, so the two outcomes are told apart by the other actions:
 * displaying reports 'granted' and dismissing 'denied'.
 */
const systemPrompt = {
  actionType: 'DISPLAY_MODAL',
  modal: {
    modalType: 'ALLOW_NOTIFICATIONS',
    nativeDialog: true,
    onDisplayAction: trigger('granted'),
    onDismissAction: trigger('denied'),
  },
};

/** The events tutorial is answered by a post to the address that the command names, not through a trigger. */
const eventsAnswer = (playerId, more = '') => ({
  actionType: 'HTTP_REQUEST',
  url: `/events/player/${playerId}?actionId=NOTIFY_EVENTS_TUTORIAL_COMPLETED_REQUEST${more}`,
});

const IF_OFF =
  'Shows only while notifications are off. The simulated Android allows them from the start: open the app with /?device=ios-phone.';

/** What else an example needs, by its label. */
export const HINTS = { 'Notifications popup': IF_OFF, 'Notifications system prompt': IF_OFF };

/** One example of each command for a player, by its label in the console. */
export const commandExamples = (playerId) => ({
  'Card tooltip': tooltip('CARD_LINK', 'Link your loyalty card for free coins!'),
  'Rewards tooltip': tooltip('REWARD_CENTER', 'Your points buy real rewards!'),
  'Event tooltip': tooltip('EVENT_ABOUT_TO_END', 'An event is about to end!', { eventId: 1 }),
  'Notifications popup': popup('ALLOW_NOTIFICATIONS', 'allow-notifications', {
    actionType: 'TOGGLE_ALLOW_NOTIFICATIONS_REQUEST',
    allowNotifications: true,
  }),
  'Notifications system prompt': systemPrompt,
  'E-mails popup': popup('ALLOW_MARKETING_EMAILS', 'allow-marketing-emails', {
    actionType: 'TOGGLE_ALLOW_MARKETING_EMAILS_REQUEST',
    allowMarketingEmails: true,
  }),
  'Save your progress': popup('SAVE_YOUR_PROGRESS', 'save-your-progress'),
  'Welcome bonus': popup('WELCOME_BONUS'),
  'Wheel onboarding': popup('DAILY_WHEEL_ONBOARDING'),
  'Daily wheel': popup('DAILY_WHEEL'),
  'Game tutorial': { actionType: 'DISPLAY_GAME_TUTORIAL', gameTutorial: { gameId: 1, ...endings } },
  'Missions tutorial': { actionType: 'DISPLAY_MISSIONS_TUTORIAL', missionsTutorial: endings },
  'Events tutorial': {
    actionType: 'DISPLAY_EVENTS_TUTORIAL',
    eventsTutorial: {
      onCompleteAction: eventsAnswer(playerId),
      onSkipAction: eventsAnswer(playerId, '&skipped=true'),
    },
  },
  'Rewards badge': { actionType: 'NOTIFICATION', payload: { newOffersCount: 3 } },
  'Wallet sync': { actionType: 'SYNC_PLAYER_WALLET', payload: { coins: 1500, loyalty: 20, level: 2, xp: 0 } },
});
