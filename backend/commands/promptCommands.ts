/*
 * Turns a table of prompts into command kinds that are raised on level-ups. An entry names its
 * lowest level, a condition on the player and a builder for a popup or a tooltip. `dueCommands`
 * stores a raised prompt in the player's `openCommands`, and while it is there the other prompts
 * are not due.
 */
import type { TriggerAction } from '#/shared/actionCommandTypes';
import type { Player } from '../player';
import { type CommandKind, trigger } from './commandKind';

type Prompt = Pick<CommandKind, 'make'> & { level: number; isWanted: (player: Player) => boolean };

/**
 * The inner function runs per command and makes new execution ids. `accept` is shared and has
 * none, so the display or the dismissal is what identifies the command.
 */
const popup =
  (modalType: string, assetsPackageId: string, accept?: TriggerAction): CommandKind['make'] =>
  () => ({
    actionType: 'DISPLAY_MODAL',
    payload: { screen: 'HomeScreen', featureGroup: 'POPUPS' },
    modal: {
      modalType,
      assetsPackageId,
      onDisplayAction: trigger('LEVEL_UP'),
      onDismissAction: trigger('LEVEL_UP', { actionType: 'NOTIFY_TRIGGER_DISMISSED_REQUEST' }),
      buttons: accept ? [{ buttonType: 'ACCEPT', label: 'YES!', onClickAction: accept }] : [],
    },
  });

const tooltip =
  (tooltipType: string, text: string): CommandKind['make'] =>
  () => ({
    actionType: 'DISPLAY_TOOLTIP',
    payload: { screen: 'HomeScreen', featureGroup: 'POPUPS' },
    tooltip: { tooltipType, text, onDisplayAction: trigger('LEVEL_UP') },
  });

const PROMPTS: Record<string, Prompt> = {
  allowNotifications: {
    level: 2,
    isWanted: ({ allowNotifications }) => !allowNotifications,
    make: popup('ALLOW_NOTIFICATIONS', 'allow-notifications', {
      actionType: 'TOGGLE_ALLOW_NOTIFICATIONS_REQUEST',
      allowNotifications: true,
    }),
  },
  // None at level 3: the app's own popup about favourites would cover it.
  saveYourProgress: {
    level: 4,
    isWanted: ({ status }) => status === 'Guest',
    make: popup('SAVE_YOUR_PROGRESS', 'save-your-progress'),
  },
  rewardsTooltip: {
    level: 5,
    isWanted: () => true,
    make: tooltip('REWARD_CENTER', 'Your points buy real rewards!'),
  },
  cardLinkTooltip: {
    level: 6,
    isWanted: ({ card }) => card.number === '',
    make: tooltip('CARD_LINK', 'Link your loyalty card for free coins!'),
  },
  allowMarketingEmails: {
    level: 7,
    isWanted: ({ emailOptIn }) => !emailOptIn,
    make: popup('ALLOW_MARKETING_EMAILS', 'allow-marketing-emails', {
      actionType: 'TOGGLE_ALLOW_MARKETING_EMAILS_REQUEST',
      allowMarketingEmails: true,
    }),
  },
};

/**
 * Also holds within one pass: for a player who jumps to level 7, `dueCommands` stores the first
 * due prompt before it checks the next, so the table's order decides.
 */
const isAnotherOpen = ({ openCommands }: Player, name: string) =>
  Object.keys(PROMPTS).some((other) => other !== name && other in openCommands);

/** Popups and tooltips that come with level-ups. Only one is open at a time, so that they never pile up. */
export const promptCommands = Object.entries(PROMPTS).map(([name, { level, isWanted, make }]): CommandKind => ({
  name,
  occasion: 'LEVEL_UP',
  // A prompt held back at its own level can still come with a later level-up.
  isDue: (player) => player.level >= level && isWanted(player) && !isAnotherOpen(player, name),
  make,
}));
