/*
 * Defines the commands that show the welcome bonus and the daily wheel as popups when the app
 * starts. Each kind joins a condition on the player's record to a popup built here.
 * `raiseCommands` picks the kinds for the occasion, then `dueCommands` checks the condition and
 * makes the command unless one is already open.
 */
import type { ACTION_COMMANDS_MODAL_TYPE } from '#/shared/ActionCommandsConstants';
import { Routes } from '#/shared/routes';
import { type CommandKind, trigger } from '../commands/commandKind';
import { isWheelClaimed } from './wheel';

const popup = (
  modalType: keyof typeof ACTION_COMMANDS_MODAL_TYPE,
  featureGroup: string,
): Pick<CommandKind, 'occasion' | 'make'> => ({
  occasion: 'ENTER_LOBBY',
  // Runs for each new command, so the execution ids, by which an answer is matched, are never
  // shared between commands.
  make: () => ({
    actionType: 'DISPLAY_MODAL',
    queue: 'ENTER_LOBBY_1',
    payload: { screen: Routes.Home, featureGroup },
    modal: {
      modalType,
      onDisplayAction: trigger('ENTER_LOBBY'),
      buttons: [{ buttonType: 'ACCEPT', onClickAction: trigger('ENTER_LOBBY') }],
    },
  }),
});

/** Repeated until the bonus is paid: answering the command alone does not settle it. */
export const welcomeBonusCommand: CommandKind = {
  name: 'welcomeBonus',
  repeats: true,
  isDue: ({ hasWelcomeBonus }) => !hasWelcomeBonus,
  ...popup('WELCOME_BONUS', 'FTUE'),
};

export const dailyWheelCommand: CommandKind = {
  name: 'dailyWheel',
  repeats: true,
  isDue: (player, { now }) => !isWheelClaimed(player, now()),
  ...popup('DAILY_WHEEL', 'DAILY_WHEEL'),
};

/** Before a player's first spin the wheel is explained, once. */
export const wheelCommands: CommandKind[] = [
  {
    name: 'dailyWheelOnboarding',
    // Without `repeats`, one answer ends it, even if the wheel is still unclaimed.
    isDue: ({ wheel }) => wheel.claimedAt === 0,
    ...popup('DAILY_WHEEL_ONBOARDING', 'FTUE'),
  },
  dailyWheelCommand,
];
